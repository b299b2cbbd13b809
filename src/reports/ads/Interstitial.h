/*
 * Adds reports and the game's own events to the load and show cycle of FullScreenAdUnit.
 */
#pragma once

#include "core/events/GameEvents.h"
#include "reports/ads/FullScreenAdUnit.h"

namespace game {

/// Advertising between two moments of play.
class Interstitial : public FullScreenAdUnit {
public:
    Interstitial() : FullScreenAdUnit(services::AdFormat::Interstitial) {}

    // Does nothing when no interstitial is ready; a start is reported only after Show succeeds.
    void ShowInterstitial(const std::string& placement);

    // The overrides for loading, display and closing call the base version first. Leaving that out
    // would break the retries and time limits.
    void OnAdLoaded(const services::AdInfo& ad) override;
    void OnAdLoadFailed(const std::string& errorCode) override;
    void OnAdDisplayed(const services::AdInfo& ad) override;
    void OnAdDisplayFailed(const services::AdInfo& ad, const std::string& errorCode) override;
    void OnAdClicked(const services::AdInfo& ad) override;
    void OnAdRevenuePaid(const services::AdInfo& ad) override;
    void OnAdHidden(const services::AdInfo& ad) override;

private:
    static InterstitialEventParameters Report(InterstitialEventParameters::InterstitialEventTypes type,
                                              const services::AdInfo& ad);
};

}  // namespace game
