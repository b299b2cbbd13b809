/*
 * Names the events of each feature and gives each feature its own bus. Every enum is the type
 * argument of one EventBus alias, so events of different features stay apart even where their
 * names or numbers coincide. At the end, a kBusName specialisation for each enum supplies the
 * bus's name as text, equal to the alias. A new bus therefore takes three additions: the enum, the
 * alias and the specialisation. Values are positions counted from 0, so an insertion in the middle
 * renumbers what follows.
 */
#pragma once

#include "core/Engine.h"

// One bus for each feature, all of one design. Most of the game speaks on the first.
namespace game {

// Has 132 entries, 0 to 131, in a byte that can hold 256 values; the other enums of this file use
// the default int. There is no None, so a zeroed value is HAS_MERGEABLE_SLOT.
enum class EventTypes : uint8_t {
    HAS_MERGEABLE_SLOT,
    MERGE_BUTTON_CLICKED_EVENT,
    MERGE_STARTED,
    MERGE,
    MERGE_ENDED,
    DEAL,
    TRANSFER_START,
    TRANSFER_COMPLETE,
    TRANSFER_FAIL,
    SLOT_OPEN_ACTIVATE,
    SLOT_OPENED,
    SLOT_LOCKED_ACTIVATE,
    SLOT_LOCKED,
    TARGET_REACHED,
    NEW_COIN_OPENED,
    COIN_REMOVED_FROM_GAME,
    SHUFFLE_COMPLETE,
    RENT_SLOT_OPENED,
    RENT_SLOT_THROWN,
    RENT_SLOT_CLOSED,
    EXTRA_COIN_OFFERED,
    EXTRA_COIN_ADDED,
    EXTRA_COIN_OFFER_REMOVED,
    MONEY_2X_ACTIVATED,
    MONEY_2X_DEACTIVATED,
    LEVEL_INITIALIZATION_COMPLETE,
    TUTORIAL_STATE_CHANGED,
    INTERSTITIAL_SHOWED,
    REWARDED_AD_RECEIVED,
    IAP_PURCHASE,
    IAP_PANEL_OPENED,
    TUTORIAL_STARTED,
    TUTORIAL_COMPLETED,
    RENT_SLOT_AVAILABLE,
    RESTART,
    SLOTS_ARE_FULL,
    INTERSTITIAL,
    REWARDED,
    LEVEL_START,
    // Separate from GameStates::LEVEL_COMPLETE: a change to that state raises GAME_STATE_CHANGED,
    // and GameStateManager doesn't raise this one.
    LEVEL_COMPLETE,
    ADS_MONETIZATION,
    TABLE_CHANGED,
    SHUFFLE_SHOWED_UP,
    RESTART_BUTTON_CLICKED,
    ENERGY_RENEW,
    ENERGY_RAN_OUT,
    PICK_UP_COINS,
    DROP_COINS,
    DEAL_START_EVENT,
    TOUCH_SCREEN_EVENT,
    OPENED_SLOTS_FULLNESS,
    SKIPITS_SYSTEM_ACTIVATION,
    SKIPITS_COUPON_AMOUNT_CHANGED,
    EMPTY_SLOT_COUNT,
    SHUFFLE_BUTTON_CLICKED,
    NOMOREMOVESPANELOPENED,
    NOMOREMOVESPANELCLOSED,
    TABLE_CHANGING,
    ONQUIT,
    ON_LANGUAGE_CHANGED,
    MERGEABLE_SLOT,
    SNAP_SHOT,
    MONEY_AMOUNT_CHANGED,
    BOMB_MOVE_TO_TARGET,
    BOMB_EXPLODE,
    BOMB_EXPLODED,
    KEY_OPENED,
    KEY_MOVE_TO_TARGET,
    KEY_OPEN_TO_LOCK,
    LOCK_OPEN,
    LOCK_OPENED,
    CANCEL_HOLD,
    SLOTCONTROLLER_RESUBSCRIBE,
    HAPTIC_CHANGED,
    TUTORIAL_NEXT_SECTION,
    NOT_ENOUGH_MONEY_TO_OPEN_NEW_SLOT,
    SHOP_BUTTON_CLICKED,
    SHOP_CLOSE_BUTTON_CLICKED,
    SHOP_OFFERED,
    SHOP_FULLSCREEN_OPENED,
    SHOP_FULLSCREEN_CLOSED,
    RESOURCE_CLICKED,
    UI_ACTIVATION,
    SKIPIT_OFFER_SHOP_CLICKED,
    SKIPIT_OFFER_IAP_CLICKED,
    SHOP_OPENED_MANUALLY,
    NO_ADS_30_EXPIRED,
    NO_ADS_30_REMAINING_TO_EXPIRE,
    NO_ADS_30_RESTORED,
    NO_ADS_30_CHECK,
    GAME_INITIALIZATION_START,
    GAME_INITIALIZATION_END,
    LEVEL_UP,
    LEVEL_UP_START_FIRST_EVENT,
    ADJUST_INITIALIZED,
    // Raised by GameStateManager::ChangeState after the dependent components have been told, with
    // the new and the previous state as parameters. Code that must react ahead of the bus
    // listeners belongs in a GameStateDependency.
    GAME_STATE_CHANGED,
    SNAPSHOT_INGAME,
    CHECKPOINT_REACHED,
    GAMEHACK_SPAWN_LAST_COINS,
    LEVELUP_PANEL_CLOSED,
    CHECKPOINT_MIGRATED,
    CHECK_INGAME_ELEMENTCOUNT,
    SLOTS_INITIALIZED,
    PLAYON,
    REVIVE,
    NOMOREMOVESPANELCLOSEDWITHCLOSEBUTTON,
    HEART_COUNT_CHANGED,
    HEART_ENDLESS_END,
    CHECK_AND_OFFERCOIN,
    CHECK_NOTIFICATION_CLICK,
    LEVEL_FAIL_DECIDDED,
    // LEVEL_FAIL_DECIDDED, this one and LEVEL_FAIL_SOFT at the end of the list are three separate
    // events, so choose with care which one to raise or listen to.
    LEVEL_FAIL,
    NMMConditionsWhileCheckpointCheck,
    NMM_Calculation_Started,
    ExitLevelButtonClicked,
    HomePagePlayLevel,
    HomePagePlayNotEnoughHeart,
    UpdateDailyBonuses,
    SetWinstreakButtons,
    DealFunctionStarted,
    DealFunctionEnded,
    NotEnoughMoneyForPlayOn,
    NotEnoughMoneyForHeart,
    NewDay,
    TimeReversed,
    NewDayFirstOpenedRecord,
    ReturnedMainMenuAfterCheckPointReached,
    NoAdsButtonClicked,
    RaceStarted,
    RaceCompleted,
    NOAdsOfferTypeChanged,
    LEVEL_FAIL_SOFT,
};

// Positions don't follow the course of a level: CLOSED (5) precedes OPENED (6), and MERGE is 1
// while MERGE_STARTED and MERGE_ENDED are 22 and 23. Don't derive an order of events from the
// numbers.
enum class EventTypesChallengeMode {
    None,
    CHALLENGE_LEVEL_MERGE,
    CHALLENGE_LEVEL_INITIALIZED,
    CHALLENGE_LEVEL_MOVE_ADDED,
    CHALLENGE_LEVEL_TIME_ADDED,
    CHALLENGE_LEVEL_CLOSED,
    CHALLENGE_LEVEL_OPENED,
    CHALLENGE_LEVEL_COMPLETED,
    CHALLENGE_LEVEL_FAILED,
    CHALLENGE_HEART_RENEW,
    CHALLENGE_HEART_COUNT_CHANGED,
    CHALLENGE_HEART_USED,
    CHALLENGE_NOT_ENOUGH_HEART_TO_USE,
    CHALLENGE_OFFER,
    CHALLENGE_LEVEL_UNLOCK_BUTTON_CLICKED,
    CHALLENGE_LEVEL_UNLOCKED,
    CHALLENGE_NEW_LEVEL_AVAILABLE,
    CHALLENGE_LEVEL_REPLAY_BUTTON_CLICKED,
    CHALLENGE_LEVEL_RESTARTED,
    CHALLENGE_LEVEL_PAUSED,
    CHALLENGE_LEVEL_QUITCANCEL,
    CHALLENGE_MODE_BUTTON_NOTIFICATION_INDICATED,
    CHALLENGE_LEVEL_MERGE_STARTED,
    CHALLENGE_LEVEL_MERGE_ENDED,
    CHALLENGE_ONE_TIME_OFFER_BOUGHT,
    CHALLENGE_CHALLENGEBUNDLE_OFFERED,
    CHALLENGE_CONTINUE_CLICKED_ON_LEVELCOMPLETE,
    CHALLENGE_PAUSE_SUBSTATE_CHANGED,
};

// Free move, reverse, shuffle and the hammer's hit have a start and an end; undo has only its two
// clicks, so code that waits for an end must treat it apart. Free move and hammer have a CANCELED
// event as well, which code that pairs starts with ends has to handle.
enum class EventTypesBooster {
    None,
    BOOSTER_FREE_MOVE_STARTED,
    BOOSTER_FREE_MOVE_ENDED,
    BOOSTER_FREE_MOVE_CANCELED,
    BOOSTER_REVERSE_STARTED,
    BOOSTER_REVERSE_ENDED,
    BOOSTER_UNDO_CLICKED,
    BOOSTER_FREE_MOVE_WRONG_CLICK,
    BOOSTER_CAN_NOT_REVERSE,
    BOOSTER_NOT_ENOUGH_MONEY,
    BOOSTER_CUSTOM_EVENT,
    BOOSTER_UNDO_CLICKED_INGAME,
    BOOSTER_UNLOCKED,
    BOOSTER_HAMMER_HIT_STARTED,
    BOOSTER_HAMMER_CANCELED,
    BOOSTER_HAMMER_HIT_ENDED,
    BOOSTER_HAMMER_RETURN_ENDED,
    BOOSTER_HAMMER_CLICK_SLOT,
    BOOSTER_HAMMER_WRONG_CLICK,
    BOOSTER_SHUFFLE_STARTED,
    BOOSTER_SHUFFLE_ENDED,
    BOOSTER_UPDATE_BUTTONS,
};

// No fixed offset leads from Unlocked to Converted: iced goes from 2 to 4 and sticked from 3 to 5,
// but rainbow from 1 to 6, and hidden has no Converted entry.
enum class EventTypesInGameElements {
    HiddenCoinUnlocked,
    RainbowCoinUnlocked,
    IcedCoinUnlocked,
    StickedCoinUnlocked,
    IcedCoinsConverted,
    StickedCoinsConverted,
    RainbowCoinsConverted,
};

// One event for each counter, so the type alone tells which one changed; RVCAP_ADAPTED names no
// counter. The order isn't that of BoosterTypes: shuffle is 0 here and 3 there, hammer 1 here and
// 6 there.
enum class RVCapEventTypes {
    BOOSTER_SHUFFLE_RVCAP_COUNT_CHANGED,
    BOOSTER_HAMMER_RVCAP_COUNT_CHANGED,
    BOOSTER_FREEMOVE_RVCAP_COUNT_CHANGED,
    BOOSTER_UNDO_RVCAP_COUNT_CHANGED,
    BOOSTER_REVERSE_RVCAP_COUNT_CHANGED,
    RENT_RVCAP_COUNT_CHANGED,
    REVIVE_RVCAP_COUNT_CHANGED,
    HEART_RVCAP_COUNT_CHANGED,
    SPIN_RVCAP_COUNT_CHANGED,
    RVCAP_ADAPTED,
};

enum class EventTypesSpin {
    SpinStarted,
    SpinOpened,
    SpinClosed,
    SpinAbandoned,
    SpinCompleted,
    SpinFilled,
    SpinContinueButtonClicked,
};

// Shares word endings with EventTypesSpin but not the numbers: Opened is 3 here and 1 there,
// Completed 5 here and 4 there.
enum class EventTypesPiggyBank {
    PiggyBankStarted,
    PiggyBankBreak,
    PiggyBankMoneyChange,
    PiggyBankOpened,
    PiggyBankClosed,
    PiggyBankCompleted,
};

// The panels don't have the same set of events: start has Opened, Quit and Continue, info has
// Opened, Closed and Continue, play has Opened and Closed, and complete has Continue alone.
// SessionFinished and SessionCompleted are separate values, and ZazEzuzFailed is a third.
enum class EventTypesZazEzuz {
    ZazEzuzOffered,
    ZazEzuzStartPanelOpened,
    ZazEzuzStartPanelQuit,
    ZazEzuzStartPanelContinue,
    ZazEzuzInfoPanelOpened,
    ZazEzuzInfoPanelClosed,
    ZazEzuzInfoPanelContinue,
    ZazEzuzMultiplierValueChanged,
    ZazEzuzFailed,
    ZazEzuzOrderChanged,
    ZazEzuzSessionStarted,
    ZazEzuzSessionFinished,
    ZazEzuzSessionCompleted,
    ZazEzuzPlayPanelOpened,
    ZazEzuzPlayPanelClosed,
    ZazEzuzCompletePanelContinue,
    ZazEzuzRewardGained,
    ZazEzuzRewardNotGained,
};

// ON_LEVEL_COMPLETE is an event of this bus, distinct from EventTypes::LEVEL_COMPLETE and from
// CHALLENGE_LEVEL_COMPLETED, which belong to two others.
enum class EventTypesCalendar {
    None,
    PLAY_BUTTON_CLICKED,
    DAY_SELECTED,
    UNLOCK_ALL_CHALLENGES_PURCHASED,
    ON_LEVEL_COMPLETE,
    CUSTOM_EVENT,
};

enum class EventTypesDailyBonus { DailyBonusOpened, DailyBonusClosed };

enum class EventTypesWinstreak { None, STARTED, FAILED, COMPLETE };

enum class EventTypesGifts { None, GIFTS_CLAIMED };

// Its bus is ShopEventManager; IAPEventManager belongs to IAPEventTypes below, though the enum
// names suggest a closer tie.
enum class IAPResultType { NONE, PURCHASE, PURCHASE_SUCCEED, PURCHASE_FAILED };

enum class IAPEventTypes { IAPSystemInitialized, IAPProductsInitialized, IAPPricesUpdated };

enum class MainPageEventTypes { PlayButtonClicked, MainPage_SubStateChanged, MainPage_FooterItem_Clicked };

enum class SplashSceneEventTypes {
    SetRemoteConfigData,
    LoadAllMainLevelsToLeveLList,
    LoadAllCalendarLevelsToLeveLList,
    LoadMainLevelsPartByPart,
    LoadCalendarLevelsPartByPart,
};

// The 13 sounds keep one order throughout: Play and Stop pairs from 3 to 28, then the Changed
// entries from 29 to 41. Deal is the third sound, so it has 7, 8 and 31. A new sound needs three
// entries, and putting them into these rows shifts the numbers behind them. The two Activation
// entries belong to no pair.
enum class AudioEnum {
    None,
    Activation_Music,
    Activation_Sound,
    PlayBackgroundMusic,
    StopBackgroundMusic,
    PlayButtonClickSound,
    StopButtonClickSound,
    PlayDealSound,
    StopDealSound,
    PlayCoinMoveSound,
    StopCoinMoveSound,
    PlayMergeSound,
    StopMergeSound,
    PlayFailSound,
    StopFailSound,
    PlayNMMSound,
    StopNMMSound,
    PlayLevelCompletedSound,
    StopLevelCompletedSound,
    PlayClickSound,
    StopClickSound,
    PlayWrongMove,
    StopWrongMove,
    PlaySpinStart,
    StopSpinStart,
    PlaySlotPurchase,
    StopSlotPurchase,
    PlayRentPurchase,
    StopRentPurchase,
    BackgroundMusicChanged,
    ButtonClickSoundChanged,
    DealSoundChanged,
    CoinMoveSoundChanged,
    CoinMergeSoundChanged,
    FailSoundChanged,
    NMMSoundChanged,
    LevelCompleteSoundChanged,
    ClickSoundChanged,
    WrongMoveSoundChanged,
    SpinSoundChanged,
    SlotPurchasedSoundChanged,
    RentPurchasedSoundChanged,
};

using GameEventManager = EventBus<EventTypes>;
using GameEventManagerChallengeMode = EventBus<EventTypesChallengeMode>;
using GameEventManagerBooster = EventBus<EventTypesBooster>;
using GameEventManagerInGameElements = EventBus<EventTypesInGameElements>;
using GameEventManagerRVCap = EventBus<RVCapEventTypes>;
using GameEventManagerSpin = EventBus<EventTypesSpin>;
using GameEventManagerPiggyBank = EventBus<EventTypesPiggyBank>;
using GameEventManagerZazEzuz = EventBus<EventTypesZazEzuz>;
using GameEventManagerCalendar = EventBus<EventTypesCalendar>;
using GameEventManagerDailyBonus = EventBus<EventTypesDailyBonus>;
using GameEventManagerWinStreak = EventBus<EventTypesWinstreak>;
using GameEventManagerGiftBox = EventBus<EventTypesGifts>;
using ShopEventManager = EventBus<IAPResultType>;
using IAPEventManager = EventBus<IAPEventTypes>;
using MainPageEventManager = EventBus<MainPageEventTypes>;
using SplashSceneEventManager = EventBus<SplashSceneEventTypes>;
using AudioEventManager = EventBus<AudioEnum>;

}  // namespace game

namespace engine {

// These stand in namespace engine because a specialisation has to be declared in a namespace that
// encloses its template. Each must also be seen before anything uses kBusName for its enum, which
// is why they sit beside the enums.
template <>
inline constexpr std::string_view kBusName<game::EventTypes> = "GameEventManager";
template <>
inline constexpr std::string_view kBusName<game::EventTypesChallengeMode> = "GameEventManagerChallengeMode";
template <>
inline constexpr std::string_view kBusName<game::EventTypesBooster> = "GameEventManagerBooster";
template <>
inline constexpr std::string_view kBusName<game::EventTypesInGameElements> = "GameEventManagerInGameElements";
template <>
inline constexpr std::string_view kBusName<game::RVCapEventTypes> = "GameEventManagerRVCap";
template <>
inline constexpr std::string_view kBusName<game::EventTypesSpin> = "GameEventManagerSpin";
template <>
inline constexpr std::string_view kBusName<game::EventTypesPiggyBank> = "GameEventManagerPiggyBank";
template <>
inline constexpr std::string_view kBusName<game::EventTypesZazEzuz> = "GameEventManagerZazEzuz";
template <>
inline constexpr std::string_view kBusName<game::EventTypesCalendar> = "GameEventManagerCalendar";
template <>
inline constexpr std::string_view kBusName<game::EventTypesDailyBonus> = "GameEventManagerDailyBonus";
// The text follows the alias, with a capital S in WinStreak, not the enum's spelling.
template <>
inline constexpr std::string_view kBusName<game::EventTypesWinstreak> = "GameEventManagerWinStreak";
// The enum says Gifts, the bus says GiftBox; search for both.
template <>
inline constexpr std::string_view kBusName<game::EventTypesGifts> = "GameEventManagerGiftBox";
template <>
inline constexpr std::string_view kBusName<game::IAPResultType> = "ShopEventManager";
template <>
inline constexpr std::string_view kBusName<game::IAPEventTypes> = "IAPEventManager";
template <>
inline constexpr std::string_view kBusName<game::MainPageEventTypes> = "MainPageEventManager";
template <>
inline constexpr std::string_view kBusName<game::SplashSceneEventTypes> = "SplashSceneEventManager";
template <>
inline constexpr std::string_view kBusName<game::AudioEnum> = "AudioEventManager";

}  // namespace engine
