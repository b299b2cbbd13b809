#include "table/levels/LevelUpCalculations.h"

#include <algorithm>

namespace game {

namespace {
constexpr int kLoopStartCoinNumber = 34;
}

int LevelUpCalculations::GetLoopStartPointForStagesIndex(const std::vector<CheckPointInfo>& list) {
    auto start = std::ranges::find_if(list, [](const CheckPointInfo& point) {
        return point.CoinNumber == kLoopStartCoinNumber && point.IsRealCheckPoint;
    });
    return start == list.end() ? -1 : static_cast<int>(start - list.begin());
}

std::pair<int, int> LevelUpCalculations::CalculateCPIndexForTableLoop(int index, int loopStart, int listCount) {
    int beyond = index - listCount;
    int loopLength = listCount - loopStart;
    return {loopStart + beyond % loopLength, beyond / loopLength};
}

int LevelUpCalculations::CalculateCheckPointIndex(int stage, int loopStart, int listCount) {
    int loopLength = listCount - loopStart - 1;
    if (stage <= listCount || loopLength <= 0) return stage;
    return loopStart + 2 + (stage - listCount - 1) % loopLength;
}

int LevelUpCalculations::GetRealCheckPointByLastOpenedCoin(const std::vector<CheckPointInfo>& realList,
                                                           int coinNumber) {
    auto next = std::ranges::find_if_not(realList, [coinNumber](const CheckPointInfo& point) {
        return point.CoinNumber < coinNumber || (point.CoinNumber == coinNumber && point.PointNumber <= coinNumber);
    });
    return static_cast<int>(next - realList.begin()) - 1;
}

}  // namespace game
