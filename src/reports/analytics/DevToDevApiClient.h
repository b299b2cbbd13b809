#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// One piece of advertising that was shown, as the impression analytics takes it.
struct Impression {
    long long timestamp = 0;  ///< seconds since 1970, UTC
    std::string ad_network, placement, ad_unit;
    double revenue = 0;
    std::string advertisingid, devtodevid;
    FIELDS(timestamp, ad_network, placement, ad_unit, revenue, advertisingid, devtodevid)
};

/// Tells the impression analytics of advertising that was shown.
class DevToDevApiClient {
public:
    DevToDevApiClient(std::string host, std::string apiKey) : _host(std::move(host)), _apiKey(std::move(apiKey)) {}

    /// Throws when the service doesn't take it.
    StepSequence TrackImpressionAsync(Impression impression) const;

private:
    std::string _host, _apiKey;
};

}  // namespace game
