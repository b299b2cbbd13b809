/*
 * Sends the impression analytics its settings through the queue and then marks it there as
 * initialized.
 */
#include "reports/analytics/DTDManager.h"

#include "reports/analytics/Containment.h"
#include "reports/analytics/EventData.h"
#include "reports/analytics/EventQueue.h"

namespace game {

void DTDManager::InitializeDTD(bool appTrackStatus) {
    constexpr const char* kApplication = "6f1c2a54-93be-4d07-8a41-5be07c3fd912";
    const EventData settings{{"ChildPrivacy", true}, {"Tracking", appTrackStatus}, {"Application", kApplication}};
    // Contain ends a std::exception here, so the flag below is set even then.
    Contain([&] { EventQueue::Send(EventQueue::EventToolTypes::devtodev, "Initialize", settings.Json()); });
    if (auto* queue = EventQueue::Instance()) queue->DevToDevInitialized = true;
}

}  // namespace game
