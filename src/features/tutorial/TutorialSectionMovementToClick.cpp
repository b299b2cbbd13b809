/*
 * Waits until the held coins are put down on the wanted slot. Holding coins is the condition for
 * being in this step: it is checked on entry and again in OnExecute, and when it fails the
 * controller goes back to the pick-up step.
 */
#include "features/tutorial/TutorialSectionMovementToClick.h"

#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "features/tutorial/TutorialController.h"
#include "table/board/TableController.h"
#include "table/board/slots/SlotBase.h"

namespace game {

void TutorialSectionMovementToClick::OnEnter() {
    // Returns before subscribing and pointing, as there is nothing to drop.
    if (!GlobalVariables::HoldedSlotBase) return TutorialController::Instance()->ReturnToMovementFromClick();
    Subscribe(EventTypes::DROP_COINS, this, &TutorialSectionMovementToClick::CatchEvent);
    LockGamePlayScreen(true);
    PointAtSlotLater(0.5f, &TableController::MovementToClickTutorialObject,
                     &TableController::ActivationMovementToClickTutorialObject, {0.025f, 1, -0.62f});
    Table()->ActivationOpenSlotTutorialObject(false);
}

// Coins can also be let go without a drop, as when the game loses the screen.
void TutorialSectionMovementToClick::OnExecute() {
    if (!GlobalVariables::HoldedSlotBase) TutorialController::Instance()->ReturnToMovementFromClick();
}

void TutorialSectionMovementToClick::OnExit() {
    StopPointing(&TableController::ActivationMovementToClickTutorialObject);
    Unsubscribe(EventTypes::DROP_COINS, this, &TutorialSectionMovementToClick::CatchEvent);
    RaiseTutorialStateChangeEvent();
}

void TutorialSectionMovementToClick::CatchEvent(const DropCoinsEventParameters& dropped) {
    auto& tutorial = *TutorialController::Instance();
    // Both parts are needed. With slotIndex 2, coins brought to 2 from another slot end the step;
    // coins dropped on 3, or put back on the slot they came from, lead back to lifting.
    if (dropped.slotIndex == slotIndex && dropped.ToDifferentSlot)
        tutorial.OnNextSection();
    else
        tutorial.ReturnToMovementFromClick();
}

}  // namespace game
