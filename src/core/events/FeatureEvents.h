/*
 * Holds the data that travels with the events of single features, from challenge levels and
 * boosters to the calendar, the shop and sound. A sender builds a record and its listeners read
 * the fields. All but one record are built by position through EVENT_RECORD, so reordering a list
 * changes what the senders' values mean, often without a compile error. RVCapEParams has its own
 * constructor because it works out two of its fields.
 */
#pragma once

#include <memory>
#include <optional>

#include "core/Enumerations.h"
#include "core/EventTypes.h"
#include "core/events/EventRecord.h"
#include "core/records/Gifts.h"

namespace services {
// A declaration is enough, since the purchase record holds the product only through a shared
// pointer.
struct StoreProduct;
}

// What travels with the events of the buses that serve one feature each.
namespace game {

class CoinBase;

// Challenge mode

struct MergeEventParametersChallenge : EventParameters {
    Ref<CoinBase> CreatedCoinAfterMerge;
    EVENT_RECORD(MergeEventParametersChallenge, CreatedCoinAfterMerge)
};

struct ChallengeLevelInitializedEventParameters : EventParameters {
    // The level records below carry a `LevelOrderID` instead, so the two numbers shouldn't be
    // matched without knowing how they relate.
    int UniqueID = 0;
    int PlayedCount = 0;
    // Nothing here ties the two flags together: both, one or neither can be set.
    bool TimeBasedLevel = false;
    bool MoveBasedLevel = false;
    EVENT_RECORD(ChallengeLevelInitializedEventParameters, UniqueID, PlayedCount, TimeBasedLevel, MoveBasedLevel)
};

struct ChallengeLevelAddMoveEventParameters : EventParameters {
    int LevelOrderID = 0;
    int AddedMoveCount = 0;
    EVENT_RECORD(ChallengeLevelAddMoveEventParameters, LevelOrderID, AddedMoveCount)
};

struct ChallengeLevelAddTimeEventParameters : EventParameters {
    int LevelOrderID = 0;
    int AddedTimeAmount = 0;
    EVENT_RECORD(ChallengeLevelAddTimeEventParameters, LevelOrderID, AddedTimeAmount)
};

struct ChallengeLevelCloseEventParameters : EventParameters {
    int LevelOrderID = 0;
    // The field bears its type's name and hides the type inside the struct, hence the `game::`.
    game::ChallengeLevelCloseType ChallengeLevelCloseType{};
    EVENT_RECORD(ChallengeLevelCloseEventParameters, LevelOrderID, ChallengeLevelCloseType)
};

struct ChallengeLevelOpenedEventParameters : EventParameters {
    int LevelOrderID = 0;
    int PlayedCount = 0;
    // A hardness here, while the field of the same name in ChallengeLevelCompleteEventParameters
    // holds a different enumeration.
    LevelHardnessEnum LevelType{};
    EVENT_RECORD(ChallengeLevelOpenedEventParameters, LevelOrderID, PlayedCount, LevelType)
};

struct ChallengeLevelCompleteEventParameters : EventParameters {
    int LevelOrderID = 0;
    int PlayedCount = 0;
    ChallengeLevelTypeEnum LevelType{};
    EVENT_RECORD(ChallengeLevelCompleteEventParameters, LevelOrderID, PlayedCount, LevelType)
};

struct ChallengeLevelFailEventParameters : EventParameters {
    int LevelOrderID = 0;
    // The reason comes before the level type, in the place where the opened and complete records
    // have the played count.
    ChallengeLevelFailReason FailReason{};
    LevelHardnessEnum LevelType{};
    EVENT_RECORD(ChallengeLevelFailEventParameters, LevelOrderID, FailReason, LevelType)
};

struct ChallengeLevelAvailableEventParameters : EventParameters {
    // Give it a vector: the explicit cast in AssignInOrder would turn a lone number 3 into a list
    // of three zeros.
    std::vector<int> LevelOrderIDs;
    EVENT_RECORD(ChallengeLevelAvailableEventParameters, LevelOrderIDs)
};

struct ChallengeLevelRestartEventParameters : EventParameters {
    int LevelOrderID = 0;
    EVENT_RECORD(ChallengeLevelRestartEventParameters, LevelOrderID)
};

// Boosters

struct BoostersCustomParameters : EventParameters {
    BoosterTypes BoosterType{};
    BoosterSubTypes BoosterSubType{};
    BoosterPurchasedSubTypes BoosterPurchasedSubType{};
    // Comes last and starts at 0, so a sender that gives only the booster types reports a count of
    // 0, not 1.
    int Count = 0;
    EVENT_RECORD(BoostersCustomParameters, BoosterType, BoosterSubType, BoosterPurchasedSubType, Count)
};

struct BoosterUnlockedEParams : EventParameters {
    BoosterTypes BoosterType{};
    EVENT_RECORD(BoosterUnlockedEParams, BoosterType)
};

struct RVCapEParams : EventParameters {
    int RVCap = 0;    ///< the day's cap
    int RVCount = 0;  ///< rewarded videos left
    bool IsFull = false;
    bool IsEmpty = false;
    // Only lists the fields. EVENT_RECORD would add a constructor that leaves both flags to the
    // sender.
    EVENT_FIELDS(RVCap, RVCount, IsFull, IsEmpty)
    RVCapEParams() = default;
    // With a cap of 5, a count of 5 is full, 0 is empty and 3 is neither; a cap of 0 with a count
    // of 0 is both. The flags are worked out once, so changing the counts later leaves them as
    // they were.
    RVCapEParams(int rvCap, int rvCount)
        : RVCap(rvCap), RVCount(rvCount), IsFull(rvCap == rvCount), IsEmpty(rvCount == 0) {}
};

// Rewards and competitions

struct SpinEventParamaters : EventParameters {
    // Empty until a sender supplies an item, so listeners must test it before reading.
    std::optional<SpinItemInject> SpinItemData;
    EVENT_RECORD(SpinEventParamaters, SpinItemData)
};

struct PiggyBankMoneyAddEventParameters : EventParameters {
    float currentMoneyInPiggyBank = 0;
    float addedMoneyToPiggyBank = 0;
    EVENT_RECORD(PiggyBankMoneyAddEventParameters, currentMoneyInPiggyBank, addedMoneyToPiggyBank)
};

struct ZazEzuzOfferedEParams : EventParameters {
    int OfferCount = 0;
    EVENT_RECORD(ZazEzuzOfferedEParams, OfferCount)
};

struct ZazEzuzOrderChangedEParams : EventParameters {
    // The old value goes first; swapping the two still compiles, as both are whole numbers.
    int PreviousValue = 0;
    int NewValue = 0;
    EVENT_RECORD(ZazEzuzOrderChangedEParams, PreviousValue, NewValue)
};

struct ZazEzuzCompletedEParams : EventParameters {
    // May be empty; test it before reading the reward.
    std::optional<ZazEzuzRewardData> RewardDatas;
    bool CompletedWhileOffline = false;
    EVENT_RECORD(ZazEzuzCompletedEParams, RewardDatas, CompletedWhileOffline)
};

struct WinstreakCustomParameters : EventParameters {
    int LevelIndex = 0;
    // Stands before the flag, so a sender without a gift who wants to set `IsCompleteWinStreak`
    // must pass `std::nullopt` here.
    std::optional<WinStreakGiftData> GiftData;
    bool IsCompleteWinStreak = false;
    EVENT_RECORD(WinstreakCustomParameters, LevelIndex, GiftData, IsCompleteWinStreak)
};

struct GiftsCalimedParamaters : EventParameters {
    // The record's own list, copied or moved in, so it doesn't change when the sender's list does.
    std::vector<GiftInfos> ClaimedGiftsList;
    std::string CallLocation;
    EVENT_RECORD(GiftsCalimedParamaters, ClaimedGiftsList, CallLocation)
};

// Calendar

struct PlayButtonClickedEventParameters : EventParameters {
    DateTime DayTime;
    // Two indices of the same type follow each other: the level within the day first, then
    // `LevelIndex`.
    int DayLevelIndex = 0;
    int LevelIndex = 0;
    EVENT_RECORD(PlayButtonClickedEventParameters, DayTime, DayLevelIndex, LevelIndex)
};

// One record serves all the kinds of event listed in `EventTypes`. `EventType` tells them apart,
// and fields that the sender leaves out keep their defaults, so listeners should look at it first.
struct CustomEventsParameters : EventParameters {
    enum class EventTypes : uint8_t {
        // The zero value, so a record without a given kind says that there is none.
        NONE,
        CALENDAR_OPENED,
        CALENDAR_CLOSED,
        PLAY_BUTTON_CLICKED,
        LEVEL_FAILED,
        LEVEL_COMPLETED,
        UNLOCK_ALL_CHALLENGES,
        GIFT,
        LevelAbandoned,
    };
    // FREE is the zero value: a record that names no play type reads as free.
    enum class PlayTypes : uint8_t { FREE, REWARDED, SKIPIT };
    int GiftLevel = 0;
    int ChallengeLevelIndex = 0;
    int DayLevelIndex = 0;
    DateTime SelectedDay;
    EventTypes EventType{};
    PlayTypes PlayType{};
    // `game::` is needed because the field takes over the name of its type.
    std::vector<game::GiftInfos> GiftInfos;
    // Last of eight fields, so setting it through the constructor means giving all the others as
    // well.
    bool IsLastGiftLevel = false;
    EVENT_RECORD(CustomEventsParameters, GiftLevel, ChallengeLevelIndex, DayLevelIndex, SelectedDay, EventType,
                 PlayType, GiftInfos, IsLastGiftLevel)
};

// Shop, home page, start-up and sound

struct IAPPurchaseEventParameters : EventParameters {
    game::IAPResultType IAPResultType{};
    game::IAPProductType IAPProductType{};
    // Shared, so the product lives at least as long as a record that holds it, and read-only for
    // the listeners.
    std::shared_ptr<const services::StoreProduct> Product;  ///< none when the store does not know it
    EVENT_RECORD(IAPPurchaseEventParameters, IAPResultType, IAPProductType, Product)
};

struct MainMenuSubStateChangedEParams : EventParameters {
    // The state that was left goes first, the new one second; both have the same type, so a swap
    // compiles.
    MainPageStates MainPagePreviousState{};
    MainPageStates MainPageState{};
    EVENT_RECORD(MainMenuSubStateChangedEParams, MainPagePreviousState, MainPageState)
};

// Has the same two fields as the record above but is a type of its own, so a click on the footer
// and a change of state stay distinct.
struct MainPageFooterClickedEParams : EventParameters {
    MainPageStates mainPagePreviousState{};
    MainPageStates mainPageState{};
    EVENT_RECORD(MainPageFooterClickedEParams, mainPagePreviousState, mainPageState)
};

struct SetRemoteConfigDataEventParameters : EventParameters {
    bool IsLocalValuesUsed = false;
    EVENT_RECORD(SetRemoteConfigDataEventParameters, IsLocalValuesUsed)
};

struct ActivationMusicEventParameters : EventParameters {
    bool Value = false;
    EVENT_RECORD(ActivationMusicEventParameters, Value)
};

struct ActivationSoundEventParameters : EventParameters {
    bool Value = false;
    EVENT_RECORD(ActivationSoundEventParameters, Value)
};

struct AudioChangedEventParameters : EventParameters {
    int Value = 0;  ///< the newly chosen clip number
    EVENT_RECORD(AudioChangedEventParameters, Value)
};

}  // namespace game
