#pragma once

#include "reports/analytics/EventData.h"

namespace game {

/// Builds the parameters that nearly every analytics event carries, from what is true now.
struct EventFunctions {
    /// Adds the snapshot of the player's progress to an event's own parameters. `decreaseTarget` counts the target that was
    /// just reached as still open; `pausedDatetime` replaces the event's date.
    static EventData AddFixedEvents(EventData additionalData, bool decreaseTarget = false,
                                    const std::string& pausedDatetime = {});
    /// Sends an event with that snapshot, followed by its own parameters.
    static void Report(const std::string& event, const EventData& data);
    /// The publisher's own, smaller snapshot.
    static EventData AddFixedEventsForKestrune();
    /// The mission that the player is on.
    static EventData MissionData();
    /// A real checkpoint was completed: its counters start anew.
    static void ResetCheckpointAdditionalData();

    /// Fills the snapshot. It asks about the whole game, so who knows that registers here.
    inline static void (*AddProgress)(EventData& data, bool decreaseTarget, const std::string& date) = nullptr;
};

}  // namespace game
