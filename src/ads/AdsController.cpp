/*
 * Paces the interstitials and keeps the callbacks of the rewarded video that was asked for last.
 * Requests go out through AdsManager, which later calls back into the three On... methods for a
 * reward, a closed video or an interstitial that is over. Each of those sets the clock back to
 * zero, and OnFrame lets it run again. A restart that waits for an interstitial is marked by one
 * flag, which whoever resumes the restart must take.
 */
#include "ads/AdsController.h"

#include "ads/AdsManager.h"
#include "analytics/EconomyRecord.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "engine/Preferences.h"
#include "flow/RestartController.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

void AdsController::OnCreated() {
    MouseButtonDownAction = [this] { _idleTimer = 0; };
    IncreaseMergeCounter = [this] { ++_mergeCount; };
}

void AdsController::OnFrame() {
    // The clock stands still for beginners: until the tutorial is completed and the highest coin
    // reaches the remote target, no time towards an interstitial is gathered.
    bool isBeginner = !TutorialController::Instance()->IsTutorialCompleted() ||
                      Preferences::GetInt("MaxReachedCoinNumber") <
                          GlobalVariables::FirebaseRemoteConfigData->InterstitialAdsSetup.RequiredTargetForShowInterstitial;
    if (!isBeginner) passedTimeAfterLastAdShow += Time::Delta();
}

bool AdsController::GetInterstitialShowConditionWhileRestart() const {
    return passedTimeAfterLastAdShow >= GlobalVariables::FirebaseRemoteConfigData->RestartInterFrequency;
}

bool AdsController::ShowInterstitialBeforeRestart() {
    auto* ads = AdsManager::Instance();
    if (!ads || !GetInterstitialShowConditionWhileRestart() || !ads->IsAdsReady(AdsManager::AdsTypes::INTERSTITIAL)) return false;
    // Before the show, which may answer at once.
    IsRestartEndOfTheInterstitial = true;
    ads->ShowAds(AdsManager::AdsTypes::INTERSTITIAL, "RESTART");
    // The game stands still while advertising shows, so this is the time without any.
    constexpr float kLongestWait = 3;
    // The timer and OnInterstitialOver both take the flag with an exchange, so whichever comes
    // first restarts and the other does nothing. If the answer comes after 1 second, the timer
    // finds the flag cleared at 3.
    CallLater(kLongestWait, [this] {
        if (std::exchange(IsRestartEndOfTheInterstitial, false)) RestartController::Instance()->Restart();
    });
    return true;
}

void AdsController::OnInterstitialOver() {
    // Runs for an interstitial that failed to show as well, so a failure also starts the waiting
    // time anew.
    passedTimeAfterLastAdShow = 0;
    if (std::exchange(IsRestartEndOfTheInterstitial, false)) RestartController::Instance()->RestartWithInterstitial();
}

void AdsController::ShowRewardedVideo(const std::string& placementName, std::function<void()> rewardCompleted,
                                      std::function<void()> rewardClosed, std::shared_ptr<MProductData> record) {
    // Stored before the video is requested, so they are in place even if the answer comes during
    // the call.
    _rewardedCompletedAction = std::move(rewardCompleted);
    _rewardedClosedAction = std::move(rewardClosed);
    CancelHoldEventParameters drop;
    Raise(EventTypes::CANCEL_HOLD, drop);
    if (auto* ads = AdsManager::Instance())
        ads->ShowAds(AdsManager::AdsTypes::REWARD, placementName, std::move(record));
}

// Each action runs once, however often the outside service calls.
void AdsController::OnGiveRewardedAdReward() {
    passedTimeAfterLastAdShow = 0;
    // The member is emptied before the call, so an action that asks for another video doesn't have
    // its new callbacks wiped out afterwards.
    if (auto completed = std::exchange(_rewardedCompletedAction, nullptr)) completed();
}

void AdsController::OnRewardedAdDismissed() {
    passedTimeAfterLastAdShow = 0;
    if (auto closed = std::exchange(_rewardedClosedAction, nullptr)) closed();
}

void AdsController::AnnounceReward(RewardTypes type) {
    RewardType = type;
    // AdsManager raises the count before it passes the reward on, so the number sent here already
    // includes this video.
    Raise(EventTypes::REWARDED_AD_RECEIVED,
          RewardedAdReceivedEventParameters{std::string(EnumName(type)), GetSetPlayerDataValues::GetRV_Count()});
}

}  // namespace game
