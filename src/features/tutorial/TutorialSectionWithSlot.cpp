/*
 * Shows and hides the hand and the table's pointer for the slot steps. One delayed call at a time
 * waits in _pointing; StopPointing cancels it and hides what it may have shown, so it needs the
 * same switch that was passed to PointAtSlotLater.
 */
#include "features/tutorial/TutorialSectionWithSlot.h"

#include "table/board/TableController.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

namespace {

void ShowHand(SlotSystem& slot, bool isShown) {
    if (slot.GetSlotType() == SlotType::SlotLocked)
        slot.SlotLocked->TutorialHandActivation(isShown, 0);
    else
        slot.SlotOpened->TutorialHandActivation(isShown, 0);
}

}  // namespace

void TutorialSectionWithSlot::PointAtSlotLater(float seconds, Ref<GameObject> TableController::*pointer,
                                               PointerSwitch show, vec3 offset, Action alongside) {
    _pointing.Kill();
    // The slot is looked up when the call runs, not when it is scheduled, because the table may
    // have changed in between.
    _pointing = Tween::DelayedCall(seconds, [this, pointer, show, offset, also = std::move(alongside)]() mutable {
        if (SlotSystem* slot = SlotAt(slotIndex)) {
            ShowHand(*slot, true);
            TableController& table = *Table();
            (table.*pointer)->Transform().SetPosition(slot->SlotOpened->Transform().Position() + offset);
            (table.*show)(true);
        }
        if (also) also();
    });
    _pointing.BelongsTo(*this);
}

void TutorialSectionWithSlot::StopPointing(PointerSwitch show) {
    _pointing.Kill();
    if (SlotSystem* slot = SlotAt(slotIndex)) ShowHand(*slot, false);
    // Kept apart from the slot lookup, so the pointer goes away even when the slot isn't found.
    if (TableController* table = Table()) (table->*show)(false);
}

}  // namespace game
