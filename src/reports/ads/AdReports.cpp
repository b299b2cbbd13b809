/*
 * Reports what advertising earned and how often it was wanted. ReportAdRevenue takes one piece of
 * advertising and words it differently for several services: an impression event, two queued
 * events and one event with counts for the players' statistics. The offer name and the counts are
 * read from shared state at the time of the call, so the order of calls around a show affects what
 * is reported. ReportAdWatch is a thin wrapper for a single count.
 */
#include "reports/ads/AdReports.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "reports/ads/AdsController.h"
#include "reports/analytics/Containment.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventQueue.h"
#include "reports/analytics/FireBaseCustomEvent.h"
#include "services/Advertising.h"

namespace game {

namespace {

using services::AdFormat;
using Player = GetSetPlayerDataValues;
using enum EventQueue::EventToolTypes;

constexpr const char* kMediation = "mediation";

// The data becomes JSON text here, so the queue gets nothing that refers to the caller's
// variables.
void Send(EventQueue::EventToolTypes service, const char* event, const EventData& data) {
    EventQueue::Send(service, event, data.Json());
}

void LogImpression(const std::string& format, const services::AdInfo& ad) {
    FireBaseCustomEvent::Send("ad_impression", {{"ad_platform", std::string(kMediation)},
                                                {"ad_source", ad.network},
                                                {"ad_unit_name", ad.unit},
                                                {"ad_format", format},
                                                {"value", ad.revenue},
                                                {"currency", std::string("USD")}});
}

/// What the player was offered for it.
std::string OfferOf(AdFormat format) {
    // Reads the type that AdsController holds at this moment, so InterType or RewardType must be
    // set before the revenue is reported. Banners have no such type, and without a controller the
    // other formats read Banner as well.
    const auto* controller = AdsController::Instance();
    if (format == AdFormat::Banner || !controller) return "Banner";
    return std::string(format == AdFormat::Interstitial ? EnumName(controller->InterType)
                                                        : EnumName(controller->RewardType));
}

}  // namespace

void ReportAdRevenue(AdFormat format, const services::AdInfo& ad) {
    const std::string type(EnumName(format));
    const std::string offer = OfferOf(format);
    // Interstitials send no impression event from here; banners and rewarded videos do.
    if (format != AdFormat::Interstitial) LogImpression(type, ad);
    Contain([&] {
        Send(adjust, "ad_revenue",
             {{"Source", std::string(kMediation)},
              {"Revenue", ad.revenue},
              {"Currency", std::string("USD")},
              {"NetworkName", ad.network},
              {"AdUnitIdentifier", ad.unit},
              {"Placement", ad.placement}});
        Send(bytebrew, "ad", {{"Type", type}, {"Location", offer}, {"AdUnitId", ad.unit}, {"NetworkName", ad.network}});
    });

    // The unit goes out under two names, AdUnitIdentifier and AdUnitId, with the same value.
    EventData data{{"Revenue", ad.revenue},     {"NetworkName", ad.network}, {"AdUnitIdentifier", ad.unit},
                   {"Placement", ad.placement}, {"AdUnitId", ad.unit},       {"Type", type},
                   {"OfferType", offer}};
    if (format == AdFormat::Interstitial) {
        // This show is added to the stored counts: with 4 stored, the event says 5. Banners get
        // neither pair of counts.
        data.Set("TotalInterCount", Player::GetInter_Count() + 1);
        data.Set("SessionInterCount", GlobalVariables::SessionInterCount + 1);
    } else if (format == AdFormat::Rewarded) {
        data.Set("TotalRVCount", Player::GetRV_Count() + 1);
        data.Set("SessionRVCount", GlobalVariables::SessionRVCount + 1);
    }
    EventFunctions::Report("AdsMonetization_ES", data);
}

// The caller names the count, so the same event serves different formats; the number is sent as
// given, with nothing added.
void ReportAdWatch(const char* countName, int count, const char* type) {
    EventFunctions::Report("AdWatch_ES", {{countName, count}, {"Type", std::string(type)}});
}

}  // namespace game
