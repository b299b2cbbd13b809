/*
 * Passes what happens to a rewarded video on to the game and to analytics. Most callbacks let
 * FullScreenAdUnit update itself first, then raise a signal for the game and a REWARDED report for
 * its stage. The network of the last loaded video is kept in AdsController, from where the start
 * and payment reports take it.
 */
#include "reports/ads/Rewarded.h"

#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "reports/ads/AdReports.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "reports/analytics/EventManager.h"

namespace game {

using VideoReport = RewardedEventParameters::RewardedEventTypes;

// Level and reward count are read at the moment of the call, so a caller that changes the count
// must do so first if the report is to show it.
RewardedEventParameters Rewarded::Report(VideoReport type, const services::AdInfo& ad) {
    RewardedEventParameters report;
    report.RewardedEventType = type;
    report.Level = GetSetPlayerDataValues::GetLevel();
    report.Placement = ad.placement;
    report.Network = ad.network;
    report.RewardedCount = GetSetPlayerDataValues::GetRV_Count();
    return report;
}

void Rewarded::ShowRewardedAd(const std::string& placement) {
    // A video that could not be shown gets no START report.
    if (!Show(placement)) return;
    // No callback has delivered an AdInfo yet, so one is put together from the last loaded network
    // and the requested placement.
    const auto report = Report(VideoReport::START, {AdsController::LastRewardedNetwork, placement, "", 0});
    if (auto* analytics = EventManager::Instance()) {
        analytics->SendRewardedEventKestrune(report);
        analytics->SendRewardedEventByteBrew(report);
    }
}

void Rewarded::OnAdLoaded(const services::AdInfo& ad) {
    FullScreenAdUnit::OnAdLoaded(ad);
    Raise(AdEvents::OnRewardedLoaded);
    AdsController::LastRewardedNetwork = ad.network;
    Raise(EventTypes::REWARDED, Report(VideoReport::LOAD, ad));
}

void Rewarded::OnAdLoadFailed(const std::string& errorCode) {
    FullScreenAdUnit::OnAdLoadFailed(errorCode);
    Raise(AdEvents::OnRewardedLoadFailed);
    // A failed load has no ad to describe, so placement and network keep their defaults.
    Raise(EventTypes::REWARDED, Report(VideoReport::FAIL_TO_LOAD, {}));
}

void Rewarded::OnAdDisplayed(const services::AdInfo& ad) {
    FullScreenAdUnit::OnAdDisplayed(ad);
    Raise(AdEvents::OnRewardedDisplayed);
    Raise(EventTypes::REWARDED, Report(VideoReport::SHOW, ad));
}

void Rewarded::OnAdDisplayFailed(const services::AdInfo& ad, const std::string& errorCode) {
    FullScreenAdUnit::OnAdDisplayFailed(ad, errorCode);
    Raise(AdEvents::OnRewardedDisplayFailed);
    Raise(EventTypes::REWARDED, Report(VideoReport::FAIL, ad));
}

void Rewarded::OnAdClicked(const services::AdInfo& ad) {
    Raise(AdEvents::OnRewardedClicked);
    Raise(EventTypes::REWARDED, Report(VideoReport::CLICK, ad));
}

void Rewarded::OnAdRevenuePaid(const services::AdInfo& ad) {
    ReportAdRevenue(services::AdFormat::Rewarded, ad);
    auto report = Report(VideoReport::PAID, {AdsController::LastRewardedNetwork, ad.placement, "", 0});
    report.Revenue = static_cast<float>(ad.revenue);
    Raise(EventTypes::REWARDED, report);
}

void Rewarded::OnAdRewardReceived(const services::AdInfo& ad) {
    // Raised before the report, so that COLLECT includes this video: the fifth one reports 5, not
    // 4.
    GetSetPlayerDataValues::SetRV_Count(GetSetPlayerDataValues::GetRV_Count() + 1);
    ++GlobalVariables::SessionRVCount;
    Raise(EventTypes::REWARDED, Report(VideoReport::COLLECT, ad));
    // Comes last, so that listeners find both counts already raised.
    Raise(AdEvents::OnRewardedReceivedReward);
}

void Rewarded::OnAdHidden(const services::AdInfo& ad) {
    FullScreenAdUnit::OnAdHidden(ad);
    Raise(AdEvents::OnRewardedDismissed);
    Raise(EventTypes::REWARDED, Report(VideoReport::END, ad));
}

}  // namespace game
