/*
 * Holds the data that travels with the main bus's events about the board, the flow of the game,
 * ads, screens and races. A sender builds a record and its listeners read the fields; the values
 * are mostly matched to fields by position, so a new field disturbs existing senders least at the
 * end of its list. Some board records refer to game objects through `Ref`, while the others carry
 * numbers, enumerations and texts. Three records have constructors of their own: two take their
 * arguments in another order than the fields, and one looks up the game state itself.
 */
#pragma once

#include "core/Enumerations.h"
#include "core/EventTypes.h"
#include "core/events/EventRecord.h"

// What travels with the events of the main bus. Slot indices count from 0 where nothing else is said.
namespace game {

// Declarations are enough for the references below and keep the board's headers out of this one.
// Code that uses the objects behind them must include the class headers itself.
class BombController;
class CoinBase;
class LockController;
class SlotBase;
class SlotPlacePoint;

// Board

struct HasMergeableSlotParemeters : EventParameters {
    bool IsMergeable = false;
    // The field bears its type's name and hides the type inside the struct, hence the `game::`
    // here and in similar fields below.
    game::SlotType SlotType{};
    int SlotIndex = 0;
    int CoinIndex = 0;
    EVENT_RECORD(HasMergeableSlotParemeters, IsMergeable, SlotType, SlotIndex, CoinIndex)
};

struct MergeButtonClickedEventParameters : EventParameters {
    int IsCombo = 0;  ///< 1 when more than one slot merges, else 0
    int ComboCount = 0;
    int CoinMoved = 0;  ///< since the last merge
    int CoinWrongMoved = 0;
    EVENT_RECORD(MergeButtonClickedEventParameters, IsCombo, ComboCount, CoinMoved, CoinWrongMoved)
};

// All three values are whole numbers, so a mix-up compiles. `{3, 1, 2}` means coin 3, part of a
// combo, in slot 2.
struct MergeEventParameters : EventParameters {
    int CoinIndex = 0;
    // A number although it answers a yes-or-no question; a bool from the sender becomes 1 or 0
    // through the cast in AssignInOrder.
    int IsCombo = 0;
    int SlotIndex = 0;
    EVENT_RECORD(MergeEventParameters, CoinIndex, IsCombo, SlotIndex)
};

struct DealEventParameters : EventParameters {
    int DealCount = 0;
    int SpawnableCoinCount = 0;
    EVENT_RECORD(DealEventParameters, DealCount, SpawnableCoinCount)
};

// The source goes before the destination: `{0, 4, 7, 3}` reports 3 coins of index 7 going from
// slot 0 to slot 4.
struct TransferCompletedParameters : EventParameters {
    int fromSlotIndex = 0;
    int toSlotIndex = 0;
    int coinIndex = 0;
    int coinCount = 0;
    EVENT_RECORD(TransferCompletedParameters, fromSlotIndex, toSlotIndex, coinIndex, coinCount)
};

// Starts with the same two slots as the completed transfer but says nothing about the coins.
struct TransferFailedEventParameters : EventParameters {
    int fromSlotIndex = 0;
    int toSlotIndex = 0;
    EVENT_RECORD(TransferFailedEventParameters, fromSlotIndex, toSlotIndex)
};

struct SlotOpenActivateEventParameters : EventParameters {
    int SlotIndex = 0;  ///< counts from 1
    EVENT_RECORD(SlotOpenActivateEventParameters, SlotIndex)
};

struct SlotOpenedEventParameters : EventParameters {
    // The first slot is 0 here but 1 in SlotOpenActivateEventParameters, so a listener to both
    // must shift one of them before comparing.
    int SlotIndex = 0;
    LockedOpenType lockedOpenType{};
    EVENT_RECORD(SlotOpenedEventParameters, SlotIndex, lockedOpenType)
};

struct SlotLockedActivateEventParameters : EventParameters {
    int SlotIndex = 0;  ///< counts from 1
    EVENT_RECORD(SlotLockedActivateEventParameters, SlotIndex)
};

// Locking the first slot reports 1, while SlotOpenedEventParameters reports 0 for the same slot;
// convert before pairing the two.
struct SlotLockedEventParameters : EventParameters {
    int SlotIndex = 0;  ///< counts from 1
    EVENT_RECORD(SlotLockedEventParameters, SlotIndex)
};

// Eleven whole numbers follow the flag. A value left out in the middle shifts the later ones by
// one place without a compile error and leaves `NewTarget` at 0.
struct TargetReachEventParameters : EventParameters {
    bool HasUITargetReached = false;
    int RentedCount = 0;
    int DealCount = 0;
    int MergeCount = 0;
    int ComboCount = 0;
    int ShuffleCount = 0;
    int X2IncomeCount = 0;
    int ExtraCoinCount = 0;
    int LevelEnd2xCount = 0;
    int CoinMoved = 0;
    int CoinWrongMove = 0;
    int NewTarget = 0;
    EVENT_RECORD(TargetReachEventParameters, HasUITargetReached, RentedCount, DealCount, MergeCount, ComboCount,
                 ShuffleCount, X2IncomeCount, ExtraCoinCount, LevelEnd2xCount, CoinMoved, CoinWrongMove, NewTarget)
};

struct NewCoinOpenedEventParameters : EventParameters {
    int OpenedCoinIndex = 0;
    EVENT_RECORD(NewCoinOpenedEventParameters, OpenedCoinIndex)
};

struct CoinRemovedFromGameEventParameters : EventParameters {
    int RemovedCoinIndex = 0;
    EVENT_RECORD(CoinRemovedFromGameEventParameters, RemovedCoinIndex)
};

struct ShuffleCompleteEventParameters : EventParameters {
    bool IsRewardedWatched = false;
    EVENT_RECORD(ShuffleCompleteEventParameters, IsRewardedWatched)
};

struct RentSlotOpenedEventParameters : EventParameters {
    int RentSlotIndex = 0;
    // Stands between the index and the origin, so a sender that names the origin must state it
    // too.
    bool IsRewardedAdWatched = false;
    RentButtonType RentFromWhere{};
    EVENT_RECORD(RentSlotOpenedEventParameters, RentSlotIndex, IsRewardedAdWatched, RentFromWhere)
};

struct RentSlotThrowCoinEventParameters : EventParameters {
    int RentSlotIndex = 0;
    EVENT_RECORD(RentSlotThrowCoinEventParameters, RentSlotIndex)
};

struct RentSlotClosedEventParameters : EventParameters {
    int RentSlotIndex = 0;
    EVENT_RECORD(RentSlotClosedEventParameters, RentSlotIndex)
};

struct RentSlotAvailableEventParameters : EventParameters {
    int slotSystemIndex = 0;
    EVENT_RECORD(RentSlotAvailableEventParameters, slotSystemIndex)
};

struct ExtraCoinOfferedEventParameters : EventParameters {
    int CoinIndex = 0;
    int CoinCount = 0;
    // Stays empty when a sender gives only the coin and the count.
    std::string RewardedPlacementName;
    EVENT_RECORD(ExtraCoinOfferedEventParameters, CoinIndex, CoinCount, RewardedPlacementName)
};

// Carries nothing, because the event itself is the whole message; with no fields to list, it needs
// no EVENT_RECORD.
struct ExtraCoinOfferRemovedEventParameters : EventParameters {};

struct PickUpCoinsEventParameters : EventParameters {
    int slotIndex = 0;
    EVENT_RECORD(PickUpCoinsEventParameters, slotIndex)
};

struct DropCoinsEventParameters : EventParameters {
    int slotIndex = 0;
    // False by default, so a sender that gives only the slot reports a drop that doesn't go to a
    // different slot.
    bool ToDifferentSlot = false;
    EVENT_RECORD(DropCoinsEventParameters, slotIndex, ToDifferentSlot)
};

struct OpenedSlotsFullnessEventParameters : EventParameters {
    float fullnessPercentage = 0;
    // Nothing here ties a position in this list to a slot index; the sender decides the order.
    std::vector<int> openedSlotsEmptyPointCountList;
    EVENT_RECORD(OpenedSlotsFullnessEventParameters, fullnessPercentage, openedSlotsEmptyPointCountList)
};

struct EmptySlotCountEventParameters : EventParameters {
    int EmptyOpenedSlotPlacePointCount = 0;
    int EmptyRentableSlotPlacePointCount = 0;
    EVENT_RECORD(EmptySlotCountEventParameters, EmptyOpenedSlotPlacePointCount, EmptyRentableSlotPlacePointCount)
};

struct MergeableSlotEventParameters : EventParameters {
    int SlotIndex = 0;
    EVENT_RECORD(MergeableSlotEventParameters, SlotIndex)
};

// The coins and the place points travel in two separate lists. Nothing here keeps them equally
// long, so compare their sizes before pairing them by index.
struct BombCoinMoveToTargetEventParameters : EventParameters {
    Ref<BombController> bombIcon;
    Ref<SlotBase> bombCoinsSlot;
    std::vector<Ref<CoinBase>> bombAttachedCoins;
    std::vector<Ref<SlotPlacePoint>> slotPlacePoints;
    EVENT_RECORD(BombCoinMoveToTargetEventParameters, bombIcon, bombCoinsSlot, bombAttachedCoins, slotPlacePoints)
};

struct BombExplodeEventParameters : EventParameters {
    // The slot that explodes goes before the one that the bomb came from; both have the same type,
    // so a swap compiles.
    Ref<SlotBase> explodedSlot;
    Ref<SlotBase> bombOriginSlot;
    std::vector<Ref<CoinBase>> BombAttachedCoinList;
    // Kept apart from the attached coins above. Nothing here prevents a coin from being in both
    // lists, so a listener that handles both should allow for that.
    std::vector<Ref<CoinBase>> DestroyableCoinList;
    EVENT_RECORD(BombExplodeEventParameters, explodedSlot, bombOriginSlot, BombAttachedCoinList, DestroyableCoinList)
};

// Differs from the record above by one letter in its name and carries just the exploded slot,
// without the origin or the coins.
struct BombExplodedEventParameters : EventParameters {
    Ref<SlotBase> ExplodedSlot;
    EVENT_RECORD(BombExplodedEventParameters, ExplodedSlot)
};

// The coin leads and the lock closes the list, with the source slot before the destination slot
// between them.
struct KeyOpenedEventParameters : EventParameters {
    Ref<CoinBase> keyCoin;
    Ref<SlotBase> fromSlot;
    Ref<SlotBase> toSlot;
    Ref<LockController> targetLock;
    EVENT_RECORD(KeyOpenedEventParameters, keyCoin, fromSlot, toSlot, targetLock)
};

// Like KeyOpenedEventParameters but without the coin, so each value stands one place earlier.
struct KeyMoveToTargetEventParameters : EventParameters {
    Ref<SlotBase> fromSlot;
    Ref<SlotBase> toSlot;
    Ref<LockController> targetLock;
    EVENT_RECORD(KeyMoveToTargetEventParameters, fromSlot, toSlot, targetLock)
};

struct CancelHoldEventParameters : EventParameters {
    float DurationTime = 0;  ///< seconds over which the held coins drop back
    EVENT_RECORD(CancelHoldEventParameters, DurationTime)
};

struct CheckAndOfferCoinEventParameters : EventParameters {
    // The whole bundle goes first and the slot it is meant for second.
    std::vector<Ref<CoinBase>> selectedFromCoinBundle;
    Ref<SlotBase> to;
    EVENT_RECORD(CheckAndOfferCoinEventParameters, selectedFromCoinBundle, to)
};

// Flow

struct GameInitializationCompleteEventParameters : EventParameters {};

struct LevelStartEventParameters : EventParameters {
    int LevelIndex = 0;
    EVENT_RECORD(LevelStartEventParameters, LevelIndex)
};

struct LevelCompleteEventParameters : EventParameters {
    int LevelIndex = 0;
    EVENT_RECORD(LevelCompleteEventParameters, LevelIndex)
};

// The stage comes before the real stage here, whereas LevelFailEParams begins with the real
// checkpoint; values can't be carried over by position.
struct LevelUpEParams : EventParameters {
    int CheckPointStage = 0;
    int CheckPointRealStage = 0;
    bool IsRealCheckPoint = false;
    EVENT_RECORD(LevelUpEParams, CheckPointStage, CheckPointRealStage, IsRealCheckPoint)
};

struct LevelFailEParams : EventParameters {
    int CheckpointReal = 0;
    int SubCheckpoint = 0;
    EVENT_RECORD(LevelFailEParams, CheckpointReal, SubCheckpoint)
};

struct RestartEventParameters : EventParameters {
    // The three values about the interstitial lead the list. A sender that only cares about the
    // restart must still fill them, as in `{false, "", 0, type, location}`.
    bool CanSendInsterstitialEvent = false;
    std::string InterType;
    int InterCount = 0;
    game::RestartType RestartType{};
    game::RestartLocation RestartLocation{};
    EVENT_RECORD(RestartEventParameters, CanSendInsterstitialEvent, InterType, InterCount, RestartType, RestartLocation)
};

struct PlayOnEventParameters : EventParameters {
    PlayOnTypes PlayOnType{};
    EVENT_RECORD(PlayOnEventParameters, PlayOnType)
};

struct NewDayEParams : EventParameters {
    bool IsTriggeredInAppOpen = false;
    EVENT_RECORD(NewDayEParams, IsTriggeredInAppOpen)
};

struct OnQuitEventParameters : EventParameters {
    OnQuitType QuitType{};
    EVENT_RECORD(OnQuitEventParameters, QuitType)
};

// The amount before the change is the total less the change: `{50, 250}` means that there were
// 200.
struct MoneyAmountChangedEventParameters : EventParameters {
    float ChangeAmount = 0;
    float TotalMoneyAmount = 0;  ///< after the change
    EVENT_RECORD(MoneyAmountChangedEventParameters, ChangeAmount, TotalMoneyAmount)
};

struct TutorialStateChangeEventParameters : EventParameters {
    // Plain text, so listeners have to compare it with the exact name.
    std::string TutorialState;  ///< class name of the section that changed
    EVENT_RECORD(TutorialStateChangeEventParameters, TutorialState)
};

struct GameStateChangedEParams : EventParameters {
    GameStates PreviousGameState{};
    GameStates GameState{};
    EVENT_FIELDS(PreviousGameState, GameState)
    GameStateChangedEParams() = default;
    // Takes the new state first, the reverse of the field order: `(to, from)` stores `from` in
    // `PreviousGameState`. EVENT_RECORD would assign the two the other way round, so don't replace
    // this constructor with it.
    GameStateChangedEParams(GameStates gameState, GameStates previousGameState)
        : PreviousGameState(previousGameState), GameState(gameState) {}
};

struct HeartCountChangedEventParameters : EventParameters {
    game::HeartCountChangeType HeartCountChangeType{};
    game::GainedType GainedType{};
    int ChangeAmount = 0;
    bool IsEndlessHeartActive = false;
    EVENT_FIELDS(HeartCountChangeType, GainedType, ChangeAmount, IsEndlessHeartActive)
    HeartCountChangedEventParameters() = default;
    // The amount comes first here although its field is third, so follow this list and not the
    // fields when building a record. There are no default arguments: a sender gives all four
    // values or none.
    HeartCountChangedEventParameters(int changeAmount, game::HeartCountChangeType changeType,
                                     game::GainedType gainedType, bool isEndlessHeartActive)
        : HeartCountChangeType(changeType),
          GainedType(gainedType),
          ChangeAmount(changeAmount),
          IsEndlessHeartActive(isEndlessHeartActive) {}
};

// Ads

struct InterstitialShowedEventParameters : EventParameters {
    std::string InterType;
    int InterCount = 0;
    EVENT_RECORD(InterstitialShowedEventParameters, InterType, InterCount)
};

struct RewardedAdReceivedEventParameters : EventParameters {
    std::string RewardedType;  ///< name of the rewarded placement
    int RewardedCount = 0;
    EVENT_RECORD(RewardedAdReceivedEventParameters, RewardedType, RewardedCount)
};

// One record covers the stages of an interstitial, told apart by the event type. Fields that a
// stage has no value for keep their defaults: empty texts and zeros.
struct InterstitialEventParameters : EventParameters {
    enum class InterstitialEventTypes : uint8_t {
        // The zero value, so a record without a given type reads as LOAD.
        LOAD,
        SHOW,
        CLICK,
        END,
        FAILED_TO_LOAD,
        FAILED_TO_DISPLAY,
        START,
        PAID,
    };
    InterstitialEventTypes InterstitalEventType{};
    int Level = 0;
    std::string Placement;
    std::string Network;
    int InterCount = 0;
    // Stands before the revenue, so a sender that reports revenue by position passes an empty text
    // here when there is no error.
    std::string ErrorCode;
    float Revenue = 0;
    EVENT_RECORD(InterstitialEventParameters, InterstitalEventType, Level, Placement, Network, InterCount, ErrorCode,
                 Revenue)
};

struct RewardedEventParameters : EventParameters {
    // Not numbered like InterstitialEventTypes: START is 7 here but 6 there, and PAID is 8 instead
    // of 7. Never cast one into the other.
    enum class RewardedEventTypes : uint8_t { LOAD, SHOW, CLICK, END, COLLECT, FAIL, FAIL_TO_LOAD, START, PAID };
    RewardedEventTypes RewardedEventType{};
    int Level = 0;
    std::string Placement;
    std::string Network;
    // Has no counterpart in the interstitial record and pushes the count and what follows one
    // place back.
    std::string ErrorType;
    int RewardedCount = 0;
    std::string ErrorCode;
    float Revenue = 0;
    EVENT_RECORD(RewardedEventParameters, RewardedEventType, Level, Placement, Network, ErrorType, RewardedCount,
                 ErrorCode, Revenue)
};

// Screens

struct HapticChangedEventParameters : EventParameters {
    bool IsHapticOpen = false;
    EVENT_RECORD(HapticChangedEventParameters, IsHapticOpen)
};

struct OpenShopEParams : EventParameters {
    game::ShopOpenType ShopOpenType{};
    game::ShopOpenFrom ShopOpenFrom{};
    EVENT_RECORD(OpenShopEParams, ShopOpenType, ShopOpenFrom)
};

struct CheckNotificationEParams : EventParameters {
    // Title first, then description; as both are texts, a swap would go unnoticed by the compiler.
    std::string Title;
    std::string Description;
    EVENT_RECORD(CheckNotificationEParams, Title, Description)
};

// The sender gives the panel and what happens to it; the game state is looked up, not passed. A
// default-built record keeps the state's zero value.
struct UIActivationEventParameters : EventParameters {
    std::string ClassName;  ///< of the panel
    game::UIActivation UIActivation{};
    GameStates GameState{};  ///< when the record was built
    EVENT_FIELDS(ClassName, UIActivation, GameState)
    UIActivationEventParameters() = default;
    // Defined in the source file, so that users of this header don't also include the state
    // manager.
    UIActivationEventParameters(std::string className, game::UIActivation activation);
};

// Races

struct RaceStartEParams : EventParameters {
    // A float here, while RaceCompletedEParams keeps its start amount as a whole number; passing
    // 12.5 on to it leaves 12.
    float RaceStartCoin = 0;
    int RaceTargetCoin = 0;
    std::string RaceOfferType;
    std::string RaceType;  ///< "10h" or "30m"
    EVENT_RECORD(RaceStartEParams, RaceStartCoin, RaceTargetCoin, RaceOfferType, RaceType)
};

struct RaceCompletedEParams : EventParameters {
    int Rank = 0;
    float CompletePercentage = 0;
    int StartCoin = 0;
    int TargetCoin = 0;
    // Follows the target directly, whereas RaceStartEParams has the offer type in between.
    std::string RaceType;
    EVENT_RECORD(RaceCompletedEParams, Rank, CompletePercentage, StartCoin, TargetCoin, RaceType)
};

}  // namespace game
