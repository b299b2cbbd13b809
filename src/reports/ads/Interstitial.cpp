/*
 * Reports what happens to an interstitial and lets a waiting restart go on when it is over. The
 * callbacks for loading, display and closing first let FullScreenAdUnit update its state, then
 * raise a detailed record for analytics; loading, closing and a failed display also raise a plain
 * AdEvents signal for the game. Closing and a failed display end with CheckAndRestartGame.
 */
#include "reports/ads/Interstitial.h"

#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "reports/ads/AdReports.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "reports/analytics/EventManager.h"

namespace game {

using InterstitialReport = InterstitialEventParameters::InterstitialEventTypes;

InterstitialEventParameters Interstitial::Report(InterstitialReport type, const services::AdInfo& ad) {
    InterstitialEventParameters report;
    report.InterstitalEventType = type;
    report.Level = GetSetPlayerDataValues::GetLevel();
    report.Placement = ad.placement;
    report.Network = ad.network;
    // Read at the time of the report, so the order in which OnAdHidden counts and reports matters.
    report.InterCount = GetSetPlayerDataValues::GetInter_Count();
    return report;
}

void Interstitial::ShowInterstitial(const std::string& placement) {
    if (!Show(placement)) return;
    // No callback has delivered an AdInfo yet, so one is put together from the network of the last
    // load.
    const auto report = Report(InterstitialReport::START, {AdsController::LastInterNetwork, placement, "", 0});
    if (auto* analytics = EventManager::Instance()) {
        analytics->SendInterstitialEventKestrune(report);
        analytics->SendInterstitialEventByteBrew(report);
    }
}

void Interstitial::OnAdLoaded(const services::AdInfo& ad) {
    FullScreenAdUnit::OnAdLoaded(ad);
    Raise(AdEvents::OnInterstitialLoaded);
    AdsController::LastInterNetwork = ad.network;
    Raise(EventTypes::INTERSTITIAL, Report(InterstitialReport::LOAD, ad));
}

void Interstitial::OnAdLoadFailed(const std::string& errorCode) {
    FullScreenAdUnit::OnAdLoadFailed(errorCode);
    // With an empty AdInfo, the record names no placement or network, only the error.
    auto report = Report(InterstitialReport::FAILED_TO_LOAD, {});
    report.ErrorCode = errorCode;
    Raise(EventTypes::INTERSTITIAL, report);
}

void Interstitial::OnAdDisplayed(const services::AdInfo& ad) {
    FullScreenAdUnit::OnAdDisplayed(ad);
    Raise(EventTypes::INTERSTITIAL, Report(InterstitialReport::SHOW, ad));
}

void Interstitial::OnAdDisplayFailed(const services::AdInfo& ad, const std::string& errorCode) {
    FullScreenAdUnit::OnAdDisplayFailed(ad, errorCode);
    auto report = Report(InterstitialReport::FAILED_TO_DISPLAY, ad);
    report.ErrorCode = errorCode;
    Raise(EventTypes::INTERSTITIAL, report);
    Raise(AdEvents::OnInterstitialDisplayFailed);
    // Without this, a restart that waits for the interstitial would hang, as no closing follows a
    // failed display.
    if (auto* pacing = AdsController::Instance()) pacing->CheckAndRestartGame();
}

void Interstitial::OnAdClicked(const services::AdInfo& ad) {
    Raise(EventTypes::INTERSTITIAL, Report(InterstitialReport::CLICK, ad));
}

void Interstitial::OnAdRevenuePaid(const services::AdInfo& ad) {
    ReportAdRevenue(services::AdFormat::Interstitial, ad);
    auto report = Report(InterstitialReport::PAID, {AdsController::LastInterNetwork, ad.placement, "", 0});
    report.InterCount = 0;
    report.Revenue = static_cast<float>(ad.revenue);
    Raise(EventTypes::INTERSTITIAL, report);
}

void Interstitial::OnAdHidden(const services::AdInfo& ad) {
    FullScreenAdUnit::OnAdHidden(ad);
    // Counted before the report: if START carried 4, END carries 5. A failed display doesn't
    // count.
    GetSetPlayerDataValues::SetInter_Count(GetSetPlayerDataValues::GetInter_Count() + 1);
    ++GlobalVariables::SessionInterCount;
    Raise(EventTypes::INTERSTITIAL, Report(InterstitialReport::END, ad));
    Raise(AdEvents::OnInterstitialDismissed);
    // Comes last, so that the listeners have heard of the closing before a restart begins.
    if (auto* pacing = AdsController::Instance()) pacing->CheckAndRestartGame();
}

}  // namespace game
