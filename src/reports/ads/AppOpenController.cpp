/*
 * Shows an app-open ad at two moments: shortly before the splash cover goes away, and when the app
 * regains focus. Both ask OpenAppUserStatus first and OpenAppTimerStatus second, and both of these
 * change stored state when they say yes, so they are not plain queries. OnFocus measures the
 * absence that the timer check later compares with the remote period.
 */
#include "reports/ads/AppOpenController.h"

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/PlayerPrefManager.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "reports/ads/AppOpenManager.h"

namespace game {

namespace {

constexpr int lowRetentionUseSessionLimit = 2;
constexpr float passedTimeLastInterShowedLimit = 30;
constexpr int kLongAbsenceDays = 2;

// The cast drops the fraction: 100000 seconds give 1 day.
int DaysAway() { return static_cast<int>(PlayerPrefManager::GetLastSessionDate() / 86400); }

}  // namespace

void AppOpenController::OnFirstFrame() {
    OpenAppPeriod = Remote().AppOpenTimePeriod;
    newUserSessionLimit = Remote().AppOpenNewUserPeriod;
    // A returning player who was away for more than two days starts again at one session, which is
    // not above lowRetentionUseSessionLimit.
    if (PlayerPrefManager::GetNewUserOpenApp() == 0 && DaysAway() > kLongAbsenceDays &&
        PlayerPrefManager::GetTotalSessionCount() > 0)
        PlayerPrefManager::SetTotalSessionCount(1);
    if (!Remote().AppOpenActive || GlobalVariables::IsRestarted) return;
    SplashSceneCanvas->SetActive(true);
    // Half a second before the cover is switched off, because CheckOpenAppConditions refuses once
    // it is no longer active.
    CallLater(GlobalVariables::SplashCanvasClolseTime - 0.5f, [this] { CheckOpenAppConditions(); });
    CallLater(GlobalVariables::SplashCanvasClolseTime, [this] { SplashSceneCanvas->SetActive(false); });
}

void AppOpenController::OnFocus(bool hasFocus) {
    if (!Remote().AppOpenActive) return;
    if (!hasFocus) {
        openAppTimerStart = Time::RealSinceStart();
        openAppTimerEnd = 0;
        return;
    }
    openAppTimerEnd = Time::RealSinceStart();
    const auto* pacing = AdsController::Instance();
    if (pacing && pacing->GetPassedTimeAfterLastAdShow() > passedTimeLastInterShowedLimit)
        CheckOpenAppConditionsForPauseState();
}

void AppOpenController::OnQuit() {
    if (Remote().AppOpenActive) PlayerPrefManager::SetLastSessionDate();
}

void AppOpenController::LoadAppOpenAd() {
    if (PlayerPrefManager::NoAdsBought())
        GlobalVariables::InitialAppOpenLoadCompleted = true;
    else
        AppOpenManager::Instance().LoadAppOpenAd();
}

void AppOpenController::ShowAppOpenAdd() {
    const auto* ads = AdsManager::Instance();
    if (!PlayerPrefManager::NoAdsBought() && !(ads && ads->IsShowingFullScreenAd()))
        AppOpenManager::Instance().ShowAdIfReady();
}

void AppOpenController::CheckOpenAppConditions() {
    // The order counts: a player refused by the first check doesn't use up IsFirstTimeOpen in the
    // second.
    if (OpenAppUserStatus() && OpenAppTimerStatus() && SplashSceneCanvas && SplashSceneCanvas->ActiveInHierarchy())
        ShowAppOpenAdd();
}

void AppOpenController::CheckOpenAppConditionsForPauseState() {
    if (OpenAppUserStatus() && OpenAppTimerStatus()) ShowAppOpenAdd();
}

bool AppOpenController::OpenAppUserStatus() {
    const int sessions = PlayerPrefManager::GetTotalSessionCount();
    // With a limit of 3, the third session is still refused. The fourth clears the mark for good,
    // and later calls go by the days away.
    if (PlayerPrefManager::GetNewUserOpenApp() == 1) {
        if (sessions <= newUserSessionLimit) return false;
        PlayerPrefManager::SetNewUserOpenApp(0);
        return true;
    }
    const int days = DaysAway();
    return days < kLongAbsenceDays || (days > kLongAbsenceDays && sessions > lowRetentionUseSessionLimit);
}

bool AppOpenController::OpenAppTimerStatus() {
    if (std::exchange(GlobalVariables::IsFirstTimeOpen, false)) return true;
    // Leaving at 100 and returning at 145 gives 45, which passes a period of 30; an absence equal
    // to the period doesn't. Zeroing both times keeps one absence from counting twice.
    if (openAppTimerEnd - openAppTimerStart <= OpenAppPeriod) return false;
    openAppTimerStart = openAppTimerEnd = 0;
    return true;
}

}  // namespace game
