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

    void OnCreated() override;
    void OnFrame() override { ProcessEvents(); }

    /// Delivered in order with the others of its service, at the latest in the next frame in which that is ready.
    void AddEvent(std::function<void()> eventAction, EventToolTypes type);
    /// The same, and at once when the service is ready.
    void AddEventNow(std::function<void()> eventAction, EventToolTypes type);
    static bool IsInitalized(EventToolTypes type);

private:
    struct QueueData {
        std::function<void()> eventAction;
        EventToolTypes queueType;
    };
    void ProcessEvents();
    void DropWaiting(EventToolTypes type, int count);

    /// More than this many waiting for one service are given up.
    static constexpr int THRESHOLD = 60;

    std::vector<QueueData> _events;
};

}  // namespace game
