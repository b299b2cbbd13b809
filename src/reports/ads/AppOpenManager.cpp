#include "reports/ads/AppOpenManager.h"

#include "core/GlobalVariables.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "services/Services.h"

namespace game {

namespace {

using services::AdFormat;

services::Advertising& Service() { return *services::Services::Current().ads; }

}  // namespace

AppOpenManager& AppOpenManager::Instance() {
    static AppOpenManager instance;
    Service().SetListener(AdFormat::AppOpen, &instance);
    return instance;
}

void AppOpenManager::LoadAppOpenAd() {
    if (!Service().IsReady(AdFormat::AppOpen)) Service().Load(AdFormat::AppOpen);
}

void AppOpenManager::ShowAdIfReady() {
    if (Service().IsReady(AdFormat::AppOpen))
        Service().Show(AdFormat::AppOpen, "");
    else
        Service().Load(AdFormat::AppOpen);
}

void AppOpenManager::OnFirstAnswer() {
    GlobalVariables::InitialAppOpenLoadCompleted = true;
    if (auto* ads = AdsManager::Instance()) ads->InitializeAllAds();
}

void AppOpenManager::OnShown() {
    OnFirstAnswer();
    if (auto* pacing = AdsController::Instance()) pacing->ResetTimers();
}

}  // namespace game
