/*
 * Packs game events into the texts that GameAnalytics gets and sends them without waiting; whether
 * the service is ready isn't checked here.
 */
#include "reports/analytics/GameAnalyticsCustomEvent.h"

#include "reports/analytics/EventQueue.h"

namespace game {

namespace {

constexpr auto kService = EventQueue::EventToolTypes::gameanalytics;

}  // namespace

void GameAnalyticsCustomEvent::SendCustomEvent(const std::string& eventName, const EventData& data) {
    EventQueue::Send(kService, eventName + ':' + data.Flat('_', ':'), "1.0");
}

void GameAnalyticsCustomEvent::SendProgressionEvent(ProgressionTypes type, const std::string& missionType,
                                                    int levelNumber) {
    // "main" and level 12 become the event "main 12". The type travels as its enum number, so
    // reordering ProgressionTypes changes what is sent.
    EventQueue::Send(kService, missionType + ' ' + std::to_string(levelNumber), std::to_string(static_cast<int>(type)));
}

}  // namespace game
