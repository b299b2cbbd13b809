#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>

namespace services {

/// Where an installation came from.
struct AttributionRecord {
    std::string adGroup, campaign, costCurrency, costType, creative, network, trackerName;
    std::string installReferrer;  ///< of the social network, when it led the player here
    std::optional<double> costAmount;
};

/// Knows which advertising brought the player. Answers on the main thread in a later frame, or never.
class Attribution {
public:
    virtual ~Attribution() = default;
    /// Empty when the device has none.
    virtual void AskDeviceId(std::function<void(const std::string&)> answered) = 0;
    /// Null when nothing is known (yet).
    virtual void AskRecord(std::function<void(std::shared_ptr<const AttributionRecord>)> answered) = 0;
};

}  // namespace services
