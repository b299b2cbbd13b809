#pragma once

#include <vector>

#include "table/board/SlotInterfaces.h"

namespace game {

class SlotController;
struct LevelValuesVirtual;
struct Target;

/// Turns the next table's definition, whose values are relative to the last reached target, into the level record.
struct NextTableTransition {
    float CalculateNextTableRewardAmount() const;
    /// Shifts all placed coins of the current record and returns the smallest value, at most `smallestValue`.
    int ManipulateCurrentLevelDataForNextLevel(int lastReachedTargetValue, int smallestValue,
                                               bool changeLastValues) const;
    /// Shifts the targets and makes the first one current.
    void CreateTargetListAndTargetSystem(const std::vector<Target>& targets, int lastReachedTargetValue) const;
    void SetNewTableAllValuesToSlotSystem(SlotController& controller) const;
    /// Retires the coin values below the new table's smallest coin.
    void RemoveCoinsFromCoinInfoSystem(int smallestValue) const;
    void RemoveCoinReferencesFromSlots(const CoinList& coins, SlotController& controller) const;
};

}  // namespace game
