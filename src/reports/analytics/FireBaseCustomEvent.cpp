/*
 * Turns a running count into milestone events and sends them to Firebase straight away, without
 * the queue's waiting list. SendCustomEventsForFirebase asks MilestonesOf for the event names and
 * passes each to Send, which drops it while Firebase isn't initialized and turns a standard
 * exception into an Error_ES report.
 */
#include "reports/analytics/FireBaseCustomEvent.h"

#include <algorithm>

#include "core/GlobalVariables.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventQueue.h"

namespace game {

namespace {

// Both ends are included and steps count from `from`, so {10, 120, 5} means 10, 15, 20 and so on
// up to 120. The step must not be 0, as it is a divisor.
struct Points {
    int from, to, step;
};

struct Milestone {
    std::string_view event;
    bool countsEach;  ///< every value is an event too, under the plain name
    std::vector<Points> points;
};

const std::vector<Milestone>& Milestones() {
    static const std::vector<Milestone> milestones{
        {"level_complete", true, {{1, 5, 2}, {10, 120, 5}, {140, 220, 20}, {250, 350, 50}}},
        {"watch_interstitial", true, {{5, 30, 5}, {40, 150, 10}}},
        {"watch_rewarded", false, {{3, 3, 1}, {5, 30, 5}, {40, 150, 10}}},
        {"Completed_Races", false, {{1, 10, 1}}},
        {"Won_Races", false, {{1, 10, 1}}},
        {"Runnerup_Races", false, {{1, 10, 1}}},
    };
    return milestones;
}

}  // namespace

// A name that isn't listed gives no events. For "level_complete", 160 fits {140, 220, 20} and
// gives "level_complete_160" and "level_complete", while 150 gives just the plain name. For
// "watch_rewarded", 4 gives nothing.
std::vector<std::string> FireBaseCustomEvent::MilestonesOf(const std::string& eventName, int value) {
    const auto found = std::ranges::find(Milestones(), eventName, &Milestone::event);
    if (found == Milestones().end()) return {};
    std::vector<std::string> events;
    if (std::ranges::any_of(found->points, [value](const Points& points) {
            return value >= points.from && value <= points.to && (value - points.from) % points.step == 0;
        }))
        events.push_back(eventName + '_' + std::to_string(value));
    if (found->countsEach) events.push_back(eventName);
    return events;
}

void FireBaseCustomEvent::Send(const std::string& event, const EventData& data) {
    if (!GlobalVariables::FirebaseIsInitialized) return;
    try {
        EventQueue::Send(EventQueue::EventToolTypes::firebase, event, data.Json());
    } catch (const std::exception& failure) {
        EventFunctions::Report("Error_ES", {{"Message", std::string(failure.what())}, {"Type", "Firebase"}});
    }
}

void FireBaseCustomEvent::SendCustomEventsForFirebase(const std::string& eventName, int value) {
    for (const std::string& event : MilestonesOf(eventName, value)) Send(event);
}

}  // namespace game
