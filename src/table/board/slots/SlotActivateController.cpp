/*
 * Hides the slots from slotActivateIndex + 2 onwards while the slot at slotActivateIndex isn't
 * open, and grows them in once it is. CheckSlots sets the state for a table without animation,
 * whereas OnSlotChangedEvent plays the reveal. Both go through ActivateTopSlots, whose flag tells
 * revealing from hiding.
 */
#include "table/board/slots/SlotActivateController.h"

#include "core/EventTypes.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/look/CameraController.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

namespace {

constexpr float kCameraStep = 2;

}  // namespace

void SlotActivateController::OnEnabled() {
    Subscribe(EventTypes::SLOTS_INITIALIZED, this, &SlotActivateController::CheckSlots);
    Subscribe(EventTypes::TABLE_CHANGED, this, &SlotActivateController::CheckSlots);
}

void SlotActivateController::OnDisabled() {
    Unsubscribe(EventTypes::SLOTS_INITIALIZED, this, &SlotActivateController::CheckSlots);
    Unsubscribe(EventTypes::TABLE_CHANGED, this, &SlotActivateController::CheckSlots);
}

bool SlotActivateController::IsAllSlotActive() const {
    const auto* slots = TableManager::GetNormalSlots();
    const SlotSystem* slot = slots ? slots->GetSlotSystemByGivenIndex(slotActivateIndex) : nullptr;
    return slot && slot->IsValidSlotType({SlotType::SlotOpened});
}

void SlotActivateController::OnSlotChangedEvent(int slotIndex) {
    if (slotIndex == slotActivateIndex) StartSteps(ActivateTopSlots(true));
}

void SlotActivateController::CheckSlots() {
    // Only records the offset; the camera itself is moved in ActivateTopSlots, during a reveal.
    CameraCurrentOffset = IsAllSlotActive() ? kCameraStep : 0;
    if (TableManager::GetNormalSlots() && !IsAllSlotActive()) StartSteps(ActivateTopSlots(false));
}

StepSequence SlotActivateController::ActivateTopSlots(bool value) {
    if (value) {
        CameraCurrentOffset = kCameraStep;
        if (auto* camera = CameraController::Instance()) camera->ChangeCameraPositionZ(kCameraStep);
    }
    // A copy: the table may change while its slots are still growing.
    auto slots = TableManager::GetNormalSlots()->SlotSystems;
    if (slots.size() > 10)
        TableManager::Instance()->GetCurrentActiveTable()->SetSizeAndPosition(value ? TableSizeType::Big
                                                                                    : TableSizeType::Medium);
    // With the default index of 8 this starts at 10, so slots 0 to 9 keep their scale and a table
    // of 10 has nothing to hide. A null entry ends the whole run.
    for (std::size_t i = slotActivateIndex + 2; i < slots.size(); ++i) {
        if (!slots[i]) co_return;
        if (!value) {
            slots[i]->Transform().SetLocalScale(0);
            continue;
        }
        slots[i]->ActivateSlotParticle();
        // Waiting here makes the slots appear one after another, 0.1 seconds each; the hiding
        // branch never waits.
        co_await Tween::ScaleTo(slots[i]->Transform(), 1, 0.1f);
    }
}

}  // namespace game
