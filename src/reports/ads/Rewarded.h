/*
 * An ad unit for rewarded videos: ShowRewardedAd starts one, and the overrides take in what
 * becomes of it, from loading to hiding, and turn it into events and reports.
 */
#pragma once

#include "core/events/GameEvents.h"
#include "reports/ads/FullScreenAdUnit.h"

namespace game {

/// Videos that the player watches for a reward.
class Rewarded : public FullScreenAdUnit {
public:
    Rewarded() : FullScreenAdUnit(services::AdFormat::Rewarded) {}

    void ShowRewardedAd(const std::string& placement);

    void OnAdLoaded(const services::AdInfo& ad) override;
    void OnAdLoadFailed(const std::string& errorCode) override;
    void OnAdDisplayed(const services::AdInfo& ad) override;
    void OnAdDisplayFailed(const services::AdInfo& ad, const std::string& errorCode) override;
    void OnAdClicked(const services::AdInfo& ad) override;
    void OnAdRevenuePaid(const services::AdInfo& ad) override;
    // Must run once per earned reward, since each call adds one to the player's count and the
    // session's.
    void OnAdRewardReceived(const services::AdInfo& ad) override;
    void OnAdHidden(const services::AdInfo& ad) override;

private:
    // Leaves the revenue unset; the payment callback fills it in.
    static RewardedEventParameters Report(RewardedEventParameters::RewardedEventTypes type, const services::AdInfo& ad);
};

}  // namespace game
