/*
 * Keeps the player's records in step with the list of challenge levels and answers questions about
 * them. Records are found by position alone, so the order id must match both the index in
 * LevelDatas and the index in the level list. Refresh copies the conditions into the records
 * first, because GetUnlockableLevels reads them from there.
 */
#include "features/challenge/ChallengeGameData.h"

#include <algorithm>

#include "features/challenge/ChallengeLevelTablePropertiesScriptable.h"

namespace game {

using Progress = ChallengeLevelTypeEnum;

void ChallengeLevelInfo::MarkFailed() {
    if (levelProgressEnum == Progress::Complete) return;
    levelProgressEnum = Progress::Failed;
    IsCompleted = false;
}

void ChallengeLevelInfo::MarkCompleted() {
    levelProgressEnum = Progress::Complete;
    IsCompleted = true;
}

ChallengeLevelInfo* ChallengeLevelData::GetLevelDataByGivenOrderID(int orderID) {
    return orderID >= 0 && orderID < static_cast<int>(LevelDatas.size())
               ? &LevelDatas[static_cast<std::size_t>(orderID)]
               : nullptr;
}

int ChallengeLevelData::GetCompletedHardLevelCount() const {
    return static_cast<int>(std::ranges::count_if(LevelDatas, [](const auto& level) {
        return level.levelHardness == LevelHardnessEnum::Hard && level.IsCompleted;
    }));
}

std::vector<int> ChallengeLevelData::GetUnlockableLevels(int openedCoinNumber) const {
    const int hardLevels = GetCompletedHardLevelCount();
    std::vector<int> open;
    for (std::size_t i = 0; i < LevelDatas.size(); ++i) {
        const ChallengeLevelInfo& level = LevelDatas[i];
        const bool isEpic = level.levelHardness == LevelHardnessEnum::Epic;
        // Epic levels must meet both conditions: with two hard levels completed, one that asks for
        // three stays closed at any coin number.
        if (openedCoinNumber >= level.UnlockLevel && (!isEpic || hardLevels >= level.CompleteHardLevelToUnlock))
            open.push_back(static_cast<int>(i));
    }
    return open;
}

void ChallengeLevelData::Refresh(const std::vector<ChallengeLevelTablePropertiesScriptable>& levels,
                                 int openedCoinNumber) {
    // Taken before the resize, to tell the player's records from new ones: with 8 records and 10
    // levels, only positions 8 and 9 are set up from scratch.
    const std::size_t known = std::min(LevelDatas.size(), levels.size());
    LevelDatas.resize(levels.size());
    for (std::size_t i = 0; i < levels.size(); ++i) {
        ChallengeLevelInfo& record = LevelDatas[i];
        record.UnlockLevel = levels[i].UnlockLevel;
        record.CompleteHardLevelToUnlock = levels[i].CompleteHardLevelToUnlock;
        // A known record keeps its hardness and progress.
        if (i < known) continue;
        record.levelHardness = levels[i].LevelHardness;
        record.levelProgressEnum = Progress::Disable;
    }
    // A second pass, since the conditions of all records must be in place first. Known levels that
    // have come open meanwhile keep the progress they had.
    for (int open : GetUnlockableLevels(openedCoinNumber))
        if (static_cast<std::size_t>(open) >= known)
            LevelDatas[static_cast<std::size_t>(open)].levelProgressEnum = Progress::NewChallenge;
}

int ChallengeLevelData::GetLevelText(int orderID, LevelHardnessEnum hardness) const {
    if (orderID < 0 || orderID >= static_cast<int>(LevelDatas.size())) return -1;
    if (LevelDatas[static_cast<std::size_t>(orderID)].levelHardness != hardness) return -1;
    // Counts the levels of this hardness that come before: for Hard, Epic, Hard the order id 2
    // gives 1.
    return static_cast<int>(std::ranges::count(LevelDatas.begin(), LevelDatas.begin() + orderID, hardness,
                                               &ChallengeLevelInfo::levelHardness));
}

}  // namespace game
