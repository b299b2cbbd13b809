#pragma once

#include "analytics/EventData.h"

namespace game {

/// Builds the parameters that nearly every analytics event carries.
struct EventFunctions {
    /// Adds the snapshot of the player's progress to an event's own parameters. `decreaseTarget` counts the target that was
    /// just reached as still open; `pausedDatetime` replaces the event's date.
    static EventData AddFixedEvents(EventData additionalData, bool decreaseTarget = false, const std::string& pausedDatetime = {});
};

}  // namespace game
