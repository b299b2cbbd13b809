/*
 * Measures how far a player has come along a checkpoint list and maps positions past its end back
 * into it. The counting stops at the first checkpoint that is not passed, so it relies on lists
 * that ascend by coin number and then by point number. MigrateCheckPoints builds on this to work
 * out all saved counters anew.
 */
#include "table/levels/LevelUpCalculations.h"

#include <algorithm>

#include "table/levels/LevelUpActivationSCO.h"

namespace game {

namespace {

constexpr int kLoopStartCoinNumber = 34;

bool IsPassed(const CheckPointInfo& point, int coinNumber, int coinCount) {
    // With coin number 8 and 5 coins, a checkpoint at 8 and 5 is passed, one at 8 and 6 is not,
    // and any at number 7 is.
    return point.CoinNumber < coinNumber || (point.CoinNumber == coinNumber && coinCount >= point.PointNumber);
}

int CountPassed(const std::vector<CheckPointInfo>& list, int coinNumber, int coinCount) {
    auto next = std::ranges::find_if_not(
        list, [&](const CheckPointInfo& point) { return IsPassed(point, coinNumber, coinCount); });
    return static_cast<int>(next - list.begin());
}

}  // namespace

int LevelUpCalculations::GetLoopStartPointForStagesIndex(const std::vector<CheckPointInfo>& list) {
    auto start = std::ranges::find_if(list, [](const CheckPointInfo& point) {
        return point.CoinNumber == kLoopStartCoinNumber && point.IsRealCheckPoint;
    });
    return start == list.end() ? -1 : static_cast<int>(start - list.begin());
}

std::pair<int, int> LevelUpCalculations::CalculateCPIndexForTableLoop(int index, int loopStart, int listCount) {
    // With 40 entries and loop start 30, index 52 lies 12 beyond the end, which gives position 32
    // and one full loop.
    int beyond = index - listCount;
    int loopLength = listCount - loopStart;
    return {loopStart + beyond % loopLength, beyond / loopLength};
}

int LevelUpCalculations::CalculateCheckPointIndex(int stage, int loopStart, int listCount) {
    // Stages count from 1. With 40 rows and loop start 30 the loop has 9 rows: stage 41 gets row
    // 32, stage 49 row 40 and stage 50 row 32 again. A loop start of -1 repeats the whole table
    // from row 1.
    int loopLength = listCount - loopStart - 1;
    if (stage <= listCount || loopLength <= 0) return stage;
    return loopStart + 2 + (stage - listCount - 1) % loopLength;
}

int LevelUpCalculations::GetRealCheckPointByLastOpenedCoin(const std::vector<CheckPointInfo>& realList,
                                                           int coinNumber) {
    const auto passed =
        std::ranges::count_if(realList, [coinNumber](const auto& point) { return point.CoinNumber <= coinNumber; });
    return static_cast<int>(passed) + 1;
}

CheckPointCounters MigrateCheckPoints(const LevelUpActivationSCO& list, int coinNumber, int coinCount,
                                      const CheckPointCounters& before) {
    const auto& flat = list.GetFlatList();
    int passed = CountPassed(flat, coinNumber, coinCount);
    if (passed < static_cast<int>(flat.size())) {
        auto passedReal = std::count_if(flat.begin(), flat.begin() + passed,
                                        [](const auto& point) { return point.IsRealCheckPoint; });
        // The stages count from 1, while the last counter is an index into the real list: 10
        // passed with 4 real ones give 11, 5 and 4.
        return {passed + 1, static_cast<int>(passedReal) + 1,
                CountPassed(list.GetFlatListRealPoints(), coinNumber, coinCount)};
    }
    // Past the end the list repeats; go on from where the player was.
    constexpr int kMostSteps = 1000;
    // This walk only moves forward, so the stages never drop below the saved ones. The branch
    // above ignores the saved ones and may lower them.
    int index = before.CheckPointStage - 1;
    int realIndex = before.CheckPointRealStage - 1;
    for (int step = 0; step < kMostSteps; ++step, ++index) {
        auto point = list.GetLevelUpPoint(index);
        if (!point || !IsPassed(*point, coinNumber, coinCount)) break;
        realIndex += point->IsRealCheckPoint;
    }
    return {index + 1, realIndex + 1, realIndex};
}

}  // namespace game
