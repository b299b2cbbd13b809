#pragma once

#include "features/analytics/SaveLoadLiveOps.h"
#include "reports/analytics/EventData.h"
#include "reports/analytics/PublisherProduct.h"

namespace game {

enum class MissionReport : uint8_t;

/// The missions of one live-ops feature: the publisher's reports and a custom event beside them, both with the feature's saved
/// numbers.
struct FeatureMission {
    LiveOpsMissionTypes Counters;
    const char* MissionType;
    const char* EventName;

    void Report(MissionReport report, const PublisherProducts& reward = {}) const;
    /// `details` come before the type.
    void SendEvent(const char* type, const EventData& details = {}) const;

    int GetStep() const { return SaveLoadLiveOps::GetStepId(Counters); }
    void SetStep(int value) const { SaveLoadLiveOps::SetStepId(Counters, value); }
    /// The next mission begins at its first attempt. The steps go on counting.
    void GoToNextMission() const;
};

}  // namespace game
