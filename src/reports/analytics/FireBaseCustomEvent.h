#pragma once

#include <string>
#include <vector>

#include "reports/analytics/EventData.h"

namespace game {

/// Counts milestones with the push-and-analytics service.
struct FireBaseCustomEvent {
    /// The events that such a count stands for: "level_complete" 25 is both "level_complete_25" and "level_complete".
    static std::vector<std::string> MilestonesOf(const std::string& eventName, int value);
    // Nothing is sent before the service is up. A failure is reported as an event of its own.
    static void Send(const std::string& event, const EventData& data = {});
    static void SendCustomEventsForFirebase(const std::string& eventName, int value);
};

}  // namespace game
