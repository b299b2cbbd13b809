/*
 * Creates one object that holds the integration and the installation reports, sends those reports
 * on its first frame and then asks the attribution service for the device id. An id that isn't
 * empty is stored globally, marked in the queue and announced to listeners, in that order. Partner
 * events for completed levels are sent separately and carry the stored id.
 */
#include "reports/analytics/AdjustIntegration.h"

#include <cstdio>

#include "core/CustomLogger.h"
#include "core/EventTypes.h"
#include "core/GlobalVariables.h"
#include "reports/analytics/ABAndAttCustomEvent.h"
#include "reports/analytics/Containment.h"
#include "reports/analytics/EventData.h"
#include "reports/analytics/EventQueue.h"
#include "services/Attribution.h"
#include "services/Services.h"

namespace game {

namespace {

constexpr const char* kPartnerToken = "prtnr1";

}  // namespace

void AdjustIntegration::AddOnce() {
    if (Instance()) return;
    GameObject::Create("AdjustIntegration", nullptr, [](GameObject& object) {
        // Both components share one object, since OnFirstFrame looks for the reports there and
        // relies on finding them.
        object.Add<AdjustIntegration>();
        object.Add<ABAndAttCustomEvent>();
    });
}

void AdjustIntegration::OnFirstFrame() {
    auto& reports = *Object().Get<ABAndAttCustomEvent>();
    reports.SendAttribution();
    reports.SendABEvents();
    AdjustIDInitialized();
}

void AdjustIntegration::AdjustIDInitialized() {
    CustomLogger::Log("Waiting for Adjust initializing!", CustomLogger::Yellow);
    services::Services::Current().attribution->AskDeviceId([](const std::string& id) {
        if (id.empty()) return CustomLogger::Log("Failed to retrieve Adjust ID!", CustomLogger::Red);
        // The identity itself is nobody's business who reads the log.
        CustomLogger::Log("Adjust is initialized!", CustomLogger::Green);
        // Stored before the flag and the event, so whoever reacts to either already finds the id.
        GlobalVariables::AdjustID = id;
        if (auto* queue = EventQueue::Instance()) queue->AdjustInitialized = true;
        Raise(EventTypes::ADJUST_INITIALIZED);
    });
}

void AdjustIntegration::CompleteLevelPartnerEvent(int levelNumber) {
    char level[16];
    // Pads to four digits, so level 7 becomes 0007.
    std::snprintf(level, sizeof level, "%04d", levelNumber);
    const EventData data{
        {"Token", kPartnerToken}, {"level_complete", std::string(level)}, {"user_id", GlobalVariables::AdjustID}};
    Contain([&data] { EventQueue::Send(EventQueue::EventToolTypes::adjust, "partner", data.Json()); });
}

}  // namespace game
