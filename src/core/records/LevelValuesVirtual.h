#pragma once

#include <array>
#include <string_view>

#include "core/records/CoinInfo.h"
#include "core/records/SlotVirtual.h"
#include "core/records/Target.h"

namespace game {

/// The saved state of the table being played: its tuning, targets, money and slots.
struct LevelValuesVirtual {
    int InitialLastOpenedCoinValue = 0;
    std::vector<SlotVirtual> SlotInitialDatas{1};  ///< the slots as this table began
    int InitialLastOpenedCoinValueForCheckpoint = 0;
    std::vector<SlotVirtual> SlotInitialDatasForCheckpoint{1};  ///< the slots at the last checkpoint
    int CurrentTableIndex = 1;
    int MergeCountInCurrentTable = 0;
    float BorrowedMoneyFromUser = 0;
    float StartMoneyAmount = 170;
    std::vector<Target> TargetList{1};
    int CurrentTargetIndex = 0;
    Target CurrentTarget;  ///< a copy of its own; number 0 where there is none
    int LevelThemeValue = 0;
    int SlotPriceDiscountLimit = 0;
    bool SlotPriceDiscountOffIfHasAmountMoneyToBuy = false;
    float FirstDealPrice = 0;
    int LastOpenedCoinNumber = 0;
    int ClosedCoinCount = 0;
    float SlotPriceMultiplier = 0;
    float MergeRewardMoney = 0;
    int StartDeleteCoinAfterLevelX = 0;
    int DeleteCoinEveryXLevel = 0;
    int LastOpenedCoinDealMaxCount = 0;
    int SecondToLastOpenedCoinDealMaxCount = 0;
    int ThirdOpenedCoinDealMaxCount = 0;
    int NewCoinOpenRewardAmount = 0;
    int MultiMergeRewardAmount = 0;
    float MultiMergeRewardMultiplier = 0;
    float CurrentMoneyAmount = 0;
    float CurrentDealPrice = 0;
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
    bool AdaptiveDiscount = false;
    bool SlowCoins = false;
    int CurrentTableSlotCount = 15;
    std::vector<CoinInfo> CoinInfos{1};
    std::vector<SlotVirtual> Slots{1};

    /// Also raises the highest value ever reached, which outlives the table.
    void SetLastOpenedCoinNumber(int value);
    /// Also sets how coins fly from now on.
    void SetSlowCoins(bool value);

    int GetCoinInfosCount() const { return static_cast<int>(CoinInfos.size()); }

    /// Old saves that lack these read them as zero, not as a new record has them.
    static constexpr std::array<std::string_view, 2> kZeroWhenMissing{"CurrentTableIndex", "StartMoneyAmount"};

    FIELDS(InitialLastOpenedCoinValue, SlotInitialDatas, InitialLastOpenedCoinValueForCheckpoint,
           SlotInitialDatasForCheckpoint, CurrentTableIndex, MergeCountInCurrentTable, BorrowedMoneyFromUser,
           StartMoneyAmount, TargetList, CurrentTargetIndex, CurrentTarget, LevelThemeValue, SlotPriceDiscountLimit,
           SlotPriceDiscountOffIfHasAmountMoneyToBuy, FirstDealPrice, LastOpenedCoinNumber, ClosedCoinCount,
           SlotPriceMultiplier, MergeRewardMoney, StartDeleteCoinAfterLevelX, DeleteCoinEveryXLevel,
           LastOpenedCoinDealMaxCount, SecondToLastOpenedCoinDealMaxCount, ThirdOpenedCoinDealMaxCount,
           NewCoinOpenRewardAmount, MultiMergeRewardAmount, MultiMergeRewardMultiplier, CurrentMoneyAmount,
           CurrentDealPrice, MinHighBoundForDealSystem, MaxHighBoundForDealSystem, MinLowBoundForDealSystem,
           MaxLowBoundForDealSystem, CanDealHiddenCoinAfterSlotX, MaxHiddenCoinGroupCountWithDeal,
           PercentageOfHiddenCoinDeal, MaxHiddenCoinCountWithDeal, LevelEndMinReward, LevelEndTargetReward,
           AdaptiveDiscount, SlowCoins, CurrentTableSlotCount, CoinInfos, Slots)
};

}  // namespace game
