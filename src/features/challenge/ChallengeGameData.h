#pragma once

#include <vector>

#include "core/Enumerations.h"
#include "engine/Record.h"

namespace game {

struct ChallengeLevelTablePropertiesScriptable;

/// What the player has done in one challenge level.
struct ChallengeLevelInfo {
    int UnlockLevel = 0;
    int PlayedCount = 0;
    int CompleteHardLevelToUnlock = 0;
    bool IsCompleted = false;
    LevelHardnessEnum levelHardness{};
    ChallengeLevelTypeEnum levelProgressEnum{};

    /// A level that is completed once stays so.
    void MarkFailed();
    void MarkCompleted();

    FIELDS(UnlockLevel, PlayedCount, CompleteHardLevelToUnlock, IsCompleted, levelHardness, levelProgressEnum)
};

/// One record for each level, at the level's position.
struct ChallengeLevelData {
    std::vector<ChallengeLevelInfo> LevelDatas;

    /// None without a record there.
    ChallengeLevelInfo* GetLevelDataByGivenOrderID(int orderID);
    /// The records follow the levels: new ones are added, spare ones go, and what a level asks for is taken over.
    void Refresh(const std::vector<ChallengeLevelTablePropertiesScriptable>& levels, int openedCoinNumber);
    /// Positions of the levels that the player may play, finished ones included.
    std::vector<int> GetUnlockableLevels(int openedCoinNumber) const;
    int GetCompletedHardLevelCount() const;
    /// The place of a level among those of its hardness, from 0; -1 without a record.
    int GetLevelText(int orderID, LevelHardnessEnum hardness) const;

    FIELDS(LevelDatas)
};

/// What the challenge mode remembers of the player.
struct ChallengeGameData {
    ChallengeLevelData ChallangeLevelData;
    int ChallengeLevelCompleteCount = 0;
    int ChallengeLevelGiftCount = 0;
    bool FreeMoveUnLocked = false;
    bool ReverseUnLocked = false;
    int FailCountAfterCBundleOffer = 0;
    int CBundleOfferCount = 0;

    FIELDS(ChallangeLevelData, ChallengeLevelCompleteCount, ChallengeLevelGiftCount, FreeMoveUnLocked, ReverseUnLocked,
           FailCountAfterCBundleOffer, CBundleOfferCount)
};

}  // namespace game
