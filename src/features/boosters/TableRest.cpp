/*
 * Tells a booster whether the coins lie still: no deal, shuffle or throw may be running, and no
 * slot may be merging, unclickable or converting hidden coins. Without a rule manager or a table
 * the answer is false.
 */
#include "features/boosters/TableRest.h"

#include <algorithm>

#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/CoinSlot.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"

namespace game {

bool IsTableAtRest() {
    const auto* rules = ControlAndCheckManager::Instance();
    const SlotController* slots = TableManager::GetSlotsInPlay();
    if (!rules || !slots || rules->IsDealing || rules->IsShuffling || rules->IsCoinThrowing) return false;
    return std::ranges::none_of(slots->SlotSystems, [](const Ref<SlotSystem>& slot) {
        // A slot whose active part isn't a CoinSlot gives null here and can't hold the boosters
        // up.
        const auto* coins = dynamic_cast<CoinSlot*>(slot->GetCurrentActiveSlot());
        return coins && (coins->GetIsMerging() || !coins->GetIsClickable() || coins->GetAreHiddenCoinsConverting());
    });
}

}  // namespace game
