#pragma once

#include <string>

#include "analytics/EventData.h"
#include "core/Engine.h"

namespace game {

struct MProductData;

/// The one entry through which the game reports what happens in it.
class EventManager : public Singleton<EventManager> {
public:
    void SendCustomEvent(const std::string& eventName, const EventData& additionalData, bool sendKestrune = false);
    void SendEconomyEventToByteBrew(const std::string& purchaseName, const MProductData& economyProductData);
    void SendEconomyEventToKestrune(const std::string& purchaseName, const MProductData& economyProductData,
                                    const std::string& placement);
    /// Counts a milestone.
    void SendCustomEventsForAdjustAndFirebase(const std::string& eventName, int value);
};

}  // namespace game
