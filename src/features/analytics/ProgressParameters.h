#pragma once

#include "reports/analytics/EventData.h"

namespace game {

/// Adds the snapshot of the player's progress that nearly every event carries. `decreaseTarget` counts the target that was
/// just reached as still open.
void AddProgressParameters(EventData& data, bool decreaseTarget, const std::string& date);

/// Adds which challenge level was opened last.
EventData AddFixedEventsForChallengeLevels(EventData additionalData);

}  // namespace game
