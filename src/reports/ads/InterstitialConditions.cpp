#include "reports/ads/InterstitialConditions.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"

namespace game {

namespace {

constexpr int kLastStep = 7;

}  // namespace

bool InterstitialConditions::GetInterstitialShowSecondCondition(int showedInterstitialCount,
                                                                float passedTimeAfterLastAdShow) {
    // Remote tables may be shorter than the steps that there are.
    const auto& times = Remote().InterstitialAdsSetup.RequiredTimePassAfterLastAdShow;
    if (times.empty()) return GetInterstitialShowThirdCondition(showedInterstitialCount, passedTimeAfterLastAdShow);
    const auto step = static_cast<std::size_t>(std::clamp(showedInterstitialCount, 0, kLastStep));
    return passedTimeAfterLastAdShow >= times[std::min(step, times.size() - 1)];
}

bool InterstitialConditions::GetInterstitialShowThirdCondition(int, float passedTimeAfterLastAdShow) {
    return passedTimeAfterLastAdShow >= Remote().InterstitialAdsSetup.PassedTimeAfterLastAdShowLimit;
}

bool InterstitialConditions::GetInterstitialShowConditionWithHeartSystem(float passedTimeAfterLastAdShow) {
    return passedTimeAfterLastAdShow >= Remote().RestartInterFrequency;
}

bool InterstitialConditions::InterstitialBlockCondition() {
    return engine::Preferences::GetInt("MaxReachedCoinNumber") <
           Remote().InterstitialAdsSetup.RequiredTargetForShowInterstitial;
}

}  // namespace game
