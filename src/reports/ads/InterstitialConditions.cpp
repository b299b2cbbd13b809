/*
 * Decides by elapsed play time whether an interstitial may come, and by the highest coin reached
 * whether the player is still too new for one. The limits are read from the remote values on each
 * call, so a change there takes effect at once.
 */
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
    // On an empty table size() - 1 below would wrap around to a huge index.
    if (times.empty()) return GetInterstitialShowThirdCondition(passedTimeAfterLastAdShow);
    // Clamped before the cast, since a negative count would become a huge step. With three times
    // in the table, a count of 5 stays step 5 and reads times[2].
    const auto step = static_cast<std::size_t>(std::clamp(showedInterstitialCount, 0, kLastStep));
    return passedTimeAfterLastAdShow >= times[std::min(step, times.size() - 1)];
}

bool InterstitialConditions::GetInterstitialShowThirdCondition(float passedTimeAfterLastAdShow) {
    return HasPassed(passedTimeAfterLastAdShow, Remote().InterstitialAdsSetup.PassedTimeAfterLastAdShowLimit);
}

bool InterstitialConditions::GetInterstitialShowConditionWithHeartSystem(float passedTimeAfterLastAdShow) {
    return passedTimeAfterLastAdShow >= Remote().RestartInterFrequency;
}

bool InterstitialConditions::InterstitialBlockCondition() {
    return IsBeginner(engine::Preferences::GetInt("MaxReachedCoinNumber"));
}

bool InterstitialConditions::IsBeginner(int reachedCoin) {
    // Remote values that leave the target out don't take the protection away.
    static const int kUsualTarget = RemoteConfigData().InterstitialAdsSetup.RequiredTargetForShowInterstitial;
    const int target = Remote().InterstitialAdsSetup.RequiredTargetForShowInterstitial;
    return reachedCoin < (target > 0 ? target : kUsualTarget);
}

}  // namespace game
