/*
 * Holds analytics deliveries as closures until their service is ready, then runs them in order of
 * arrival for each service. CheckEvents runs once a frame and puts cohort deliveries first: it
 * leaves ordinary events alone until a cohort delivery has been added, and again while one is
 * still undelivered. AddEventNow goes straight to ProcessEvents and so doesn't wait for cohorts. A
 * service that stays unready has its backlog dropped.
 */
#include "reports/analytics/EventQueue.h"

#include <map>

#include "core/CustomLogger.h"
#include "core/GlobalVariables.h"
#include "reports/analytics/Containment.h"
#include "reports/analytics/EventManager.h"
#include "services/Analytics.h"
#include "services/Services.h"

namespace game {

namespace {

constexpr int kMostInOneFrame = 400;

}  // namespace

void EventQueue::AddEvent(std::function<void()> eventAction, EventToolTypes type) {
    // HasRoom has to come first, as it also resets the count when a new frame begins. The 400th
    // event of a frame still gets in, the 401st is dropped silently; cohort events aren't counted.
    if (!HasRoom()) return;
    ++_addedInFrame;
    _events.push_back({std::move(eventAction), type});
}

void EventQueue::AddEventNow(std::function<void()> eventAction, EventToolTypes type) {
    AddEvent(std::move(eventAction), type);
    ProcessEvents();
}

void EventQueue::AddCohortEvent(std::function<void()> eventAction, EventToolTypes type) {
    _cohortEvents.push_back({std::move(eventAction), type});
}

bool EventQueue::HasRoom() {
    auto* queue = Instance();
    if (!queue) return true;
    if (std::exchange(queue->_frame, Time::FrameCount()) != Time::FrameCount()) queue->_addedInFrame = 0;
    return queue->_addedInFrame < kMostInOneFrame;
}

bool EventQueue::IsInitalized(EventToolTypes type) const {
    // Until the remote config is there and an EventManager exists, no service counts as ready,
    // whatever its own flag says.
    if (!GlobalVariables::FirebaseRemoteConfigData || !EventManager::Instance()) return false;
    switch (type) {
        case EventToolTypes::firebase: return FirebaseInitialized;
        case EventToolTypes::adjust: return AdjustInitialized;
        case EventToolTypes::bytebrew: return services::Services::Current().analytics->IsInitialized("bytebrew");
        case EventToolTypes::kestrune: return KestruneInitialized;
        case EventToolTypes::devtodev: return DevToDevInitialized;
        case EventToolTypes::gameanalytics: return GameAnalyticsInitialized;
    }
    return false;
}

void EventQueue::Send(EventToolTypes type, const std::string& event, const std::string& parameters) {
    services::Services::Current().analytics->Send(EnumName(type), event, parameters);
}

void EventQueue::CheckEvents() {
    if (!_cohortEvents.empty()) {
        ProcessCohortEvents();
        // Cleared even if no cohort delivery could go out yet; the list that isn't empty then
        // keeps ordinary events back in the next frames.
        _waitsForCohort = false;
    } else if (!_waitsForCohort) {
        ProcessEvents();
    }
}

void EventQueue::Deliver(std::vector<QueueData>& queue, std::size_t index) {
    // Moved to a local first, as the delivery may add events and make the vector reallocate while
    // it runs.
    std::function<void()> action = std::move(queue[index].eventAction);
    queue.erase(queue.begin() + static_cast<std::ptrdiff_t>(index));
    if (action) Contain(action);
}

// Stops at the first delivery whose service isn't ready, even if later ones could go.
void EventQueue::ProcessCohortEvents() {
    while (!_cohortEvents.empty() && IsInitalized(_cohortEvents.front().queueType)) Deliver(_cohortEvents, 0);
}

void EventQueue::ProcessEvents() {
    // A delivery may add another; the pass under way sees to it.
    if (_events.empty() || _isProcessing) return;
    ScopedFlag processing{_isProcessing};
    std::map<EventToolTypes, bool> isReady;
    std::map<EventToolTypes, int> waiting;
    for (std::size_t i = 0; i < _events.size();) {
        const EventToolTypes type = _events[i].queueType;
        // Asked once for each service in a pass. If the answer changed midway, later events would
        // overtake earlier ones that had been passed over.
        if (!isReady.contains(type)) isReady[type] = IsInitalized(type);
        if (isReady[type]) {
            Deliver(_events, i);
        } else if (++waiting[type] > THRESHOLD) {
            // With 61 adjust events and nothing else in the queue, `i` is 60 here; all 61 go and
            // `i` returns to 0.
            DropWaiting(type, waiting[type]);
            i -= THRESHOLD;  // as many of them stood before this one
            waiting[type] = 0;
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
