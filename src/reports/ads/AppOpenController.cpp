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

using Player = PlayerPrefManager;

int DaysAway() { return static_cast<int>(Player::GetLastSessionDate() / 86400); }

}  // namespace

void AppOpenController::OnFirstFrame() {
    OpenAppPeriod = Remote().AppOpenTimePeriod;
    newUserSessionLimit = Remote().AppOpenNewUserPeriod;
    if (Player::GetNewUserOpenApp() == 0 && DaysAway() > kLongAbsenceDays && Player::GetTotalSessionCount() > 0)
        Player::SetTotalSessionCount(1);
    if (!Remote().AppOpenActive || GlobalVariables::IsRestarted) return;
    SplashSceneCanvas->SetActive(true);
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
    if (Remote().AppOpenActive) Player::SetLastSessionDate();
}

void AppOpenController::LoadAppOpenAd() {
    if (Player::NoAdsBought())
        GlobalVariables::InitialAppOpenLoadCompleted = true;
    else
        AppOpenManager::Instance().LoadAppOpenAd();
}

void AppOpenController::ShowAppOpenAdd() {
    const auto* ads = AdsManager::Instance();
    if (!Player::NoAdsBought() && !(ads && ads->IsShowingFullScreenAd())) AppOpenManager::Instance().ShowAdIfReady();
}

void AppOpenController::CheckOpenAppConditions() {
    if (OpenAppUserStatus() && OpenAppTimerStatus() && SplashSceneCanvas && SplashSceneCanvas->ActiveInHierarchy())
        ShowAppOpenAdd();
}

void AppOpenController::CheckOpenAppConditionsForPauseState() {
    if (OpenAppUserStatus() && OpenAppTimerStatus()) ShowAppOpenAdd();
}

bool AppOpenController::OpenAppUserStatus() {
    const int sessions = Player::GetTotalSessionCount();
    if (Player::GetNewUserOpenApp() == 1) {
        if (sessions <= newUserSessionLimit) return false;
        Player::SetNewUserOpenApp(0);
        return true;
    }
    const int days = DaysAway();
    return days < kLongAbsenceDays || (days > kLongAbsenceDays && sessions > lowRetentionUseSessionLimit);
}

bool AppOpenController::OpenAppTimerStatus() {
    if (std::exchange(GlobalVariables::IsFirstTimeOpen, false)) return true;
    if (openAppTimerEnd - openAppTimerStart <= OpenAppPeriod) return false;
    openAppTimerStart = openAppTimerEnd = 0;
    return true;
}

}  // namespace game
