#pragma once

#include <memory>
#include <vector>

#include "core/Engine.h"

namespace game {

class CoinBase;
class LevelValuesVirtual;
class SlotController;
struct Target;

/// Turns the next table's definition, whose values are relative to the last reached target, into the level record.
class NextTableTransition {
public:
    float CalculateNextTableRewardAmount() const;
    /// Shifts all placed coins of the current record and returns the smallest value, at most `smallestValue`.
    int ManipulateCurrentLevelDataForNextLevel(LevelValuesVirtual& data, int lastReachedTargetValue, int smallestValue, bool changeLastValues);
    void CreateTargetListAndTargetSystem(const std::vector<std::shared_ptr<Target>>& targets, int lastReachedTargetValue);
    std::vector<std::shared_ptr<Target>> SetCalculatedTargetList(const std::vector<std::shared_ptr<Target>>& targets, int lastReachedTargetValue);
    void SetNewTableAllValuesToSlotSystem(SlotController& controller);
    /// Retires the coin values below the new table's smallest coin.
    void RemoveCoinsFromCoinInfoSystem(int smallestValue);
    void RemoveCoinReferencesFromSlots(const std::vector<Ref<CoinBase>>& coins, SlotController& controller);
};

}  // namespace game
