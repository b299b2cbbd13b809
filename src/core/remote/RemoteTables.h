/*
 * Describes the tables as nested plain records: a list of tables, each with its targets, its
 * starting slots and its economy values. Slots name their coins in groups here, whereas
 * SlotVirtual has one list entry for each coin. When ReadRemoteText fills such a record, whatever
 * the text leaves out keeps the initial value given here, so changing an initial value changes
 * what shorter texts mean.
 */
#pragma once

#include <string>
#include <vector>

#include "core/Enumerations.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Record.h"

namespace game {

/// One group of equal coins that a definition places on a slot.
struct PlacedCoinsOnSlot {
    int coinIndex = 0;
    // A group with coinIndex 7 and count 3 describes three coins of value 7.
    int count = 0;
    CoinUsageType coinUsageType{};
    std::string guiid;
    int bombCoinMoveCount = 0;
    int iceCoinMoveCount = 0;

    FIELDS(coinIndex, count, coinUsageType, guiid, bombCoinMoveCount, iceCoinMoveCount)
};

/// One slot of a table definition; coins from bottom to top.
struct SlotScriptable {
    SlotType slotType{};
    float SlotOpenPrice = 0;
    // The type needs its namespace in front because the member has the same name; unqualified, the
    // name would change its meaning within the struct, which compilers may reject.
    std::vector<game::PlacedCoinsOnSlot> PlacedCoinsOnSlot;
    std::vector<SlotWoodData> SlotWoodList;

    FIELDS(slotType, SlotOpenPrice, PlacedCoinsOnSlot, SlotWoodList)
};

// What lies on a table at its start. TargetSystem finds targets by position, so the order of
// TargetList matters once they are added there.
struct LevelTablePropertiesRemote {
    std::vector<Target> TargetList;
    std::vector<SlotScriptable> SlotInitialValues;

    FIELDS(TargetList, SlotInitialValues)
};

/// A table's economy and deal values. They mean what the level record's fields of the same names mean.
struct BalanceData {
    // The numbers here start at 0 and the flag at false, so a price or bound missing from a text
    // read by ReadRemoteText becomes 0 without an error.
    int LevelThemeValue = 0;
    float StartMoneyAmount = 0;
    float FirstDealPrice = 0;
    float SlotPriceMultiplier = 0;
    float MergeRewardMoney = 0;
    int SlotPriceDiscountLimit = 0;
    bool SlotPriceDiscountOffIfHasAmountMoneyToBuy = false;
    int StartDeleteCoinAfterLevelX = 0;
    int DeleteCoinEveryXLevel = 0;
    int NewCoinOpenRewardAmount = 0;
    int MultiMergeRewardAmount = 0;
    float MultiMergeRewardMultiplier = 0;
    int LastOpenedCoinDealMaxCount = 0;
    int SecondToLastOpenedCoinDealMaxCount = 0;
    int ThirdOpenedCoinDealMaxCount = 0;
    int MinHighBoundForDealSystem = 0;
    int MaxHighBoundForDealSystem = 0;
    int MinLowBoundForDealSystem = 0;
    int MaxLowBoundForDealSystem = 0;
    int CanDealHiddenCoinAfterSlotX = 0;
    int MaxHiddenCoinGroupCountWithDeal = 0;
    float PercentageOfHiddenCoinDeal = 0;
    int MaxHiddenCoinCountWithDeal = 0;
    float LevelEndMinReward = 0;
    float LevelEndTargetReward = 0;

    FIELDS(LevelThemeValue, StartMoneyAmount, FirstDealPrice, SlotPriceMultiplier, MergeRewardMoney,
           SlotPriceDiscountLimit, SlotPriceDiscountOffIfHasAmountMoneyToBuy, StartDeleteCoinAfterLevelX,
           DeleteCoinEveryXLevel, NewCoinOpenRewardAmount, MultiMergeRewardAmount, MultiMergeRewardMultiplier,
           LastOpenedCoinDealMaxCount, SecondToLastOpenedCoinDealMaxCount, ThirdOpenedCoinDealMaxCount,
           MinHighBoundForDealSystem, MaxHighBoundForDealSystem, MinLowBoundForDealSystem, MaxLowBoundForDealSystem,
           CanDealHiddenCoinAfterSlotX, MaxHiddenCoinGroupCountWithDeal, PercentageOfHiddenCoinDeal,
           MaxHiddenCoinCountWithDeal, LevelEndMinReward, LevelEndTargetReward)
};

/// How one table starts.
struct TableRemoteData {
    int TableIndex = 0;
    // Not all initial values are zero here: a definition that names neither this nor SlotCount
    // gets true and 15, so leaving them out differs from writing false or 0.
    bool AdaptiveDiscount = true;
    bool SlowCoins = false;
    int SlotCount = 15;
    game::LevelTablePropertiesRemote LevelTablePropertiesRemote;
    game::BalanceData BalanceData;

    FIELDS(TableIndex, AdaptiveDiscount, SlowCoins, SlotCount, LevelTablePropertiesRemote, BalanceData)
};

/// The table definitions in their order.
struct RemoteTables {
    // Empty in a new record. Each entry carries its own TableIndex, and nothing here ties that
    // number to the position in the list.
    std::vector<TableRemoteData> TableDatas;

    FIELDS(TableDatas)
};

}  // namespace game
