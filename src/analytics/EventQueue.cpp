/*
 * Buffers analytics callbacks per service and runs them once their service is ready. `AddEvent`
 * only appends; the list is worked off by `ProcessEvents`, in each frame and at once through
 * `AddEventNow`. A service that stays unready can't grow the list without limit, because its
 * backlog is dropped past the threshold.
 */
#include "analytics/EventQueue.h"

#include <map>

#include "analytics/EventManager.h"
#include "core/CustomLogger.h"
#include "core/GlobalVariables.h"
#include "services/Analytics.h"
#include "services/Services.h"

namespace game {

void EventQueue::OnCreated() { Object().KeepAcrossScenes(); }

void EventQueue::AddEvent(std::function<void()> eventAction, EventToolTypes type) {
    _events.push_back({std::move(eventAction), type});
}

void EventQueue::AddEventNow(std::function<void()> eventAction, EventToolTypes type) {
    AddEvent(std::move(eventAction), type);
    ProcessEvents();
}

bool EventQueue::IsInitalized(EventToolTypes type) {
    // The remote config and the event manager must exist before a service counts as ready, and the
    // services are asked only after both checks.
    return GlobalVariables::FirebaseRemoteConfigData && EventManager::Instance() &&
           services::Services::Current().analytics->IsInitialized(EnumName(type));
}

void EventQueue::ProcessEvents() {
    if (_events.empty()) return;
    std::map<EventToolTypes, bool> isReady;
    std::map<EventToolTypes, int> waiting;
    for (std::size_t i = 0; i < _events.size();) {
        EventToolTypes type = _events[i].queueType;
        // Asked once per service and pass, so a service that gets ready midway doesn't have a
        // later event overtake an earlier one.
        if (!isReady.contains(type)) isReady[type] = IsInitalized(type);
        if (isReady[type]) {
            // Out of the list first: one that fails isn't tried for ever.
            std::function<void()> deliver = std::move(_events[i].eventAction);
            // The next event moves to index `i`, which therefore stays. An index also survives a
            // callback that appends to the list, where an iterator might not.
            _events.erase(_events.begin() + static_cast<std::ptrdiff_t>(i));
            if (deliver) deliver();
        } else if (++waiting[type] > THRESHOLD) {
            // With 61 events waiting for one service, the 61st makes 61 > 60 and all 61 go; 60
            // would stay. Events behind this one wait for the next pass.
            DropWaiting(type, waiting[type]);
            return;
        } else {
            ++i;
        }
    }
}

void EventQueue::DropWaiting(EventToolTypes type, int count) {
    CustomLogger::Log("[EventQueue] '" + std::string(EnumName(type)) + "' tool'una ait init olmayan event sayisi " +
                          std::to_string(count) + " oldu! Siliniyor...",
                      CustomLogger::Red);
    auto dropped = std::erase_if(_events, [type](const QueueData& data) { return data.queueType == type; });
    CustomLogger::Log("Ayni toola ait " + std::to_string(dropped) + " adet init-olmayan event daha silindi.",
                      CustomLogger::Red);
}

}  // namespace game
