#pragma once

#include <cstdint>
#include <functional>
#include <vector>

#include "core/Engine.h"

namespace game {

/// Keeps analytics deliveries until the service that they go to is ready. Survives scene loads.
class EventQueue : public Singleton<EventQueue> {
public:
    enum class EventToolTypes : uint8_t { firebase, adjust, bytebrew, kestrune, devtodev, gameanalytics };

    bool FirebaseInitialized = false;
    bool AdjustInitialized = false;
    bool KestruneInitialized = false;
    bool DevToDevInitialized = false;
    bool GameAnalyticsInitialized = false;

    void OnCreated() override { Object().KeepAcrossScenes(); }
    void OnFrame() override { CheckEvents(); }

    /// Delivered in order with the others of its service, at the latest in the next frame in which that is ready. The first
    /// cohort delivery opens the way for all of these.
    void AddEvent(std::function<void()> eventAction, EventToolTypes type);
    /// The same, and at once when the service is ready.
    void AddEventNow(std::function<void()> eventAction, EventToolTypes type);
    /// Delivered before all others, strictly in order.
    void AddCohortEvent(std::function<void()> eventAction, EventToolTypes type);

    /// Delivers whatever can be delivered now.
    void ProcessEvents();

    bool IsInitalized(EventToolTypes type) const;
    /// False while one frame makes more events than anybody will read, as when a year of refilled hearts is caught up. Whatever
    /// is reported then is left out.
    static bool HasRoom();

    /// Hands an event to its service at once; a failure reaches the caller.
    static void Send(EventToolTypes type, const std::string& event, const std::string& parameters);

private:
    struct QueueData {
        std::function<void()> eventAction;
        EventToolTypes queueType;
    };
    void CheckEvents();
    void ProcessCohortEvents();
    /// Takes the delivery out before it runs, so that one that fails isn't tried for ever.
    static void Deliver(std::vector<QueueData>& queue, std::size_t index);
    void DropWaiting(EventToolTypes type, int count);

    /// More than this many waiting for one service are given up.
    static constexpr int THRESHOLD = 60;

    std::vector<QueueData> _events;
    std::vector<QueueData> _cohortEvents;
    bool _waitsForCohort = true;
    bool _isProcessing = false;
    uint64_t _frame = 0;
    int _addedInFrame = 0;
};

}  // namespace game
