/*
 * Fits a table to its level and shows the tutorial's pointers. SetSizeAndPosition picks the table
 * top and DeleteExcessSlots shortens the slot list, both working on parts that must be assigned
 * beforehand. The three pointer methods share ShowPointer, and the table's tint is applied once,
 * on the first frame.
 */
#include "table/board/TableController.h"

#include "kit/BackgroundManager.h"
#include "table/board/SlotController.h"
#include "table/board/look/TemplateParts.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/GamePlayUIController.h"

namespace game {

namespace {

// An unset part is passed over, so a table need not have all of them.
void Show(const Ref<GameObject>& object, bool isShown) {
    if (object) object->SetActive(isShown);
}

// Pointers stand where their slot is; their texts stay in the middle of the screen.
void ShowPointer(const Ref<GameObject>& pointer, const Ref<GameObject>& text, bool isShown) {
    Show(pointer, isShown);
    if (!text) return;
    vec3 place = text->Transform().Position();
    // Only x is reset: a text at (3, 1, 5) moves to (0, 1, 5).
    text->Transform().SetPosition({0, place.y, place.z});
}

}  // namespace

void TableController::SetSizeAndPosition(TableSizeType size) {
    // Leaves both table tops as they are.
    if (size == TableSizeType::Small) return;
    Show(TableFor15Slot, size == TableSizeType::Big);
    Show(TableFor10Slot, size == TableSizeType::Medium);
}

// Slots go from the end, so those that remain keep their index: with 15 slots and a total of 10,
// indexes 14 to 10 disappear. The total must not be negative; one above the current count changes
// nothing.
void TableController::DeleteExcessSlots(int totalSlotCount) {
    auto& slots = slotController->SlotSystems;
    while (static_cast<int>(slots.size()) > totalSlotCount) {
        // Has to happen while the slot is still in the list, or it could later be offered for rent
        // after it is gone.
        std::erase(slotController->RentableSlotSystems, slots.back());
        slots.back()->Object().SetActive(false);
        slots.back()->Object().Destroy();
        slots.pop_back();
    }
}

void TableController::ActivationMovementFromClickTutorialObject(bool value) {
    ShowPointer(MovementFromClickTutorialObject, MovementFromClickTutorialObjectText, value);
}

void TableController::ActivationMovementToClickTutorialObject(bool value) {
    ShowPointer(MovementToClickTutorialObject, MovementToClickTutorialObjectText, value);
}

void TableController::ActivationOpenSlotTutorialObject(bool value) {
    // Ends the shop panel's tween and closes the rented slot's own hand before this pointer
    // appears; hiding needs neither.
    if (value) {
        if (auto* screen = GamePlayUIController::Instance()) screen->ShopPanelOfferTween.Complete();
        if (SlotRentable* rented = slotController->GetRentedSlot()) rented->CloseTutorialHand();
    }
    ShowPointer(OpenSlotTutorialObject, OpenSlotTutorialObjectText, value);
}

void TableController::ChangeBackgroundSprite() {
    const auto* backgrounds = BackgroundManager::Instance();
    if (!backgrounds) return;
    // The tint multiplies the present colour, so a second call would darken it again: 0.8 times
    // 0.5 is 0.4, then 0.2.
    for (MeshRenderer* part : Object().GetAllInChildren<MeshRenderer>())
        if (part->Object().Name() == kTablePart) part->Material.Color *= backgrounds->GetBackgroundSprite().Color;
}

}  // namespace game
