#pragma once

#include <vector>

#include "core/Enumerations.h"
#include "core/remote/RemoteTables.h"

namespace game {

/// A hand-made challenge level: its table, and how it is won and lost.
struct ChallengeLevelTablePropertiesScriptable {
    LevelHardnessEnum LevelHardness{};
    LevelHardnessEnum LevelHardnessForVisual{};  ///< what the player is told
    int UniqueID = 0;
    int UnlockLevel = 0;                ///< the coin number that opens the level
    int CompleteHardLevelToUnlock = 0;  ///< epic levels also need that many completed hard ones
    int UnlockMoneyAmount = 0;
    int MoneyRewardAmount = 0;
    int LevelThemeValue = 1;
    int SlotCount = 15;
    bool DealFeatureActive = false;
    bool MergeFeatureActive = false;
    bool ShuffleFeatureActive = false;
    bool MovementCounter = false;
    bool TimeCounter = false;
    bool TargetFeatureActive = false;  ///< won by merging up to the first target
    bool ClearTable = false;           ///< won by clearing all coins
    int MoveLeft = 0;
    float TimeLeft = 0;
    std::vector<Target> TargetList;
    std::vector<SlotScriptable> SlotInitialValues;

    FIELDS(LevelHardness, LevelHardnessForVisual, UniqueID, UnlockLevel, CompleteHardLevelToUnlock, UnlockMoneyAmount,
           MoneyRewardAmount, LevelThemeValue, SlotCount, DealFeatureActive, MergeFeatureActive, ShuffleFeatureActive,
           MovementCounter, TimeCounter, TargetFeatureActive, ClearTable, MoveLeft, TimeLeft, TargetList,
           SlotInitialValues)
};

}  // namespace game
