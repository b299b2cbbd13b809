#pragma once

#include <cstdint>
#include <memory>
#include <string>

#include "core/Engine.h"

namespace game {

class Banner;
class Interstitial;
class Rewarded;
struct MProductData;

/// What becomes of full-screen advertising: `Subscribe(AdEvents::OnInterstitialDismissed, this, &Me::OnDismissed)`. They come
/// without a record.
enum class AdEvents {
    OnInterstitialLoaded,
    OnInterstitialDismissed,
    OnInterstitialDisplayFailed,
    OnRewardedLoaded,
    OnRewardedLoadFailed,
    OnRewardedDisplayed,
    OnRewardedDisplayFailed,
    OnRewardedClicked,
    OnRewardedReceivedReward,
    OnRewardedDismissed
};
using AdEventManager = EventBus<AdEvents>;

/// The one entry through which the game shows advertising. Lives from the first game scene to the end of the run.
class AdsManager : public Singleton<AdsManager> {
public:
    enum class AdsTypes : uint8_t { BANNER, INTERSTITIAL, REWARD };

    /// Adds it, with what belongs to it, unless it lives already.
    static void AddOnce();

    void OnCreated() override { Object().KeepAcrossScenes(); }
    void OnFirstFrame() override;

    /// Nothing happens when that kind is switched off or none is loaded.
    void ShowAds(AdsTypes type, const std::string& placementName, std::shared_ptr<MProductData> record = nullptr);
    /// Also false while other advertising shows, and always for banners.
    bool IsAdsReady(AdsTypes type) const;
    bool IsShowingFullScreenAd() const;
    /// From the request for a rewarded video until it is over.
    bool IsRewardAwaited() const;
    void HideBanner();
    bool CanShowBanner() const;
    bool CanShowRewarded() const;
    /// Offers that stand open hold new interstitials back, but not one that was decided on already (`IsShowCall`).
    bool CanShowInterstitial(bool IsShowCall) const;

    /// Starts all kinds, once per run; slow phones get time to breathe first.
    void InitializeAllAds();
    void InitializeAllAdsForced();

    /// For developers.
    static void MAXDebugger();

    /// What the rewarded video that was asked for last gives; may be none.
    std::shared_ptr<MProductData> currentMProductdata;

private:
    void InitMaxSdk();
    void InitializeAllAds(bool isSlowPhone);

    Ref<Banner> banner;
    Ref<Interstitial> interstitial;
    Ref<Rewarded> rewarded;
};

}  // namespace game

template <>
inline constexpr std::string_view engine::kBusName<game::AdEvents> = "AdsManager";
