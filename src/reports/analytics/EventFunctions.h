#pragma once

#include "reports/analytics/EventData.h"

namespace game {

/// Builds the parameters that nearly every analytics event carries, from what is true now.
struct EventFunctions {
    /// Adds the snapshot of the player's progress to an event's own parameters. `decreaseTarget` counts the target that was
    /// just reached as still open; `pausedDatetime` replaces the event's date.
    static EventData AddFixedEvents(EventData additionalData, bool decreaseTarget = false,
                                    const std::string& pausedDatetime = {});
    /// The publisher's own, smaller snapshot.
    static EventData AddFixedEventsForKestrune();
    /// Adds which challenge level was opened last.
    static EventData AddFixedEventsForChallengeLevels(EventData additionalData);
    /// A real checkpoint was completed: its counters start anew.
    static void ResetCheckpointAdditionalData();
};

}  // namespace game
