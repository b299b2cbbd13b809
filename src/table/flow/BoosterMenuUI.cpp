/*
 * Shows and hides the booster bar, blocks its presses and finds the button that belongs to a
 * booster.
 */
#include "table/flow/BoosterMenuUI.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UITweens.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotRentable.h"
#include "table/flow/PulsingButton.h"

namespace game {

void BoosterMenuUI::Activation(bool value) {
    // Has to be read before SetActive changes the state. A bar that is already visible isn't faded
    // in again, as that would make it flicker.
    const bool comes = value && !Object().ActiveSelf();
    Object().SetActive(value);
    if (!comes) return;
    canvasGroup->SetAlpha(0);
    engine::FadeTo(*canvasGroup, 1, 0.4f);
}

void BoosterMenuUI::ChangeClickable(bool value) { canvasGroup->SetInteractable(value); }

PulsingButton* BoosterMenuUI::FindButton(BoosterTypes type) const {
    switch (type) {
        case BoosterTypes::UNDO: return UndoBooster.Get();
        case BoosterTypes::SHUFFLE: return ShuffleBooster.Get();
        case BoosterTypes::HAMMER: return HammerBooster.Get();
        case BoosterTypes::FREE_MOVE: return FreeMoveBooster.Get();
        case BoosterTypes::REVERSE: return ReverseBooster.Get();
        case BoosterTypes::RENT: {
            // This button belongs to the rented slot, so it is looked up at each call. Without
            // slots in play or a rented slot the answer is null, and callers must expect that.
            const SlotController* slots = TableManager::GetSlotsInPlay();
            const SlotRentable* slot = slots ? slots->GetRentedSlot() : nullptr;
            return slot ? slot->RentBoosterButton.Get() : nullptr;
        }
        case BoosterTypes::TIME_FREEZE:
        case BoosterTypes::SLOT_BUY: break;
    }
    return nullptr;
}

}  // namespace game
