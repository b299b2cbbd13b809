/*
 * Checks the remote data of a table and returns the first fault as text, or an empty string if
 * there is none. The checks go from the table's own numbers through its slots and targets to its
 * balance. Each level puts its place in front, so a message reads like "table 3: slot 4: count:
 * below 1".
 */
#include "table/levels/TableRules.h"

#include <algorithm>

#include "core/remote/RemoteTables.h"
#include "table/board/coins/CoinTraits.h"

namespace game {

namespace {

constexpr int kPlacesPerSlot = 10;
constexpr int kFirstTable = 1;

std::string FindSlotFault(const SlotScriptable& slot) {
    // Relies on the order of SlotType: each kind from SlotOpened to SlotRentable passes, so a kind
    // added between them would pass too.
    if (slot.slotType < SlotType::SlotOpened || slot.slotType > SlotType::SlotRentable)
        return "slotType: no such kind for a new table";
    if (slot.SlotOpenPrice < 0) return "SlotOpenPrice: below 0";
    // Covers and coins share the places of a slot: a cover of 4 with stacks of 5 and 1 just fits,
    // with 5 and 2 it makes 11 and fails.
    int places = 0;
    for (const SlotWoodData& wood : slot.SlotWoodList) {
        if (wood.WoodPlacesCount < 1 || wood.DamageCount < 1) return "SlotWoodList: a cover without size or strength";
        places += wood.WoodPlacesCount;
    }
    for (const PlacedCoinsOnSlot& placed : slot.PlacedCoinsOnSlot) {
        if (!TraitsOf(placed.coinUsageType).startsOnTables) return "coinUsageType: this kind can't lie on a new table";
        if (placed.count < 1) return "count: below 1";
        // A counter matters only for its own kind; on other coins it may hold anything.
        if (placed.coinUsageType == CoinUsageType::BombedCoin && placed.bombCoinMoveCount < 1)
            return "bombCoinMoveCount: below 1";
        if (placed.coinUsageType == CoinUsageType::IcedCoin && placed.iceCoinMoveCount < 1)
            return "iceCoinMoveCount: below 1";
        places += placed.count;
    }
    if (places > kPlacesPerSlot) return "PlacedCoinsOnSlot: more than the slot has places";
    return "";
}

std::string FindTargetFault(const TableRemoteData& table) {
    const auto& targets = table.LevelTablePropertiesRemote.TargetList;
    if (targets.empty()) return "TargetList: empty";
    // Placed coins open their values, and a target that is open already is never reached.
    int highestFace = table.TableIndex == kFirstTable ? 2 : 0;
    // A face is the index plus 1: if the highest placed coin has index 4, the first target must be
    // at least 6. Rainbow coins don't count. On the first table the bar starts at 2, so even
    // without coins its first target must be at least 3.
    for (const SlotScriptable& slot : table.LevelTablePropertiesRemote.SlotInitialValues)
        for (const PlacedCoinsOnSlot& placed : slot.PlacedCoinsOnSlot)
            if (placed.coinUsageType != CoinUsageType::Rainbow)
                highestFace = std::max(highestFace, placed.coinIndex + 1);
    // Each target that passes becomes the new bar, so the list must rise strictly: 6, 8, 8 fails
    // at the second 8.
    for (const Target& target : targets) {
        if (target.targetNumberValue <= highestFace)
            return "targetNumberValue: " + std::to_string(target.targetNumberValue) + " is reached before it begins";
        highestFace = target.targetNumberValue;
    }
    return "";
}

// The low and high ranges may overlap, as only their greatest values are compared with each other:
// low 1 to 5 with high 3 to 8 passes.
std::string FindBalanceFault(const BalanceData& balance) {
    if (balance.MinLowBoundForDealSystem > balance.MaxLowBoundForDealSystem)
        return "MinLowBoundForDealSystem: above the greatest";
    if (balance.MaxLowBoundForDealSystem < 1) return "MaxLowBoundForDealSystem: below 1";
    if (balance.MaxLowBoundForDealSystem > balance.MaxHighBoundForDealSystem)
        return "MaxHighBoundForDealSystem: below the low bound";
    if (balance.MinHighBoundForDealSystem > balance.MaxHighBoundForDealSystem)
        return "MinHighBoundForDealSystem: above the greatest";
    if (balance.StartMoneyAmount < 0) return "StartMoneyAmount: below 0";
    if (balance.DeleteCoinEveryXLevel < 1) return "DeleteCoinEveryXLevel: below 1";
    return "";
}

std::string FindFault(const TableRemoteData& table) {
    const auto& slots = table.LevelTablePropertiesRemote.SlotInitialValues;
    if (table.TableIndex < 0) return "TableIndex: below 0";
    if (table.SlotCount != 10 && table.SlotCount != 15) return "SlotCount: neither 10 nor 15";
    // One entry for each slot, so a table of 15 needs 15 entries even if some hold no coins.
    if (static_cast<int>(slots.size()) != table.SlotCount) return "SlotInitialValues: not one for each slot";
    if (std::ranges::none_of(slots, [](const SlotScriptable& slot) { return slot.slotType == SlotType::SlotOpened; }))
        return "SlotInitialValues: no opened slot";
    // The slot number in the message counts from 0.
    for (std::size_t i = 0; i < slots.size(); ++i)
        if (std::string fault = FindSlotFault(slots[i]); !fault.empty())
            return "slot " + std::to_string(i) + ": " + fault;
    if (std::string fault = FindTargetFault(table); !fault.empty()) return fault;
    return FindBalanceFault(table.BalanceData);
}

}  // namespace

std::string FindTableFault(const TableRemoteData& table) {
    std::string fault = FindFault(table);
    // The prefix is added only to a real fault, so that an empty result still means none.
    return fault.empty() ? fault : "table " + std::to_string(table.TableIndex) + ": " + fault;
}

}  // namespace game
