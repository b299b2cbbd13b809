#pragma once

#include <string>

namespace services {

enum class AdFormat { Banner, Interstitial, Rewarded, AppOpen };

/// What is known about one piece of advertising.
struct AdInfo {
    std::string network, placement, unit;
    double revenue = 0;  ///< US dollars
};

/// Hears what becomes of advertising. All calls come on the main thread, in a later frame than the request.
class AdvertisingListener {
public:
    virtual ~AdvertisingListener() = default;
    virtual void OnAdLoaded(AdFormat, const AdInfo&) {}
    virtual void OnAdLoadFailed(AdFormat, const std::string& /*errorCode*/) {}
    virtual void OnAdDisplayed(AdFormat, const AdInfo&) {}
    virtual void OnAdDisplayFailed(AdFormat, const AdInfo&, const std::string& /*errorCode*/) {}
    virtual void OnAdClicked(AdFormat, const AdInfo&) {}
    virtual void OnAdRevenuePaid(AdFormat, const AdInfo&) {}
    /// Comes before `OnAdHidden`, and not at all when the player leaves early.
    virtual void OnAdRewardReceived(AdFormat, const AdInfo&) {}
    virtual void OnAdHidden(AdFormat, const AdInfo&) {}
};

/// Loads and shows advertising. While a full-screen one is shown, the game is paused.
class Advertising {
public:
    virtual ~Advertising() = default;
    /// One at a time; null for none.
    virtual void SetListener(AdvertisingListener* listener) = 0;
    virtual void Load(AdFormat format) = 0;
    virtual bool IsReady(AdFormat format) const = 0;
    /// Does nothing, without an answer, when none is ready.
    virtual void Show(AdFormat format, const std::string& placement) = 0;
    virtual void HideBanner() = 0;
};

}  // namespace services
