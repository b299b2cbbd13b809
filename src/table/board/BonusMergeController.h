#pragma once

#include "core/Engine.h"

namespace game {

/// Celebrates several slots merged by one press.
class BonusMergeController : public Singleton<BonusMergeController> {
public:
    /// 2, 3, or 4 and more slots have a text; any other count shows nothing.
    void OnSpawnBonusTextIndicator(int mergedSlotCount);
    static int GetGiveableEnergyAmount(int mergedSlotCount);
};

}  // namespace game
