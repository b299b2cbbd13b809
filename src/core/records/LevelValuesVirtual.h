#pragma once

#include <array>
#include <string_view>

#include "core/records/CoinInfo.h"
#include "core/records/SlotVirtual.h"
#include "core/records/Target.h"

namespace game {

#define LEVEL_VALUE_NAMED(Type, Field, Name, Default) \
    Type Field = Default;                             \
    Type Get##Name() const { return Field; }          \
    void Set##Name(Type value) { Field = value; }
#define LEVEL_VALUE(Type, Field, Default) LEVEL_VALUE_NAMED(Type, Field, Field, Default)

/// The saved state of the table being played: its tuning, targets, money and slots.
struct LevelValuesVirtual {
    LEVEL_VALUE(int, InitialLastOpenedCoinValue, 0)
    std::vector<SlotVirtual> SlotInitialDatas{1};  ///< the slots as this table began
    LEVEL_VALUE(int, InitialLastOpenedCoinValueForCheckpoint, 0)
    std::vector<SlotVirtual> SlotInitialDatasForCheckpoint{1};  ///< the slots at the last checkpoint
    LEVEL_VALUE_NAMED(int, CurrentTableIndex, CurrentTableNumber, 1)
    LEVEL_VALUE(int, MergeCountInCurrentTable, 0)
    LEVEL_VALUE(float, BorrowedMoneyFromUser, 0)
    LEVEL_VALUE(float, StartMoneyAmount, 170)
    std::vector<Target> TargetList{1};
    LEVEL_VALUE(int, CurrentTargetIndex, 0)
    Target CurrentTarget;  ///< a copy of its own; number 0 where there is none
    LEVEL_VALUE(int, LevelThemeValue, 0)
    LEVEL_VALUE(int, SlotPriceDiscountLimit, 0)
    LEVEL_VALUE(bool, SlotPriceDiscountOffIfHasAmountMoneyToBuy, false)
    LEVEL_VALUE(float, FirstDealPrice, 0)
    int LastOpenedCoinNumber = 0;
    LEVEL_VALUE(int, ClosedCoinCount, 0)
    LEVEL_VALUE(float, SlotPriceMultiplier, 0)
    LEVEL_VALUE(float, MergeRewardMoney, 0)
    LEVEL_VALUE(int, StartDeleteCoinAfterLevelX, 0)
    LEVEL_VALUE(int, DeleteCoinEveryXLevel, 0)
    LEVEL_VALUE(int, LastOpenedCoinDealMaxCount, 0)
    LEVEL_VALUE(int, SecondToLastOpenedCoinDealMaxCount, 0)
    LEVEL_VALUE(int, ThirdOpenedCoinDealMaxCount, 0)
    LEVEL_VALUE(int, NewCoinOpenRewardAmount, 0)
    LEVEL_VALUE(int, MultiMergeRewardAmount, 0)
    LEVEL_VALUE(float, MultiMergeRewardMultiplier, 0)
    LEVEL_VALUE(float, CurrentMoneyAmount, 0)
    LEVEL_VALUE(float, CurrentDealPrice, 0)
    LEVEL_VALUE(int, MinHighBoundForDealSystem, 0)
    LEVEL_VALUE(int, MaxHighBoundForDealSystem, 0)
    LEVEL_VALUE(int, MinLowBoundForDealSystem, 0)
    LEVEL_VALUE(int, MaxLowBoundForDealSystem, 0)
    LEVEL_VALUE(int, CanDealHiddenCoinAfterSlotX, 0)
    int MaxHiddenCoinGroupCountWithDeal = 0;
    float PercentageOfHiddenCoinDeal = 0;
    int MaxHiddenCoinCountWithDeal = 0;
    LEVEL_VALUE(float, LevelEndMinReward, 0)
    LEVEL_VALUE(float, LevelEndTargetReward, 0)
    LEVEL_VALUE(bool, AdaptiveDiscount, false)
    bool SlowCoins = false;
    LEVEL_VALUE_NAMED(int, CurrentTableSlotCount, SlotCount, 15)
    std::vector<CoinInfo> CoinInfos{1};
    std::vector<SlotVirtual> Slots{1};

    int GetLastOpenedCoinNumber() const { return LastOpenedCoinNumber; }
    /// Also raises the highest value ever reached, which outlives the table.
    void SetLastOpenedCoinNumber(int value);
    /// Also sets how coins fly from now on.
    void SetSlowCoins(bool value);

    void SetTargetList(std::vector<Target> targets) { TargetList = std::move(targets); }
    Target& GetCurrentTargetValue() { return CurrentTarget; }
    void SetCurrentTargetValue(const Target& target) { CurrentTarget = target; }

    SlotVirtual& GetSlot(int index) { return Slots.at(index); }
    int GetSlotsCount() const { return static_cast<int>(Slots.size()); }
    float GetSlotOpenPrice(int index) const { return Slots.at(index).SlotOpenPrice; }
    float GetSlotCurrentPrice(int index) const { return Slots.at(index).SlotCurrentPrice; }
    SlotType GetSlotType(int index) const { return Slots.at(index).slotType; }
    void SetSlotOpenPrice(int index, float price) { Slots.at(index).SlotOpenPrice = price; }
    void SetSlotCurrentPrice(int index, float price) { Slots.at(index).SlotCurrentPrice = price; }
    void SetSlotType(int index, SlotType type) { Slots.at(index).slotType = type; }
    void AddSlot(SlotVirtual slot) { Slots.push_back(std::move(slot)); }
    void SetSlots(std::vector<SlotVirtual> slots) { Slots = std::move(slots); }
    std::vector<SlotVirtual>& GetSlots() { return Slots; }

    void AddCoinInfo(const CoinInfo& info) { CoinInfos.push_back(info); }
    void SetCoinInfos(std::vector<CoinInfo> infos) { CoinInfos = std::move(infos); }
    std::vector<CoinInfo>& GetCoinInfos() { return CoinInfos; }
    int GetCoinInfosCount() const { return static_cast<int>(CoinInfos.size()); }
    CoinInfo& GetCoinInfo(int position) { return CoinInfos.at(position); }

    // What a deal may bring of each special kind, at the player's checkpoint stage.
    int GetMaxHiddenCoinGroupCountWithDeal() const;
    float GetPercentageOfHiddenCoinDeal() const;
    int GetMaxHiddenCoinCountWithDeal() const;
    int GetMaxRainbowCoinGroupCountWithDeal() const;
    float GetPercentageOfRainbowCoinDeal() const;
    int GetMaxRainbowCoinCountWithDeal() const;
    int GetMaxIcedCoinGroupCountWithDeal() const;
    float GetPercentageOfIcedCoinDeal() const;
    int GetMaxIcedCoinCountWithDeal() const;
    int GetMaxIcedCounter() const;
    int GetMaxStickedCoinGroupCountWithDeal() const;
    float GetPercentageOfStickedCoinDeal() const;
    int GetMaxStickedCoinCountWithDeal() const;
    int GetCanDealRainbowCoinAfterSlotX() const { return 0; }
    int GetCanDealIcedCoinAfterSlotX() const { return 0; }
    int GetCanDealStickedCoinAfterSlotX() const { return 0; }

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

#undef LEVEL_VALUE
#undef LEVEL_VALUE_NAMED

}  // namespace game
