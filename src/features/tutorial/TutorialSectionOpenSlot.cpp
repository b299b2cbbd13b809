/*
 * Has the player open one given slot: the screen is locked, the pointer appears after three
 * seconds together with any discount, and SLOT_OPENED for that slot ends the step.
 */
#include "features/tutorial/TutorialSectionOpenSlot.h"

#include "core/events/GameEvents.h"
#include "features/tutorial/TutorialController.h"
#include "table/board/SlotController.h"
#include "table/board/TableController.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

void TutorialSectionOpenSlot::OnEnter() {
    Subscribe(EventTypes::SLOT_OPENED, this, &TutorialSectionOpenSlot::CatchEvent);
    LockGamePlayScreen(true);
    SlotSystem* slot = SlotAt(slotIndex);
    // A slot that is already open, or not there, would send no opening event to wait for, so the
    // step is passed at once.
    if (!slot || slot->GetSlotType() == SlotType::SlotOpened) return TutorialController::Instance()->OnNextSection();
    PointAtSlotLater(3, &TableController::OpenSlotTutorialObject, &TableController::ActivationOpenSlotTutorialObject,
                     {0.025f, 1, -0.92f}, [this] {
                         if (discountSlot)
                             Table()->GetSlotController()->DiscountAndIndicateGivenFirstLockedSlotEvent(slotIndex);
                         Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
                     });
}

void TutorialSectionOpenSlot::OnExit() {
    StopPointing(&TableController::ActivationOpenSlotTutorialObject);
    Unsubscribe(EventTypes::SLOT_OPENED, this, &TutorialSectionOpenSlot::CatchEvent);
    RaiseTutorialStateChangeEvent();
}

bool TutorialSectionOpenSlot::IsPossible() const {
    SlotSystem* slot = SlotAt(slotIndex);
    if (!slot || slot->GetSlotType() != SlotType::SlotLocked) return false;
    // The discount is given only when the pointer appears, so CanOpen would still judge the price
    // without it; a step with a discount therefore counts as possible beforehand.
    return discountSlot || slot->SlotLocked->CanOpen();
}

void TutorialSectionOpenSlot::CatchEvent(const SlotOpenedEventParameters& opened) {
    if (opened.SlotIndex == slotIndex) TutorialController::Instance()->OnNextSection();
}

}  // namespace game
