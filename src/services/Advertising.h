#pragma once

#include <functional>
#include <string>

namespace services {

enum class AdFormat { Banner, Interstitial, Rewarded, AppOpen };

/// In units of a screen that is 1080 wide.
constexpr float kBannerHeight = 132;

/// What is known about one piece of advertising.
struct AdInfo {
    std::string network, placement, unit;
    double revenue = 0;  ///< US dollars
};

/// Hears what becomes of advertising. All calls come on the main thread, in a later frame than the request.
class AdvertisingListener {
public:
    virtual ~AdvertisingListener() = default;
    virtual void OnAdLoaded(const AdInfo&) {}
    virtual void OnAdLoadFailed(const std::string& /*errorCode*/) {}
    virtual void OnAdDisplayed(const AdInfo&) {}
    virtual void OnAdDisplayFailed(const AdInfo&, const std::string& /*errorCode*/) {}
    virtual void OnAdClicked(const AdInfo&) {}
    virtual void OnAdRevenuePaid(const AdInfo&) {}
    /// Comes before `OnAdHidden`, and not at all when the player leaves early.
    virtual void OnAdRewardReceived(const AdInfo&) {}
    virtual void OnAdHidden(const AdInfo&) {}
};

/// Loads and shows advertising. While a full-screen one is shown, the game is paused.
class Advertising {
public:
    virtual ~Advertising() = default;
    static Advertising& Current();
    /// One for each format; null for none.
    virtual void SetListener(AdFormat format, AdvertisingListener* listener) = 0;
    /// Asks outside buyers for a price, which the format's next load then uses. `answered` comes in a later frame, also when
    /// nobody bids.
    virtual void AskBid(AdFormat format, std::function<void()> answered) = 0;
    virtual void Load(AdFormat format) = 0;
    virtual bool IsReady(AdFormat format) const = 0;
    /// Does nothing, without an answer, when none is ready.
    virtual void Show(AdFormat format, const std::string& placement) = 0;
    virtual void HideBanner() = 0;
    /// Not before one is loaded.
    virtual bool IsBannerShown() const = 0;
    /// Asks a player who plays already what may be done with his data.
    virtual void ShowConsentFlow(std::function<void()> opened, std::function<void()> closed) = 0;
    /// Opens the service's own page for developers.
    virtual void ShowDebugger() = 0;
};

}  // namespace services
