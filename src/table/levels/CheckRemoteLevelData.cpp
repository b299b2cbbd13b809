/*
 * Supplies the level record that a table is played with. A saved record is copied when it belongs
 * to the requested table; otherwise the table's remote definition is looked up and turned into a
 * fresh record. Building goes slots first, then targets, then the balance numbers, and the result
 * is returned by value, so the definitions stay untouched.
 */
#include "table/levels/CheckRemoteLevelData.h"

#include <algorithm>
#include <stdexcept>

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "core/remote/RemoteConfigData.h"
#include "core/remote/RemoteTables.h"
#include "engine/Random.h"

namespace game {

namespace {

// Coin lists run in parallel, one entry per coin, while the counter lists get one entry per
// bundle. An iced bundle of 3 coins with a move count of 5 adds a single 5 to IcedCoinMoveCounts,
// but three entries each to the indexes, types and ids.
void PlaceCoins(SlotVirtual& slot, const PlacedCoinsOnSlot& placed, const std::string& groupId) {
    if (placed.coinUsageType == CoinUsageType::BombedCoin) slot.BombCoinMoveCounts.push_back(placed.bombCoinMoveCount);
    if (placed.coinUsageType == CoinUsageType::IcedCoin) slot.IcedCoinMoveCounts.push_back(placed.iceCoinMoveCount);
    for (int i = 0; i < placed.count; ++i) {
        slot.PlacedCoinIndexes.push_back(placed.coinIndex);
        slot.CoinUsageTypes.push_back(placed.coinUsageType);
        slot.GUIDList.push_back(groupId);
    }
}

// The id is drawn once per bundle, so all coins of a special bundle share it and can be found as a
// group later. Plain coins carry the text "Null" instead.
SlotVirtual CreateSlot(const SlotScriptable& definition) {
    SlotVirtual slot;
    slot.slotType = definition.slotType;
    slot.SlotOpenPrice = slot.SlotCurrentPrice = definition.SlotOpenPrice;
    slot.SlotWoodList = definition.SlotWoodList;
    for (const PlacedCoinsOnSlot& placed : definition.PlacedCoinsOnSlot)
        PlaceCoins(slot, placed, placed.coinUsageType == CoinUsageType::InGameCoin ? "Null" : engine::Random::Guid());
    return slot;
}

}  // namespace

LevelValuesVirtual CheckRemoteLevelData::GetLevelData(int tableIndex) {
    // GameData may be null here; that leads to a new record, just as a save for another table
    // does.
    const LevelValuesVirtual* saved =
        GlobalVariables::GameData ? GlobalVariables::GameData->Player.GetCurrentLevelValuesVirtual() : nullptr;
    return saved && saved->CurrentTableIndex == tableIndex ? *saved : CreateLevelData(tableIndex);
}

LevelValuesVirtual CheckRemoteLevelData::CreateLevelData(int tableIndex) {
    const auto& tables = Remote().RemoteAllTables->TableDatas;
    auto found = std::ranges::find(tables, tableIndex, &TableRemoteData::TableIndex);
    // Without a definition for 0 either, the call throws and does not hand out an empty record.
    if (found == tables.end()) found = std::ranges::find(tables, 0, &TableRemoteData::TableIndex);
    if (found == tables.end()) throw std::runtime_error("no definition serves table " + std::to_string(tableIndex));
    return CreateLevelClass(*found);
}

LevelValuesVirtual CheckRemoteLevelData::CreateLevelClass(const TableRemoteData& definition) {
    const BalanceData& balance = definition.BalanceData;
    const LevelTablePropertiesRemote& properties = definition.LevelTablePropertiesRemote;
    LevelValuesVirtual level;
    level.AdaptiveDiscount = definition.AdaptiveDiscount;
    level.SetSlowCoins(definition.SlowCoins);
    level.CurrentTableSlotCount = definition.SlotCount;
    level.CurrentDealPrice = balance.FirstDealPrice;
    level.LevelThemeValue = 1;

    level.Slots.clear();
    for (const SlotScriptable& slot : properties.SlotInitialValues) level.Slots.push_back(CreateSlot(slot));
    // Keeps the slots as the level begins, so it has to come after the loop that fills them.
    level.SlotInitialDatas = level.Slots;

    level.TargetList.clear();
    for (const Target& target : properties.TargetList)
        level.TargetList.emplace_back(target.targetNumberValue, target.isTargetReached,
                                      target.requiredItemCountForTargetReach);
    // A definition needs at least one target, as at(0) throws on an empty list. The current target
    // starts as not reached, whatever the definition says about it.
    const Target& first = level.TargetList.at(0);
    level.CurrentTarget = Target(first.targetNumberValue, false, first.requiredItemCountForTargetReach);

// Copies a field that has the same name in both records. A new balance value reaches the level
// only when it is added to this list.
#define TAKE(field) level.field = balance.field
    TAKE(StartMoneyAmount);
    TAKE(FirstDealPrice);
    TAKE(SlotPriceDiscountLimit);
    TAKE(SlotPriceDiscountOffIfHasAmountMoneyToBuy);
    TAKE(SlotPriceMultiplier);
    TAKE(MergeRewardMoney);
    TAKE(StartDeleteCoinAfterLevelX);
    TAKE(DeleteCoinEveryXLevel);
    TAKE(LastOpenedCoinDealMaxCount);
    TAKE(SecondToLastOpenedCoinDealMaxCount);
    TAKE(ThirdOpenedCoinDealMaxCount);
    TAKE(NewCoinOpenRewardAmount);
    TAKE(MultiMergeRewardAmount);
    TAKE(MultiMergeRewardMultiplier);
    TAKE(MinHighBoundForDealSystem);
    TAKE(MaxHighBoundForDealSystem);
    TAKE(MinLowBoundForDealSystem);
    TAKE(MaxLowBoundForDealSystem);
    TAKE(CanDealHiddenCoinAfterSlotX);
    TAKE(MaxHiddenCoinGroupCountWithDeal);
    TAKE(PercentageOfHiddenCoinDeal);
    TAKE(MaxHiddenCoinCountWithDeal);
    TAKE(LevelEndMinReward);
    TAKE(LevelEndTargetReward);
#undef TAKE
    return level;
}

}  // namespace game
