#pragma once

#include "core/Engine.h"

namespace game {

enum class AfterMergeIndicatorTypes { MoneyIndicatorInWorld, MoneyIndicatorInCanvas };

/// Shows for a moment what a merge has earned.
class AfterMergeIndicatorsController : public Singleton<AfterMergeIndicatorsController> {
public:
    void SpawnAfterMergeIndicator(AfterMergeIndicatorTypes /*type*/, float /*amount*/, vec3 /*position*/, vec3 /*target*/,
                                  GameObject* /*parent*/) {}
};

}  // namespace game
