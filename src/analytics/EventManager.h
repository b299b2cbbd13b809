/*
 * Declares the reporting calls of the game, reached through the singleton. Custom events take a
 * name and an `EventData`, while purchases, ads and banner requests have separate ByteBrew and
 * Kestrune methods, so a caller picks the service by the method.
 */
#pragma once

#include <string>

#include "analytics/EventData.h"
#include "core/Engine.h"

namespace game {

// Forward declarations suffice for reference parameters; a source that builds or reads these
// records includes their definitions itself.
struct InterstitialEventParameters;
struct MProductData;
struct RewardedEventParameters;

/// The one entry through which the game reports what happens in it.
class EventManager : public Singleton<EventManager> {
public:
    // Leaving out the last argument passes false, so a caller asks for Kestrune explicitly.
    void SendCustomEvent(const std::string& eventName, const EventData& additionalData, bool sendKestrune = false);
    void SendEconomyEventToByteBrew(const std::string& purchaseName, const MProductData& economyProductData);
    void SendEconomyEventToKestrune(const std::string& purchaseName, const MProductData& economyProductData,
                                    const std::string& placement);
    void SendInterstitialEventKestrune(const InterstitialEventParameters& interParam);
    void SendInterstitialEventByteBrew(const InterstitialEventParameters& interParam);
    void SendRewardedEventKestrune(const RewardedEventParameters& rewardedParam);
    void SendRewardedEventByteBrew(const RewardedEventParameters& rewardedParam);
    void SendBannerShowRequestedEventKestrune();
    void SendBannerShowRequestedEventByteBrew();
    /// Counts a milestone.
    void SendCustomEventsForAdjustAndFirebase(const std::string& eventName, int value);
};

}  // namespace game
