/*
 * Copies targets into a new list and decides how much of their progress comes along.
 */
#include "table/levels/CreateTargetListValues.h"

#include "core/GlobalVariables.h"

namespace game {

std::vector<Target> CreateTargetListValues::SetMultipleTargetValue(const std::vector<Target>& previous) {
    std::vector<Target> targets;
    for (const Target& target : previous)
        targets.emplace_back(target.targetNumberValue, target.isTargetReached, target.requiredItemCountForTargetReach);
    return targets;
}

std::vector<Target> CreateTargetListValues::SetMultipleTargetValueAfterRestart(const std::vector<Target>& previous) {
    // The copy has the same length and order as the source, so one index serves both lists below.
    std::vector<Target> targets = SetMultipleTargetValue(previous);
    bool keepsProgress = GlobalVariables::RestartType == RestartType::RestartFromCheckpoint;
    for (std::size_t i = 0; i < targets.size(); ++i) {
        targets[i].isTargetReached = keepsProgress && previous[i].isTargetReached;
        targets[i].countForTargetReach = keepsProgress ? previous[i].countForTargetReach : 0;
    }
    return targets;
}

}  // namespace game
