/*
 * Builds a Mission from a feature's type and numbers and hands it to the publisher's service
 * inside Contain.
 */
#include "features/analytics/MissionsEventManager.h"

#include "reports/analytics/Containment.h"

namespace game {

void MissionsEventManager::Send(MissionReport report, const std::string& missionType, int missionId, int missionAttempt,
                                const EventData& additionalData, const PublisherProducts& reward) {
    // Type "piggy_bank" with id 3 gives the name "piggy_bank_3".
    const Mission mission{missionType, missionType + '_' + std::to_string(missionId), missionId, missionAttempt};
    // A reward passed with another kind of report is left out.
    const bool canReward = report == MissionReport::MissionCompleted || report == MissionReport::MissionStep;
    Contain([&] {
        KestruneCustomEvent::SendMission(report, mission, additionalData,
                                         canReward ? EventData{{"Reward", reward}} : EventData());
    });
}

}  // namespace game
