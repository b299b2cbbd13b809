#pragma once

#include "reports/analytics/EventData.h"

namespace game {

enum class ProgressionTypes : uint8_t { UNDIFINED, START, COMPLETE, FAIL };

struct InterstitialEventParameters;
struct MProductData;
struct RewardedEventParameters;

/// Sends to the custom-event analytics at once. Its own parameters come after those of `data`.
struct ByteBrewCustomEvent {
    static void SendCustomEvent(const std::string& eventName, const EventData& data = {});
    static void SendBannerEvent(const std::string& network, const EventData& data);
    static void SendRewardedEvent(const RewardedEventParameters& rewardedParam, const EventData& data);
    static void SendInterstitialEvent(const InterstitialEventParameters& interParam, const EventData& data);
    /// One event for each thing that was received or spent.
    static void SendEconomyEvent(const std::string& purchaseName, const MProductData& economyProductData,
                                 const EventData& data);
    static void SendProgressionEvent(ProgressionTypes type, const std::string& environment, int stage);
};

}  // namespace game
