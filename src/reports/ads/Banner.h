#pragma once

#include "core/Engine.h"
#include "services/Advertising.h"

namespace game {

/// The strip of advertising at the lower edge of the screen.
class Banner : public Component, public services::AdvertisingListener {
public:
    void InitializeBannerAds();
    void ShowBanner();
    void HideBanner();

    void OnFrame() override;
    void OnDestroyed() override;
    void OnAdLoaded(const services::AdInfo& ad) override;
    void OnAdRevenuePaid(const services::AdInfo& ad) override;

private:
    void Create();
};

}  // namespace game
