#pragma once

#include "core/Engine.h"

namespace game {

enum class MergeRewardIndicatorTypes : uint8_t {
    MoneyIndicatorInCanvas,
    MoneyIndicatorInWorld,
    EnergyIndicatorInCanvas,
    EnergyIndicatorInWorld,
    SkipItIndicatorInCanvas,
    SkipItIndicatorInWorld,
    SkipItUseIndicatorInCanvas,
    HeartIndicatorInCanvas,
    BadgeIndicatorInCanvas
};
using AfterMergeIndicatorTypes = MergeRewardIndicatorTypes;

/// Shows for a moment what was earned or used: "+35" swells, drifts away and fades.
class AfterMergeIndicatorsController : public Singleton<AfterMergeIndicatorsController> {
public:
    /// The positions are of the world, or of the canvas that `parent` belongs to. Coupons fly to the target. Energy and
    /// badges have no label.
    void SpawnAfterMergeIndicator(MergeRewardIndicatorTypes type, float amount, vec3 position, GameObject* parent,
                                  vec3 target = vec3(0));
};

}  // namespace game
