/*
 * Flattens the authored checkpoints into one list of them all and one of the real ones, and
 * answers lookups by index. An index past the end of a list is served by repeating its tail from
 * the loop start, with raised coin numbers. Execute has to run first, because lookups on empty
 * lists find nothing.
 */
#include "table/levels/LevelUpActivationSCO.h"

#include <algorithm>

#include "table/levels/LevelUpCalculations.h"

namespace game {

namespace {

// Each repetition of a list asks for coins that many numbers higher.
constexpr int kCoinNumbersPerLoop = 9;

std::optional<CheckPointInfo> Find(const std::vector<CheckPointInfo>& list, int loopStart, int index) {
    int count = static_cast<int>(list.size());
    if (index < 0 || count == 0) return std::nullopt;
    if (index < count) return list[index];
    auto [position, loops] = LevelUpCalculations::CalculateCPIndexForTableLoop(index, loopStart, count);
    CheckPointInfo point = list[position];
    // The loops count from 0, so the first repetition already adds 9. With 40 entries and loop
    // start 30, index 45 takes entry 35 with 9 added, and index 52 takes entry 32 with 18 added.
    point.CoinNumber += kCoinNumbersPerLoop * (loops + 1);
    return point;
}

}  // namespace

void LevelUpActivationSCO::Execute() {
    if (_flatList.empty())
        for (const LevelUpPoints& points : LevelUpPointsList)
            for (const LevelUpPointData& point : points.PointsList)
                _flatList.push_back({points.CoinNumber, point.PointNumber, point.IsRealCheckPoint});
    if (_realList.empty())
        std::ranges::copy_if(_flatList, std::back_inserter(_realList), &CheckPointInfo::IsRealCheckPoint);

    // The two loop starts are positions in different lists, so neither can stand for the other.
    LoopStartPointForStagesIndex = LevelUpCalculations::GetLoopStartPointForStagesIndex(_flatList);
    LoopStartPointForRealStagesIndex = LevelUpCalculations::GetLoopStartPointForStagesIndex(_realList);
}

std::optional<CheckPointInfo> LevelUpActivationSCO::GetLevelUpPoint(int index) const {
    return Find(_flatList, LoopStartPointForStagesIndex, index);
}

std::optional<CheckPointInfo> LevelUpActivationSCO::GetRealLevelUpPoint(int index) const {
    return Find(_realList, LoopStartPointForRealStagesIndex, index);
}

std::optional<CheckPointInfo> LevelUpActivationSCO::GetSpesificStageItem(int stage) const {
    // A stage past the end gets the last entry here, without any repetition.
    int position = std::min(stage, static_cast<int>(_flatList.size())) - 1;
    if (position < 0) return std::nullopt;
    return _flatList[position];
}

int LevelUpActivationSCO::GetRealCheckPointNumberWithSubCheckPointData(const CheckPointInfo& checkPoint) const {
    auto found = std::ranges::find_if(_realList, [&](const CheckPointInfo& point) {
        return point.CoinNumber == checkPoint.CoinNumber && point.PointNumber == checkPoint.PointNumber;
    });
    // Position 0 is the checkpoint of real stage 1, and passing it leads to stage 2; hence the 2.
    return found == _realList.end() ? 1 : static_cast<int>(found - _realList.begin()) + 2;
}

}  // namespace game
