/*
 * Loads and shows the app-open ad, and takes its first answer, good or bad, as the signal to start
 * the other kinds of advertising.
 */
#include "reports/ads/AppOpenManager.h"

#include "core/GlobalVariables.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "services/Services.h"

namespace game {

namespace {

using services::AdFormat;

}  // namespace

AppOpenManager& AppOpenManager::Instance() {
    static AppOpenManager instance;
    services::Advertising::Current().SetListener(AdFormat::AppOpen, &instance);
    return instance;
}

void AppOpenManager::LoadAppOpenAd() {
    if (!services::Advertising::Current().IsReady(AdFormat::AppOpen))
        services::Advertising::Current().Load(AdFormat::AppOpen);
}

void AppOpenManager::ShowAdIfReady() {
    // When none is loaded, this request shows nothing and only fetches one for a later request.
    if (services::Advertising::Current().IsReady(AdFormat::AppOpen))
        services::Advertising::Current().Show(AdFormat::AppOpen, "");
    else
        services::Advertising::Current().Load(AdFormat::AppOpen);
}

void AppOpenManager::OnFirstAnswer() {
    GlobalVariables::InitialAppOpenLoadCompleted = true;
    // Runs again on later answers too; AdsManager ignores repeated starts.
    if (auto* ads = AdsManager::Instance()) ads->InitializeAllAds();
}

void AppOpenManager::OnShown() {
    OnFirstAnswer();
    // Reached on display and again on closing, so the pause before the next interstitial counts
    // from the moment the ad is gone.
    if (auto* pacing = AdsController::Instance()) pacing->ResetTimers();
}

}  // namespace game
