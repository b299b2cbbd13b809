/*
 * Decides when an interstitial is due, shows it, and keeps the actions of rewarded videos. OnFrame
 * feeds the timers through CheckInterstitial; a long idle time, a long time since the last
 * advertising or a closed level-up panel leads to ConditionsAreOkay, which reports the attempt,
 * may queue the break panel and shows the interstitial after a short wait. Challenges and restarts
 * go without that wait. Events from the advertising side then reset the timers or set a pause
 * after a failure. These paths share the same timers, so a change for one of them shifts the
 * others.
 */
#include "reports/ads/AdsController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/PlayerPrefManager.h"
#include "core/SaveLoadController.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/UIShowController.h"
#include "reports/ads/AdReports.h"
#include "reports/ads/AdsManager.h"
#include "reports/ads/BeforeInterstitialShowPanel.h"
#include "reports/ads/InterstitialConditions.h"
#include "reports/ads/QuietScreen.h"
#include "reports/analytics/EconomyRecord.h"

namespace game {

namespace {

using Conditions = InterstitialConditions;
using Player = GetSetPlayerDataValues;

// These limits are in seconds, as the timers they are compared with add up frame times.
constexpr float showAdbreakTimerLimit = 50;
constexpr float retryTimerLimitAfterFailedToShow = 20;
constexpr float ChallengeInterShowTime = 60;
constexpr float kWaitBeforeShow = 1.5f;

bool IsInterstitialReady() {
    const auto* ads = AdsManager::Instance();
    return ads && ads->IsAdsReady(AdsManager::AdsTypes::INTERSTITIAL);
}

void ReportWatch(const char* type) { ReportAdWatch("InterCount", Player::GetInter_Count(), type); }

void DropHeldCoins() { Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0}); }

void CloseBreakPanel() {
    if (auto* panel = BeforeInterstitialShowPanel::Instance()) panel->ChangeActivation(false);
}

}  // namespace

void AdsController::OnCreated() {
    // A press ends the idle time. It must clear the flag too, because CountTimers doesn't count
    // idle time while the flag is set.
    MouseButtonDownAction = [this] {
        gameIdleTimer = 0;
        maxIdleTimerCompleted = false;
    };
    Subscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &AdsController::OnHasMergeableSlot);
    Subscribe(EventTypes::MERGE, this, &AdsController::CheckInterstitial);
    Subscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &AdsController::OnLevelUpPanelClosed);
}

// These subscriptions are made later than those in OnCreated, but OnDestroyed ends both groups.
void AdsController::OnFirstFrame() {
    Subscribe(AdEvents::OnInterstitialDismissed, this, &AdsController::InterstitialAdShowingComplete);
    Subscribe(AdEvents::OnInterstitialDisplayFailed, this, &AdsController::OnAdsFailedToShow);
    Subscribe(AdEvents::OnRewardedReceivedReward, this, &AdsController::OnGiveRewardedAdReward);
    Subscribe(AdEvents::OnRewardedDismissed, this, &AdsController::OnRewardedAdDismissed);
}

// A wait that is still running would otherwise show its interstitial for a disabled controller.
void AdsController::OnDisabled() { showInterstitialWaitTween.Kill(); }

// Each subscription of OnCreated and OnFirstFrame has its counterpart here; one left out could
// call a destroyed object.
void AdsController::OnDestroyed() {
    Unsubscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &AdsController::OnHasMergeableSlot);
    Unsubscribe(EventTypes::MERGE, this, &AdsController::CheckInterstitial);
    Unsubscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &AdsController::OnLevelUpPanelClosed);
    Unsubscribe(AdEvents::OnInterstitialDismissed, this, &AdsController::InterstitialAdShowingComplete);
    Unsubscribe(AdEvents::OnInterstitialDisplayFailed, this, &AdsController::OnAdsFailedToShow);
    Unsubscribe(AdEvents::OnRewardedReceivedReward, this, &AdsController::OnGiveRewardedAdReward);
    Unsubscribe(AdEvents::OnRewardedDismissed, this, &AdsController::OnRewardedAdDismissed);
}

// When an interstitial is due

void AdsController::OnFrame() {
    CheckInterstitial();
    // The coin offer has a timer of its own, which runs from the end of the tutorial on, even
    // while interstitials are blocked. Once full it stays so until ResetMaxCoinOfferTimer.
    if (maxCoinOfferTimerCompleted || !PlayerPrefManager::IsTutorialDone()) return;
    coinOfferTimer += Time::Delta();
    maxCoinOfferTimerCompleted = Conditions::HasPassed(coinOfferTimer, Remote().InterstitialAdsSetup.CoinOfferMaxTimer);
}

bool AdsController::IsBlocked() const {
    return InterstitialBlockForDebug || QuietScreen::IsShown(QuietScreen::Kind::Pauses) ||
           !PlayerPrefManager::IsTutorialDone() || Conditions::InterstitialBlockCondition();
}

// Two timers run down and stop just below zero, which means "free again"; the other two run up.
// Idle time stops at its limit and leaves a flag, while the time since the last advertising goes
// on without end.
void AdsController::CountTimers() {
    const float passed = Time::Delta();
    if (showAdbreakTimer >= 0) showAdbreakTimer -= passed;
    if (retryTimerAfterFailedToShow >= 0) retryTimerAfterFailedToShow -= passed;
    if (!maxIdleTimerCompleted) {
        gameIdleTimer += passed;
        maxIdleTimerCompleted = Conditions::HasPassed(gameIdleTimer, Remote().InterstitialAdsSetup.MaxIdleTimer);
    }
    passedTimeAfterLastAdShow += passed;
}

void AdsController::CheckInterstitial() {
    // Blocked time doesn't count: the timers stand still, so a long tutorial or a pause screen
    // isn't followed at once by an interstitial it has built up.
    if (IsBlocked()) return;
    CountTimers();
    // In challenge mode the timers have moved on by now, but the show is left to
    // ShowInterstitalForChallenge.
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) return;
    // Idleness goes before an overdue show when the type is chosen. A mergeable slot decides
    // between MAXTIMERLIMIT and DEFAULT alone; an overdue interstitial is tried with or without
    // one.
    const bool isOverdue = Conditions::GetInterstitialShowThirdCondition(passedTimeAfterLastAdShow);
    if (maxIdleTimerCompleted)
        InterType = InterTypes::NOTOUCH;
    else
        InterType = isOverdue && readyToMergeSlotCount > 0 ? InterTypes::MAXTIMERLIMIT : InterTypes::DEFAULT;
    if (maxIdleTimerCompleted || isOverdue) ConditionsAreOkay();
}

void AdsController::OnHasMergeableSlot(const HasMergeableSlotParemeters& parameters) {
    // Despite its name the count is a flag, 1 or 0.
    readyToMergeSlotCount = parameters.IsMergeable ? 1 : 0;
}

void AdsController::OnLevelUpPanelClosed() {
    const auto level = GlobalVariables::CurrentLevelData;
    // The level is tested for null before IsBeginner reads its coin number, so that order must
    // stay. Without a level, a completed idle time is the one way on.
    const bool isDue =
        Conditions::GetInterstitialShowSecondCondition(showedInterstitialCount, passedTimeAfterLastAdShow) && level &&
        !Conditions::IsBeginner(level->LastOpenedCoinNumber);
    if (!maxIdleTimerCompleted && !isDue) return;
    // Without the home page the attempt comes 0.85 seconds later, and readiness is checked then,
    // not now.
    if (Remote().HomePageActive)
        ConditionsAreOkay();
    else
        CallLater(0.85f, [this] { ConditionsAreOkay(); });
}

// Showing it

bool AdsController::ReportAttempt(bool isReady) {
    // CheckInterstitial can get here in frame after frame, so an attempt is reported once for each
    // value of the stored count. With the count at 3, many tries give one InterPre, and
    // InterNotReady at most once, until the count changes.
    if (lastInterCountForEvent == Player::GetInter_Count()) return isReady;
    lastInterCountForEvent = Player::GetInter_Count();
    ReportWatch("InterPre");
    if (!isReady) ReportWatch("InterNotReady");
    return isReady;
}

void AdsController::ConditionsAreOkay() {
    if (!ReportAttempt(IsInterstitialReady())) return;
    // The running wait is what keeps the calls of later frames from starting another one. After a
    // failure the retry timer holds further tries back until it has run out.
    if (showInterstitialWaitTween.IsActive() || GlobalVariables::IsGDPRPopupOpen || retryTimerAfterFailedToShow > 0)
        return;
    // The panel comes at most once within the limit, unless a finished interstitial has reset the
    // timer. The interstitial follows either way.
    if (showAdbreakTimer <= 0) ShowBreakPanel();
    showInterstitialWaitTween =
        Tween::DelayedCall(kWaitBeforeShow, [this] { ShowAnnouncedInterstitial(); }).BelongsTo(*this);
}

void AdsController::ShowBreakPanel() {
    showAdbreakTimer = showAdbreakTimerLimit;
    auto* queue = UIShowController::Instance();
    auto* panel = BeforeInterstitialShowPanel::Instance();
    // Without a queue or a panel the interstitial goes ahead unannounced, yet the timer above has
    // started.
    if (queue && panel) queue->AddOffer(panel, 0, true);
}

// InterType is read when the wait is over, so a type that changed during the wait is the one shown
// and announced.
void AdsController::ShowAnnouncedInterstitial() {
    ShowInterstitialAd(std::string(EnumName(InterType)));
    AnnounceInterstitial();
}

void AdsController::AnnounceInterstitial() {
    // The number includes this show: with 4 stored, the event carries 5.
    Raise(EventTypes::INTERSTITIAL_SHOWED,
          InterstitialShowedEventParameters{std::string(EnumName(InterType)), Player::GetInter_Count() + 1});
}

void AdsController::ShowInterstitialAd(const std::string& placement) {
    // A direct show, as before a restart, replaces one that is still waiting, so two don't follow
    // each other.
    showInterstitialWaitTween.Kill();
    if (auto* ads = AdsManager::Instance()) ads->ShowAds(AdsManager::AdsTypes::INTERSTITIAL, placement);
    // Counts requests, not finished shows; OnLevelUpPanelClosed uses it to decide whether the next
    // one is due.
    ++showedInterstitialCount;
    gameIdleTimer = 0;
    DropHeldCoins();
}

void AdsController::InterstitialAdShowingComplete() {
    ResetTimers();
    CloseBreakPanel();
}

// The idle flag and the time since the last advertising stay as they are, so the interstitial is
// still due and is tried again after 20 seconds of unblocked time.
void AdsController::OnAdsFailedToShow() {
    retryTimerAfterFailedToShow = retryTimerLimitAfterFailedToShow;
    CloseBreakPanel();
}

// Clearing the break timer lets the next interstitial have its panel at once, and the idle flag
// must go with its timer, or the next check would find the player idle still.
void AdsController::ResetTimers() {
    gameIdleTimer = passedTimeAfterLastAdShow = 0;
    showAdbreakTimer = retryTimerAfterFailedToShow = 0;
    maxIdleTimerCompleted = false;
}

void AdsController::ResetMaxCoinOfferTimer() {
    maxCoinOfferTimerCompleted = false;
    coinOfferTimer = 0;
}

void AdsController::ShowInterstitalForChallenge(InterTypes type) {
    const bool isReady = IsInterstitialReady();
    // The time has to reach 60 seconds: at 59 nothing happens and nothing is reported, at 60 the
    // interstitial is shown. There is no break panel and no wait on this path.
    if (!isReady || GlobalVariables::IsGDPRPopupOpen || passedTimeAfterLastAdShow < ChallengeInterShowTime) return;
    InterType = type;
    ReportAttempt(isReady);
    ShowAnnouncedInterstitial();
}

// Before a restart

bool AdsController::GetInterstitialShowConditionWhileRestart() const {
    return Conditions::GetInterstitialShowConditionWithHeartSystem(passedTimeAfterLastAdShow);
}

bool AdsController::ShowInterstitialBeforeRestart(SmallFunction<void(bool)> restart) {
    // On false the restart action is neither kept nor called, so the caller has to restart by
    // itself.
    if (!GetInterstitialShowConditionWhileRestart() || !IsInterstitialReady()) return false;
    InterType = InterTypes::RESTART;
    // Before the show, which may answer at once.
    IsRestartEndOfTheInterstitial = true;
    // Stored before the show for the same reason as the flag: CheckAndRestartGame calls it when
    // the flag is set.
    _restart = std::move(restart);
    ShowInterstitialAd("RESTART");
    // The game stands still while advertising shows, so this is the time without any.
    constexpr float kLongestWait = 3;
    CallLater(kLongestWait, [this] {
        // Whoever takes the flag first runs the restart, and the other finds it cleared. The
        // action gets false from this timeout and true from CheckAndRestartGame.
        if (std::exchange(IsRestartEndOfTheInterstitial, false)) _restart(false);
    });
    return true;
}

void AdsController::CheckAndRestartGame() {
    if (std::exchange(IsRestartEndOfTheInterstitial, false)) _restart(true);
}

// Rewarded videos

void AdsController::ShowRewardedVideo(const std::string& placementName, std::function<void()> rewardCompleted,
                                      std::function<void()> rewardClosed, std::shared_ptr<MProductData> record) {
    // Both actions are stored before the video is requested, so an answer that comes at once finds
    // them. They replace those of an earlier video.
    _rewardedCompletedAction = std::move(rewardCompleted);
    _rewardedClosedAction = std::move(rewardClosed);
    DropHeldCoins();
    if (auto* ads = AdsManager::Instance())
        ads->ShowAds(AdsManager::AdsTypes::REWARD, placementName, std::move(record));
}

// Each action runs once, however often the outside service calls.
void AdsController::OnGiveRewardedAdReward() {
    // A watched video counts as advertising, so the time until the next interstitial starts over.
    passedTimeAfterLastAdShow = retryTimerAfterFailedToShow = 0;
    // Taken out before it is called, so an action that starts another video can store a new one
    // without losing it. The save comes after the action and thus contains the reward.
    auto completed = std::exchange(_rewardedCompletedAction, nullptr);
    if (!completed) return;
    completed();
    // Whatever the reward is, nobody watches for it twice.
    SaveLoadController::SaveForGood();
}

// Runs whether or not a reward came before, so the closed action can't take one for granted.
void AdsController::OnRewardedAdDismissed() {
    passedTimeAfterLastAdShow = retryTimerAfterFailedToShow = 0;
    if (auto closed = std::exchange(_rewardedClosedAction, nullptr)) closed();
}

void AdsController::AnnounceReward(RewardTypes type) {
    // Set before the event, so listeners and the revenue report read the current type. The count
    // goes out as stored, with no one added, unlike the one for interstitials.
    RewardType = type;
    Raise(EventTypes::REWARDED_AD_RECEIVED,
          RewardedAdReceivedEventParameters{std::string(EnumName(type)), Player::GetRV_Count()});
}

}  // namespace game
