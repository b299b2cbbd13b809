#pragma once

#include <string>

#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

/// Tells the publisher of the missions of live-ops features, at once and whether its service is ready or not.
struct MissionsEventManager {
    static void Send(MissionReport report, const std::string& missionType, int missionId, int missionAttempt,
                     const EventData& additionalData, const PublisherProducts& reward = {});
};

}  // namespace game
