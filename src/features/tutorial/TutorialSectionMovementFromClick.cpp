/*
 * Asks the player to lift the top coins of one slot: the screen is locked, the pointer appears
 * after half a second, and a pick-up from that slot ends the step. The step that drops the coins
 * can send the player back here, so OnEnter may run several times on the same object.
 */
#include "features/tutorial/TutorialSectionMovementFromClick.h"

#include "core/events/GameEvents.h"
#include "features/tutorial/TutorialController.h"
#include "table/board/TableController.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

void TutorialSectionMovementFromClick::OnEnter() {
    Subscribe(EventTypes::PICK_UP_COINS, this, &TutorialSectionMovementFromClick::CatchEvent);
    LockGamePlayScreen(true);
    // Taken before the counter goes up and copied into the delayed call, which runs when the
    // counter is already 1 or more.
    bool isFirstTime = sectionPlayedCounter == 0;
    PointAtSlotLater(0.5f, &TableController::MovementFromClickTutorialObject,
                     &TableController::ActivationMovementFromClickTutorialObject, {0.03f, 1, -0.62f},
                     [this, isFirstTime] {
                         if (isFirstTime) SendTutorialStartedEvent();
                     });
    if (TableController* table = Table()) table->ActivationOpenSlotTutorialObject(false);
    ++sectionPlayedCounter;
}

void TutorialSectionMovementFromClick::OnExit() {
    StopPointing(&TableController::ActivationMovementFromClickTutorialObject);
    Unsubscribe(EventTypes::PICK_UP_COINS, this, &TutorialSectionMovementFromClick::CatchEvent);
    RaiseTutorialStateChangeEvent();
}

bool TutorialSectionMovementFromClick::IsPossible() const {
    SlotSystem* from = SlotAt(slotIndex);
    SlotSystem* to = SlotAt(nextSlotIndex);
    if (!from || from->GetSlotType() != SlotType::SlotOpened) return false;
    auto lifted = from->SlotOpened->GetLastOrderCoinBundle();
    if (!lifted || lifted->empty()) return false;
    // With no destination slot found, it is enough that there are coins to lift.
    if (!to) return true;
    if (to->GetSlotType() != SlotType::SlotOpened || to->SlotOpened->IsFullAllSlots()) return false;
    auto below = to->SlotOpened->GetLastOrderCoinBundle();
    // The coins may go onto an empty slot or onto their own kind: index 3 onto 3 is possible, 3
    // onto 4 isn't.
    return !below || below->empty() || below->front()->GetCoinIndex() == lifted->front()->GetCoinIndex();
}

void TutorialSectionMovementFromClick::CatchEvent(const PickUpCoinsEventParameters& picked) {
    if (picked.slotIndex == slotIndex) TutorialController::Instance()->OnNextSection();
}

}  // namespace game
