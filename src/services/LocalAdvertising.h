#pragma once

#include <array>

#include "services/Advertising.h"
#include "services/LocalBanner.h"

namespace services {

struct Services;

/// Videos that are a dark page with a countdown, and a strip for a banner. Answers of "ads": "ready", "none" (nothing
/// to load), "fail" (loads, but can't be shown), "cancel" (the player leaves before the reward), "silent", "late".
class LocalAdvertising final : public Advertising {
public:
    explicit LocalAdvertising(Services& services) : _services(services) {}

    void SetListener(AdFormat format, AdvertisingListener* listener) override {
        _listeners[static_cast<std::size_t>(format)] = listener;
    }
    void AskBid(AdFormat format, std::function<void()> answered) override;
    void Load(AdFormat format) override;
    bool IsReady(AdFormat format) const override;
    void Show(AdFormat format, const std::string& placement) override;
    void HideBanner() override { _banner.isShown = false; }
    bool IsBannerShown() const override { return _banner.isShown; }
    void ShowConsentFlow(std::function<void()> opened, std::function<void()> closed) override;
    void ShowDebugger() override;

private:
    template <class... Args>
    void Tell(void (AdvertisingListener::*what)(Args...), AdFormat format, const std::type_identity_t<Args>&... args);
    void Watch(AdFormat format, const AdInfo& ad);
    void WatchUnseen(std::function<void()> watched);
    void Close(AdFormat format, const AdInfo& ad, bool isRewarded);

    Services& _services;
    std::array<AdvertisingListener*, 4> _listeners{};
    std::array<bool, 4> _isLoaded{};
    LocalBanner _banner;
};

}  // namespace services
