#pragma once

#include "reports/analytics/ByteBrewCustomEvent.h"

namespace game {

/// Sends to the design-event analytics at once.
struct GameAnalyticsCustomEvent {
    /// That service takes a single text, made of the name and all parameters.
    static void SendCustomEvent(const std::string& eventName, const EventData& data);
    static void SendProgressionEvent(ProgressionTypes type, const std::string& missionType, int levelNumber);
};

}  // namespace game
