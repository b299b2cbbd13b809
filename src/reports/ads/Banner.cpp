/*
 * Asks for a bid, loads the banner and, unless there is a home page, requests it shortly
 * afterwards. The request goes through AdsManager, which checks whether a banner is allowed, while
 * OnFrame withdraws a banner that has since become forbidden and keeps the safe area in step with
 * it.
 */
#include "reports/ads/Banner.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/SafeArea.h"
#include "reports/ads/AdReports.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "reports/analytics/EventManager.h"
#include "services/Services.h"

namespace game {

namespace {

using services::AdFormat;

}  // namespace

void Banner::InitializeBannerAds() {
    services::Advertising::Current().SetListener(AdFormat::Banner, this);
    services::Advertising::Current().AskBid(AdFormat::Banner, [self = Ref(this)] { self->Create(); });
}

// Consent can be asked for, and a game without ads be bought, while it shows.
void Banner::OnFrame() {
    if (services::Advertising::Current().IsBannerShown() && !AdsManager::Instance()->CanShowBanner()) HideBanner();
    // The service is asked again, since the line above may just have hidden the banner.
    SafeArea::HoldBanner(services::Advertising::Current().IsBannerShown());
}

void Banner::OnDestroyed() { services::Advertising::Current().SetListener(AdFormat::Banner, nullptr); }

void Banner::Create() {
    services::Advertising::Current().Load(AdFormat::Banner);
    // With a home page, the banner comes with the first level.
    if (Remote().HomePageActive) return;
    // Not a direct ShowBanner, which would skip the checks for the remote switch, the purchase and
    // the consent popup.
    CallLater(0.7f, [] { AdsManager::Instance()->ShowAds(AdsManager::AdsTypes::BANNER, "BANNER"); });
    CallLater(2.7f, [] {
        auto* analytics = EventManager::Instance();
        if (!analytics) return;
        analytics->SendBannerShowRequestedEventKestrune();
        analytics->SendBannerShowRequestedEventByteBrew();
    });
}

// Checks nothing itself; callers go through AdsManager::ShowAds.
void Banner::ShowBanner() { services::Advertising::Current().Show(AdFormat::Banner, "BottomCenter"); }
void Banner::HideBanner() { services::Advertising::Current().HideBanner(); }

void Banner::OnAdLoaded(const services::AdInfo& ad) { AdsController::LastBannerNetwork = ad.network; }
void Banner::OnAdRevenuePaid(const services::AdInfo& ad) { ReportAdRevenue(AdFormat::Banner, ad); }

}  // namespace game
