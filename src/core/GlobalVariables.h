#pragma once

#include <memory>
#include <string>

#include "core/Enumerations.h"
#include "core/Saved.h"
#include "engine/Ref.h"

namespace game {

struct ChallengeGameData;
struct GameData;
struct LevelValuesVirtual;
struct RemoteConfig;
struct RemoteConfigData;
class SlotBase;

/// What the whole game knows about this run. It outlives scene loads: a restart leaves its wishes here.
struct GlobalVariables {
    // Records
    inline static std::shared_ptr<game::GameData> GameData;  ///< the save tree; a loaded game scene brings it
    inline static std::shared_ptr<game::ChallengeGameData> ChallengeGameData;
    inline static std::shared_ptr<game::RemoteConfig> RemoteConfig;            ///< quality settings
    inline static std::shared_ptr<RemoteConfigData> FirebaseRemoteConfigData;  ///< every remotely tuned value
    inline static std::shared_ptr<LevelValuesVirtual> CurrentLevelData;        ///< the table being played, or none

    // Held coins and booster modes
    inline static engine::Ref<SlotBase> HoldedSlotBase;  ///< the slot whose top group is lifted
    inline static int HoldedCoinIndex = 0;
    inline static int HoldedCoinOrder = 0;  ///< place index of the coins that the free move holds
    inline static CoinUsageType HoldedCoinUsageType = CoinUsageType::InGameCoin;
    inline static std::string HoldedCoinGuiId;
    inline static bool IsHammerActive = false;
    inline static bool IsFreeMoveActive = false;
    inline static bool IsReverseActive = false;

    // Restart in progress; the next start of the application goes on with it
    inline static Saved<game::RestartType> RestartType{"RestartType"};  ///< from the player's confirmation on
    inline static Saved<bool> IsRestarted{"IsRestarted"};               ///< it is paid for, and the board is owed

    // Timing and balance; times in seconds
    static constexpr float RentSlotCloseTimerInitialValue = 60;
    static constexpr float TargetUIImageMovementDuration = 0.25f;
    static constexpr float CoinMovementTimeWithoutTransition = 0.35f;
    inline static float CoinTransitionHeight = 1;
    inline static int CoinTransitionDelay = 1;  ///< frames between the departures of a group's coins
    static constexpr float EarningMoneyMultiplierValue = 1;
    static constexpr int InitialMeshMergeCounterValue = 3;
    static constexpr bool AlwaysActiveBombCoins = true;
    static constexpr float CheckPointOpenDelay = 1;
    static constexpr float IGEFillBarDuration = 1;
    static constexpr float SplashCanvasClolseTime = 3.5f;
    static constexpr int ShuffleBoosterMergeableSlotPercent = 100;
    static constexpr int PlayOnMergeableSlotPercent = 50;
    static constexpr int ReviveMergeableSlotPercent = 25;
    static constexpr bool ShowDailyRewardButtonInLevel = true;
    inline static int CustomLoadLevel = -1;  ///< a developer's choice; -1 for none

    // Counters and flags of this run
    inline static int SpawnedIngameElementCount = 0;  ///< groups of special coins on the table
    inline static int ReachedCheckPointCountInLevel = 0;
    inline static bool HeartPushNotificationAskedInSession = false;
    inline static int SessionRVCount = 0;
    inline static int SessionInterCount = 0;
    inline static bool RVSegmentedUser = false;
    inline static bool IsGDPRPopupOpen = false;
    inline static bool InitialAppOpenLoadCompleted = false;
    inline static bool FirebaseIsInitialized = false;
    inline static std::string FirebaseInstallationToken;
    inline static std::string AdjustID;
    inline static SecenePassingWaitingReason WaitingReason = SecenePassingWaitingReason::NONE;
    inline static float LastLoadingBarFillAmount = 0;
    inline static bool IsABReset = false;  ///< a full reset is under way: nothing may be saved
    inline static bool IsFirstTimeOpen = false;
    inline static int StartingLevelFromSettingsPanel = 0;
    inline static bool PushNotificationPermissionAsked = false;
    inline static bool IsAllAdsInitialized = false;
    inline static bool HeartNotificationAndroidChannelExists = false;
    inline static bool DailyBonusNotificationAndroidChannelExists = false;
    inline static bool ZazEzuzNotificationAndroidChannelExists = false;
};

}  // namespace game
