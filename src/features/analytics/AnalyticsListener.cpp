/*
 * Passes a listener's event and its data on to `EventFunctions::Report` unchanged.
 */
#include "features/analytics/AnalyticsListener.h"

#include "reports/analytics/EventFunctions.h"

namespace game {

void AnalyticsListener::Send(const std::string& event, const EventData& data) { EventFunctions::Report(event, data); }

}  // namespace game
