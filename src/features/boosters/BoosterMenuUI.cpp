/*
 * Drives the booster bar as a whole: it switches input for the shared canvas group, ends the
 * buttons' calls for attention and maps a booster type to its button. Callers that send an icon
 * flying to a button get their target from the lookup and must handle null.
 */
#include "features/boosters/BoosterMenuUI.h"

#include "engine/ui/CanvasGroup.h"
#include "features/boosters/BoosterButtonBase.h"
#include "features/boosters/RentBoosterButton.h"
#include "table/board/SlotController.h"
#include "table/board/SlotRentable.h"
#include "table/board/TableManager.h"

namespace game {

void BoosterMenuUI::ChangeClickable(bool value) { canvasGroup->SetInteractable(value); }

void BoosterMenuUI::OnBoosterClicked() {
    for (const auto& button : {UndoBooster, ShuffleBooster, HammerBooster, FreeMoveBooster, ReverseBooster})
        button->CancelIndicateTween();
}

BoosterButtonBase* BoosterMenuUI::FindButton(BoosterTypes type) const {
    switch (type) {
        case BoosterTypes::UNDO: return UndoBooster.Get();
        case BoosterTypes::SHUFFLE: return ShuffleBooster.Get();
        case BoosterTypes::HAMMER: return HammerBooster.Get();
        case BoosterTypes::FREE_MOVE: return FreeMoveBooster.Get();
        case BoosterTypes::REVERSE: return ReverseBooster.Get();
        case BoosterTypes::RENT: {
            // Both steps can come up empty: without slots in play or without a rented slot there
            // is no rent button.
            const SlotController* slots = TableManager::GetSlotsInPlay();
            const SlotRentable* slot = slots ? slots->GetRentedSlot() : nullptr;
            return slot ? slot->RentBoosterButton.Get() : nullptr;
        }
        // These two have no button here, so they end in null.
        case BoosterTypes::TIME_FREEZE:
        case BoosterTypes::SLOT_BUY: break;
    }
    return nullptr;
}

}  // namespace game
