#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "core/Engine.h"

namespace game {

struct HasMergeableSlotParemeters;
struct MProductData;

/// Decides when play is interrupted by an interstitial, and hands rewards of watched videos to whoever asked for the video.
class AdsController : public Singleton<AdsController> {
public:
    /// What led to an interstitial; the names are placements.
    enum class InterTypes : uint8_t {
        NOTOUCH,
        MAXTIMERLIMIT,
        DEFAULT,
        RESTART,
        CLEVEL_COMPLETE,
        CLEVEL_FAIL,
        CLEVEL_CLOSE,
        LEVEL_CLOSE,
        INTERSTITIAL_PANEL_CLOSE,
        INLEVEL,
        LEVEL_COMPLETE
    };
    enum class RewardTypes : uint8_t {
        RENTSLOT,
        X2INCOME,
        EXTRACOIN,
        SHUFFLE,
        FREE100COINS,
        LEVELEND2X,
        ENERGYREFILLL,
        COINOPEN3XREWARD,
        RACESTART,
        RVGETSKIPIT,
        CHALLENGERETRY,
        CHALLENGEADDMOVE,
        CHALLENGEADDTIME,
        CHALLENGEREPLAY,
        CHALLENGEADDHEART,
        CHALLENGEUNDO,
        CHALLENGEFREEMOVE,
        CHALLENGEREVERSE,
        LEVELENDMULTIPLEREWARD,
        CALENDERPLAY,
        VIDEOMETER,
        NOMOREMOVES_REVIVE,
        BUYHEART,
        TIMECONSUMED_REVIVE,
        MOVECONSUMED_REVIVE,
        FREEMOVE_INGAME,
        HAMMER_INGAME,
        UNDO_INGAME,
        SHUFFLE_INGAME,
        REVERSE_INGAME,
        RENT_INGAME,
        DAILYBONUS,
        SPIN,
        SPIN2X
    };

    void OnCreated() override;
    void OnFirstFrame() override;
    void OnFrame() override;
    void OnDisabled() override;
    void OnDestroyed() override;

    // Rewarded videos

    /// `rewardCompleted` runs when the reward is earned, `rewardClosed` when the video closes; each once, and neither when it
    /// can't be shown. A later request replaces both. Guard them with a `Ref` of their owner.
    void ShowRewardedVideo(const std::string& placementName, std::function<void()> rewardCompleted,
                           std::function<void()> rewardClosed, std::shared_ptr<MProductData> record = nullptr);
    /// Says that a watched video's reward was given. Call it from the button's `SendRewardedEvent`.
    void AnnounceReward(RewardTypes type);
    /// The kind of the reward that was given last.
    RewardTypes RewardType = RewardTypes::EXTRACOIN;

    // Interstitials

    /// After a challenge level, unless there was advertising in the last minute.
    void ShowInterstitalForChallenge(InterTypes type);
    /// False when none is due or ready. Otherwise the restart goes on by itself when the interstitial is over, and also when
    /// it never comes; `restart` is told whether it came.
    bool ShowInterstitialBeforeRestart(SmallFunction<void(bool)> restart);
    bool GetInterstitialShowConditionWhileRestart() const;
    /// Restarts now, if a restart waits for the interstitial that is over.
    void CheckAndRestartGame();

    InterTypes InterType = InterTypes::DEFAULT;
    bool IsRestartEndOfTheInterstitial = false;
    /// Set by the developer's tools: play isn't interrupted any more in this run.
    inline static bool InterstitialBlockForDebug = false;
    /// Invoked by the table's input at every tap.
    Action MouseButtonDownAction;

    /// As after an interstitial.
    void ResetTimers();
    float GetPassedTimeAfterLastAdShow() const { return passedTimeAfterLastAdShow; }

    // Whether enough time has passed for the next offer of coins on a slot.
    bool IsMaxCoinOfferTimerCompleted() const { return maxCoinOfferTimerCompleted; }
    void ResetMaxCoinOfferTimer();

    // The last ones that had something to show.
    inline static std::string LastInterNetwork = "unknown";
    inline static std::string LastRewardedNetwork = "unknown";
    inline static std::string LastBannerNetwork = "unknown";

private:
    void OnGiveRewardedAdReward();
    void OnRewardedAdDismissed();
    void InterstitialAdShowingComplete();
    void OnAdsFailedToShow();
    void OnLevelUpPanelClosed();
    void OnHasMergeableSlot(const HasMergeableSlotParemeters& parameters);

    void CheckInterstitial();
    bool IsBlocked() const;
    void CountTimers();
    void ConditionsAreOkay();
    bool ReportAttempt(bool isReady);
    void ShowBreakPanel();
    void ShowAnnouncedInterstitial();
    void ShowInterstitialAd(const std::string& placement);
    void AnnounceInterstitial();

    // Seconds of play; they go on when the scene loads again.
    inline static float passedTimeAfterLastAdShow = 0;
    inline static float gameIdleTimer = 0;
    inline static float coinOfferTimer = 0;

    float showAdbreakTimer = 0;
    float retryTimerAfterFailedToShow = 0;
    bool maxIdleTimerCompleted = false;
    bool maxCoinOfferTimerCompleted = false;
    int showedInterstitialCount = 0;
    int readyToMergeSlotCount = 0;
    int lastInterCountForEvent = -1;
    Tween showInterstitialWaitTween;

    SmallFunction<void(bool)> _restart;
    // A video that comes very late may outlast the scene.
    inline static std::function<void()> _rewardedCompletedAction;
    inline static std::function<void()> _rewardedClosedAction;
};

}  // namespace game
