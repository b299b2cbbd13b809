#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>

#include "core/Engine.h"
#include "services/Advertising.h"

namespace game {

struct MProductData;

/// The one entry through which the game shows advertising. Survives scene loads.
class AdsManager : public Singleton<AdsManager>, public services::AdvertisingListener {
public:
    enum class AdsTypes : uint8_t { BANNER, INTERSTITIAL, REWARD };

    void OnCreated() override;
    void OnFirstFrame() override;
    void OnDestroyed() override;

    /// Nothing happens when that kind is switched off or none is loaded.
    void ShowAds(AdsTypes type, const std::string& placementName, std::shared_ptr<MProductData> record = nullptr);
    bool IsAdsReady(AdsTypes type) const;
    void HideBanner();
    bool CanShowBanner() const;
    bool CanShowRewarded() const;
    bool CanShowInterstitial() const;

    void OnAdLoaded(services::AdFormat format, const services::AdInfo& ad) override;
    void OnAdLoadFailed(services::AdFormat format, const std::string& errorCode) override;
    void OnAdDisplayed(services::AdFormat format, const services::AdInfo& ad) override;
    void OnAdDisplayFailed(services::AdFormat format, const services::AdInfo& ad,
                           const std::string& errorCode) override;
    void OnAdRewardReceived(services::AdFormat format, const services::AdInfo& ad) override;
    void OnAdHidden(services::AdFormat format, const services::AdInfo& ad) override;

    /// What the rewarded video that was asked for last gives; may be none.
    std::shared_ptr<MProductData> currentMProductdata;

private:
    void LoadRewardedAd();
    /// Seen, or failed to show.
    void OnInterstitialOver();

    int _rewardedRetryAttempt = 0;
};

}  // namespace game
