/*
 * Gives tests a scene with working analytics and a way to read back what was reported. Events pass
 * from the EventManager through the EventQueue to the headless services, which write them to a log
 * in the scene's folder. Sent flushes the queue, parses that log and returns the part not handed
 * out before.
 */
#pragma once

#include <algorithm>
#include <sstream>

#include "core/CoreScene.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/analytics/EventManager.h"
#include "reports/analytics/EventQueue.h"
#include "services/Services.h"

namespace game {

/// One line of the analytics log.
struct LoggedEvent {
    std::string service, event, parameters;

    // The name and the parameters are searched as one text joined by a space; the service is left
    // out.
    bool Holds(const std::string& text) const { return (event + ' ' + parameters).find(text) != std::string::npos; }
};

// A line holds time, service, event and parameters, parted by tabs. Parameters are read to the end
// of the line, so they may contain tabs themselves. A missing log gives an empty list.
inline std::vector<LoggedEvent> ReadAnalytics(const std::filesystem::path& folder) {
    std::vector<LoggedEvent> events;
    std::istringstream log(ReadFile(folder / "analytics.log").value_or(""));
    std::string time;
    LoggedEvent event;
    while (std::getline(log, time, '\t') && std::getline(log, event.service, '\t') &&
           std::getline(log, event.event, '\t') && std::getline(log, event.parameters))
        events.push_back(event);
    return events;
}

/// A scene with the analytics and nothing to report.
struct AnalyticsScene : CoreScene {
    AnalyticsScene() {
        GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>();
        queue = &GameObject::Create("EventQueue").Add<EventQueue>();
        events = &GameObject::Create("EventManager").Add<EventManager>();
        // Events for these three can leave at once. Adjust is left as it is, so a test can decide
        // when it comes up.
        queue->FirebaseInitialized = queue->KestruneInitialized = queue->GameAnalyticsInitialized = true;
    }

    /// What came since the last question, from one service or all.
    std::vector<LoggedEvent> Sent(const std::string& service = "") {
        queue->ProcessEvents();
        std::vector<LoggedEvent> all = ReadAnalytics(path);
        // The mark moves before the filter below is applied, so asking for one service also uses
        // up the new events of the others.
        all.erase(all.begin(), all.begin() + static_cast<std::ptrdiff_t>(std::exchange(_seen, all.size())));
        if (!service.empty()) std::erase_if(all, [&](const LoggedEvent& event) { return event.service != service; });
        return all;
    }

    services::Services services{{.isHeadless = true}};
    EventQueue* queue;
    EventManager* events;

private:
    std::size_t _seen = 0;
};

}  // namespace game
