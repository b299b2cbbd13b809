#pragma once

#include "core/Engine.h"

namespace game {

enum class MergeRewardIndicatorTypes { MoneyIndicatorInCanvas, MoneyIndicatorInWorld };
using AfterMergeIndicatorTypes = MergeRewardIndicatorTypes;

/// Shows for a moment what a merge has earned: "+35" swells, drifts upwards and fades.
class AfterMergeIndicatorsController : public Singleton<AfterMergeIndicatorsController> {
public:
    /// The position is one of the world, or of the canvas that `parent` belongs to.
    void SpawnAfterMergeIndicator(MergeRewardIndicatorTypes type, float amount, vec3 position, vec3 target,
                                  GameObject* parent);
};

}  // namespace game
