/*
 * Fills one place of the target row: it hides the place's items, picks the one for the target's
 * state, then gives it the coin's colour and number.
 */
#include "table/levels/TargetItemUIContainerBase.h"

#include "core/records/Target.h"
#include "table/board/coins/CoinHold2.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/levels/TargetItemUIBase.h"

namespace game {

void TargetItemUIContainerNew::DisableAllTargetItemUIs() {
    for (const auto& item : {CompleteTargetItemUI, CurrentTargetItemUI, NextTargetItemUI, NextAndLastItemUI})
        if (item) item->Object().SetActive(false);
}

void TargetItemUIContainerNew::SetTargetItemValues(const Target& target, TargetItemUITypes type,
                                                   bool /*isLastTarget*/) {
    DisableAllTargetItemUIs();
    switch (type) {
        case TargetItemUITypes::CompletedTarget: currentActiveTargetItemUI = CompleteTargetItemUI; break;
        case TargetItemUITypes::CurrentTarget: currentActiveTargetItemUI = CurrentTargetItemUI; break;
        case TargetItemUITypes::NextTarget: currentActiveTargetItemUI = NextTargetItemUI; break;
        case TargetItemUITypes::LastTarget: currentActiveTargetItemUI = NextAndLastItemUI; break;
        // Types without an item of their own keep the item chosen before, which is then shown
        // again with the new values.
        default: break;
    }
    // A state whose item isn't set leaves the place empty, as the others are hidden by now.
    if (!currentActiveTargetItemUI) return;
    TargetItemUIBase& item = *currentActiveTargetItemUI;
    item.Object().SetActive(true);
    // Coin infos count from zero and target numbers from one: target 10 takes the look at index 9.
    const CoinHold2& look =
        GameDataContainer::Instance()->GetCalculatedAndSelectedCoinInfo(target.targetNumberValue - 1);
    item.SetCoinColor(look.newCoinMaterial.Color);
    item.SetCoinNumberText(std::to_string(target.targetNumberValue));
}

}  // namespace game
