#pragma once

#include <vector>

#include "engine/Record.h"

namespace game {

/// A coin number that the player has to open, possibly several times.
struct Target {
    bool isTargetReached = false;
    int targetNumberValue = 0;
    int requiredItemCountForTargetReach = 0;
    int countForTargetReach = 0;  ///< the items counted so far

    Target() = default;
    /// The required count is kept within 1 and 9999.
    Target(int targetNumber, bool isReached, int requiredItemCount);

    bool GetTargetReachCondition() const { return countForTargetReach >= requiredItemCountForTargetReach; }
    /// Copies the reached flag and the number only.
    void CopyFrom(const Target& other);
    /// Counts one item; true once the target is reached.
    bool IncreaseTargetCounter();

    FIELDS(isTargetReached, targetNumberValue, requiredItemCountForTargetReach, countForTargetReach)
};

/// The targets of the table, or of the challenge level, that is being played. Those that are asked for and don't exist
/// are null.
struct TargetSystem {
    std::vector<Target> targets;

    void SetAllTargets(const std::vector<Target>& more) { targets.insert(targets.end(), more.begin(), more.end()); }
    void AddTarget(int number) { targets.emplace_back(number, false, 1); }
    std::vector<Target>& GetTargets() { return targets; }
    Target* GetFirstTarget() { return GetTargetByGivenIndex(0); }
    Target* GetLastTarget() { return GetTargetByGivenIndex(static_cast<int>(targets.size()) - 1); }
    Target* GetTargetByGivenIndex(int index);
    Target* GetCurrentTarget(int index) { return GetTargetByGivenIndex(index); }
    /// Those around the current target of the level record.
    Target* GetPreviousTarget();
    Target* GetNextTarget();
};

}  // namespace game
