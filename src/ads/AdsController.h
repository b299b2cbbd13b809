#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "core/Engine.h"

namespace game {

struct MProductData;

/// Hands rewards of watched videos to whoever asked for the video, and times the advertising.
class AdsController : public Singleton<AdsController> {
public:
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
    void OnFrame() override;

    /// `rewardCompleted` runs when the reward is earned, `rewardClosed` when the video closes. A later request replaces both.
    /// Guard them with a `Ref` of their owner.
    void ShowRewardedVideo(const std::string& placementName, std::function<void()> rewardCompleted,
                           std::function<void()> rewardClosed, std::shared_ptr<MProductData> record = nullptr);
    void OnGiveRewardedAdReward();
    void OnRewardedAdDismissed();

    /// False when none is due or ready. Otherwise the restart goes on by itself when the interstitial is over, and also when
    /// it never comes.
    bool ShowInterstitialBeforeRestart();
    void OnInterstitialOver();

    /// Says that a watched video's reward was given. Call it from the button's `SendRewardedEvent`.
    void AnnounceReward(RewardTypes type);

    /// The kind of the reward that was given last.
    RewardTypes RewardType = RewardTypes::EXTRACOIN;
    /// Invoked by the table's input at every tap.
    Action MouseButtonDownAction;
    /// Invoked for each slot that a merge press merges.
    Action IncreaseMergeCounter;

private:
    std::function<void()> _rewardedCompletedAction;
    std::function<void()> _rewardedClosedAction;
    bool GetInterstitialShowConditionWhileRestart() const;

    /// Seconds of play since the last advertising; it goes on when the scene loads again.
    inline static float passedTimeAfterLastAdShow = 0;
    bool IsRestartEndOfTheInterstitial = false;
    int _mergeCount = 0;
    float _idleTimer = 0;
};

}  // namespace game
