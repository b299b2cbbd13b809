#pragma once

#include "core/Engine.h"

namespace game {

/// Small icons that fly from where a reward came from to the counter that holds it. They are decoration: whoever shows
/// them grants the reward.
class MoneyVirtualController : public Singleton<MoneyVirtualController> {
public:
    void SpawnMoneyVirtualAndSet(const Pose& /*spawnPoint*/, int /*count*/, float /*duration*/) {}
    void SpawnShieldAndSetForCanvas(vec3 /*screenPoint*/, int /*count*/, GameObject* /*parent*/, float /*duration*/) {}
    void SpawnBadgeVirtualAndSetForCanvas(vec3 /*screenPoint*/, int /*count*/, GameObject* /*parent*/, float /*duration*/) {}
};

}  // namespace game
