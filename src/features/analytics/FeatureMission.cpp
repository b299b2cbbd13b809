/*
 * Reads a feature's saved mission, attempt and step numbers at each call and puts them into its
 * reports. The struct holds no counters itself, so a report about a mission that has ended must go
 * out before GoToNextMission.
 */
#include "features/analytics/FeatureMission.h"

#include "features/analytics/MissionsEventManager.h"
#include "reports/analytics/EventManager.h"

namespace game {

void FeatureMission::Report(MissionReport report, const PublisherProducts& reward) const {
    const EventData data{{"live_ops_data", EventData{{"step", GetStep()}}}};
    MissionsEventManager::Send(report, MissionType, SaveLoadLiveOps::GetMissionId(Counters),
                               SaveLoadLiveOps::GetAttemptId(Counters), data, reward);
}

// Without an event manager the event is dropped.
void FeatureMission::SendEvent(const char* type, const EventData& details) const {
    auto* events = EventManager::Instance();
    if (!events) return;
    EventData data{{"StepId", GetStep()},
                   {"MissionId", SaveLoadLiveOps::GetMissionId(Counters)},
                   {"AttemptNum", SaveLoadLiveOps::GetAttemptId(Counters)}};
    data.Add(details);
    data.Set("Type", type);
    events->SendCustomEvent(EventName, data, true);
}

void FeatureMission::GoToNextMission() const {
    // The old number must be saved before the increase, or it could no longer be read: leaving
    // mission 3 stores 3 as the last one.
    SaveLoadLiveOps::SetLastMissionId(Counters, SaveLoadLiveOps::GetMissionId(Counters));
    SaveLoadLiveOps::IncreaseMissionId(Counters);
    SaveLoadLiveOps::ResetAttempt(Counters);
}

}  // namespace game
