/*
 * Defines value lists that the game's code shares, from board slots to shop products; it holds no
 * logic. No enumerator has an explicit number, so each one's value is its position in its list,
 * counted from 0. Inserting, removing or reordering an entry renumbers those behind it, which
 * matters wherever a number is stored; an addition at the end leaves the old numbers alone. Where
 * None comes first it is the zero value; the other lists start with a real choice.
 */
#pragma once

#include <cstdint>

// The enumerations that saved records, event records and run state have in common.
namespace game {

// Board and coins
enum class SlotType : uint8_t { None, SlotOpened, SlotLocked, SlotInactive, SlotRentable, SlotCompleted };

// A zero-initialised value is Buy; there is no None to mark it as unset.
enum class RentableSlotState : uint8_t { Buy, Opened };

// The one list here without uint8_t, so its values take the size of an int.
enum class LockedOpenType { None, WithCheckpoint, WithBasePrice, WithBasePricePlus1, WithBasePricePlus2 };

// None is 3 here, not 0: a zero-initialised value is InGameCoin, and a test against 0 doesn't find
// None.
enum class CoinUsageType : uint8_t {
    InGameCoin,
    TransparentForAdsCoin,
    HiddenCoin,
    None,
    Rainbow,
    BombedCoin,
    LockedCoin,
    KeyCoin,
    IcedCoin,
    StickedCoin,
};

enum class CoinSpawnReason : uint8_t {
    ByCreatingLevel,
    ByDeal,
    ByShuffle,
    AfterMerge,
    ByOfferedRewardCoin,
    ByClaimedRewardCoin,
    ConvertFromHiddenCoin,
    RevertByRainbowCoin,
    RevertByBomb,
    RevertByLockedCoin,
    ConvertFromIcedCoin,
};

enum class CoinMovementType : uint8_t { StartFromBack, StartFromFront, Spiral };

enum class SpawnDecoratorType : uint8_t { ScaleUpAndDown, TransitionFromPoint };

enum class FlipType : uint8_t { None, Right, Left };

enum class GamePlayType : uint8_t { None, InGameMode, ChallengeMode };

// The numbers run against the names: Big is 0 and Small is 2, so Big < Small holds.
enum class TableSizeType : uint8_t { Big, Medium, Small };

// Flow
enum class GameStates : uint8_t {
    // The zero value, and the state that GameStateManager starts with. A new state that should
    // have its own callback also needs a case in CallbackOf, or components hear only the general
    // one.
    MAIN_MENU,
    PLAYING,
    PAUSE,
    SETTINGS,
    LEVEL_COMPLETE,
    LEVEL_FAIL,
    TUTORIAL,
    TABLE_CHANGING,
    CHALLENGE_MODE,
    UI_SHOWING,
};

enum class RestartType : uint8_t { None, RestartFromTableStart, RestartFromCheckpoint };

enum class RestartLocation : uint8_t { None, NoMoreMoves, Settings, MainScreen, LevelQuit, GameQuit, ReturnHomePage };

enum class OnQuitType : uint8_t { None, OnFocus, OnLostFocus, OnPause, OnResume, OnQuit };

enum class SecenePassingWaitingReason : uint8_t { NONE, FIRE_BASE, BYTE_BREW };

enum class PlayOnTypes : uint8_t { None, Free, Purchased, NotEnoughMoney, LifeSaver };

enum class HeartCountChangeType : uint8_t { None, Filled, Used, Purchased, Reward };

enum class GainedType : uint8_t { None, GiftBox, Currency, RV, Time, AfterEndlessHeart, Notification };

// Screens
enum class UIActivation : uint8_t { None, Opened, Closed };

enum class MainPageStates : uint8_t { MainMenu, Shop, CalenderLevels };

enum class RentButtonType : uint8_t { None, MainUI, NoMoreMoves };

// Same entries as RentButtonType, but as a type of its own, so the compiler rejects a mix-up of
// the two.
enum class ShuffleButtonType : uint8_t { None, MainUI, NoMoreMoves };

// Boosters
enum class BoosterTypes : uint8_t { RENT, UNDO, FREE_MOVE, SHUFFLE, REVERSE, TIME_FREEZE, HAMMER, SLOT_BUY };

enum class BoosterSubTypes : uint8_t { USED, PURCHASED, NOT_ENOUGH_MONEY };

enum class BoosterPurchasedSubTypes : uint8_t { NONE, REWARD, WATCHED_REWARDED, BUYWITHMONEY, IAP };

// Gifts: win streaks number them in their own way.
enum class GiftTypes : uint8_t {
    undo,
    free_move,
    reverse,
    gold,
    shuffle,
    heart,
    rent,
    skipit,
    heart_with_second,
    time_freeze,
    hammer,
};

// Only free move (1) and heart with seconds (8) have the same number as in GiftTypes. Gold is 0
// here and 3 there, and HAMMER, 9 here, would become time_freeze in a plain cast, so convert entry
// by entry. This list has no time freeze.
enum class WinStreakGiftTypes : uint8_t {
    GOLD,
    FREE_MOVE,
    RENT,
    UNDO,
    REVERSE,
    SKIP_IT,
    HEART,
    SHUFFLE,
    HEART_WITH_SECONDS,
    HAMMER,
};

// Shop
enum class ShopOpenType : uint8_t { None, Normal, Energy, SkipIts, Heart, Boosters, Coins };

enum class ShopOpenFrom : uint8_t {
    None,
    NotEnoughMoneyToOpenNewSlot,
    ShopButtonClicked,
    ResourceClick_Money,
    ResourceClick_Energy,
    ResourceClick_SkipIt,
    HomePageFooterShop,
    SkipItOffer,
    SkipItConsumedPanel,
    NotEnoughMoneyForRent,
    NotEnoughMoneyForUndo,
    NotEnoughMoneyForFreeMove,
    NotEnoughMoneyForShuffle,
    NotEnoughMoneyForReverse,
    NotEnoughMoneyForTimeFreeze,
    NotEnoughMoneyForHammer,
    NotEnoughMoneyForPlayOn,
    NotEnoughMoneyForHeart,
    ShopOffer,
    NoAds,
};

enum class IAPProductName : uint8_t {
    none,
    money,
    skipit,
    heart,
    heart_with_second,
    rent,
    undo,
    free_move,
    shuffle,
    reverse,
    noads,
    all_challenges,
    break_piggy_bank,
    time_freeze,
    energy,
    hammer,
};

// Has no None, so a zeroed value already says Consumable.
enum class StoreProductType : uint8_t { Consumable, NonConsumable };

// Positions don't follow the version in the name: mega_pack_v5 is 69 and mega_pack_v3 is 71. Names
// shared with IAPProductName differ in number, as break_piggy_bank is 46 here and 12 there. The
// last entry is 80, well inside a byte.
enum class IAPProductType : uint8_t {
    none,
    noads,
    noads_coins,
    noads_extra_coins,
    only_coins1,
    only_coins2,
    only_coins3,
    energy_pack1,
    energy_pack2,
    energy_pack3,
    energy_pack4,
    skipit_pack1,
    skipit_pack2,
    skipit_pack3,
    skipit_pack4,
    challenge_bundle1,
    heartpack1,
    heartpack2,
    heartpack3,
    heartpack4,
    booster_bundle1,
    booster_bundle2,
    challengeonetimeoffer1,
    allchallanges,
    noadsofferwithtime,
    limitedoffer,
    noads_pack,
    noads_bundle,
    mega_pack_30,
    elite_pack_30,
    noads_30,
    noads_180,
    noads_365,
    noadspack_30,
    noadspack_30_v2,
    noadspack_30_v3,
    mini_coin_pack,
    small_coin_pack,
    medium_coin_pack,
    large_coin_pack,
    xlarge_coin_pack,
    mega_pack_30_v2,
    mega_pack_30_v3,
    elite_pack_30_v2,
    elite_pack_30_v3,
    specialoffer,
    break_piggy_bank,
    coinpack1,
    coinpack2,
    coinpack3,
    coinpack4,
    coinpack5,
    coinpack6,
    specialofferv2,
    mega_pack_30_v4,
    mega_pack_30_v5,
    elite_pack_30_v4,
    elite_pack_30_v5,
    starter_bundle1_pack1,
    starter_bundle1_pack2,
    starter_bundle1_pack3,
    starter_bundle1_all,
    noadsv2,
    mega_pack,
    elite_pack,
    mega_pack_v2,
    elite_pack_2,
    mega_pack_v4,
    elite_pack_v4,
    mega_pack_v5,
    elite_pack_v5,
    mega_pack_v3,
    elite_pack_v3,
    noadsv2d1,
    noadsv2d2,
    noadsv2d3,
    starter_bundle1_pack3v2,
    starter_bundle1_allv2,
    hotdeal1_pack1,
    hotdeal1_pack2,
    hotdeal1_pack3,
};

// Challenge mode
enum class LevelHardnessEnum : uint8_t { None, Easy, Normal, Hard, VeryHard, Epic, Boss };

enum class ChallengeLevelTypeEnum : uint8_t { None, Disable, FirstPlay, NewChallenge, Failed, Complete };

// Complete is 1 and Fail is 2 as in CLevelReplayFrom, but ChallengeLevelTypeEnum has Failed as 4
// and Complete as 5, so a cast between that list and this one changes the meaning.
enum class ChallengeLevelCloseType : uint8_t { None, Complete, Fail, Quit };

enum class ChallengeLevelFailReason : uint8_t { None, TimeConsumed, MoveConsumed };

enum class CLevelReplayFrom : uint8_t { None, Complete, Fail };

}  // namespace game
