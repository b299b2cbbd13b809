/*
 * Counts the items toward a target and finds targets by position. The lookups go through
 * GetTargetByGivenIndex, whose range check gives null for the neighbour before the first target or
 * after the last.
 */
#include "core/records/Target.h"

#include "core/CurrentGame.h"
#include "core/Engine.h"
#include "core/records/LevelValuesVirtual.h"

namespace game {

Target::Target(int targetNumber, bool isReached, int requiredItemCount)
    : isTargetReached(isReached),
      targetNumberValue(targetNumber),
      requiredItemCountForTargetReach(Clamp(requiredItemCount, 1, 9999)) {}

void Target::CopyFrom(const Target& other) {
    // The two counts keep their own values, so the copied flag says nothing about this target's
    // progress.
    isTargetReached = other.isTargetReached;
    targetNumberValue = other.targetNumberValue;
}

bool Target::IncreaseTargetCounter() {
    // The clamp stops at the required count: with 3 required, a fourth call stays at 3 and returns
    // true again.
    countForTargetReach = Clamp(countForTargetReach + 1, 0, requiredItemCountForTargetReach);
    bool isReached = GetTargetReachCondition();
    if (isReached) isTargetReached = true;
    return isReached;
}

Target* TargetSystem::GetTargetByGivenIndex(int index) {
    return index >= 0 && index < static_cast<int>(targets.size()) ? &targets[index] : nullptr;
}

Target* TargetSystem::GetPreviousTarget() { return GetTargetByGivenIndex(Level().CurrentTargetIndex - 1); }

Target* TargetSystem::GetNextTarget() { return GetTargetByGivenIndex(Level().CurrentTargetIndex + 1); }

}  // namespace game
