#pragma once

#include <utility>
#include <vector>

#include "table/levels/CheckPointInfo.h"

namespace game {

/// Arithmetic of checkpoint lists that repeat from a loop start on.
struct LevelUpCalculations {
    /// Position of the entry at which the list repeats: the first real checkpoint of coin number 34, or -1.
    static int GetLoopStartPointForStagesIndex(const std::vector<CheckPointInfo>& list);
    /// Position in the list and number of repetitions, for an index past its end.
    static std::pair<int, int> CalculateCPIndexForTableLoop(int index, int loopStart, int listCount);
    /// The row of a balance table that serves a stage. The tables repeat by this rule, which differs from the one above.
    static int CalculateCheckPointIndex(int stage, int loopStart, int listCount);
    static int GetRealCheckPointByLastOpenedCoin(const std::vector<CheckPointInfo>& realList, int coinNumber);
};

}  // namespace game
