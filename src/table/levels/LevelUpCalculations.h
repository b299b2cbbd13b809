#pragma once

#include <utility>
#include <vector>

#include "table/levels/CheckPointInfo.h"

namespace game {

class LevelUpActivationSCO;

/// Arithmetic of checkpoint lists that repeat from a loop start on.
struct LevelUpCalculations {
    /// Position of the entry at which the list repeats: the first real checkpoint of coin number 34, or -1.
    static int GetLoopStartPointForStagesIndex(const std::vector<CheckPointInfo>& list);
    /// Position in the list and number of repetitions, for an index past its end.
    static std::pair<int, int> CalculateCPIndexForTableLoop(int index, int loopStart, int listCount);
    /// The row of a balance table that serves a stage. The tables repeat by this rule, which differs from the one above.
    static int CalculateCheckPointIndex(int stage, int loopStart, int listCount);
    /// The first level that a player begins with that coin number opened.
    static int GetRealCheckPointByLastOpenedCoin(const std::vector<CheckPointInfo>& realList, int coinNumber);
};

/// The saved counters of the player's way along the checkpoints.
struct CheckPointCounters {
    int CheckPointStage = 1;
    int CheckPointRealStage = 1;
    int LastReachedCheckPointRealStageIndex = 0;
    friend bool operator==(const CheckPointCounters&, const CheckPointCounters&) = default;
};

/// The counters of somebody who has opened that coin number and has so many coins of it.
CheckPointCounters MigrateCheckPoints(const LevelUpActivationSCO& list, int coinNumber, int coinCount,
                                      const CheckPointCounters& before);

}  // namespace game
