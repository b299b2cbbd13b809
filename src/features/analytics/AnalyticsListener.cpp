#include "features/analytics/AnalyticsListener.h"

#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventManager.h"

namespace game {

void AnalyticsListener::Send(const std::string& event, const EventData& data) {
    auto* events = EventManager::Instance();
    if (!events) return;
    EventData parameters = EventFunctions::AddFixedEvents({});
    parameters.Add(data);
    events->SendCustomEvent(event, parameters);
}

}  // namespace game
