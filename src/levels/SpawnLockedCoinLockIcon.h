#pragma once

#include "core/Engine.h"

namespace engine {
class Material;
}

namespace game {

class SlotController;

/// Gives each group of locked coins its lock.
class SpawnLockedCoinLockIcon : public Component {
public:
    /// Shows after 0.7 s.
    void SpawnLockedCoinLockIcons(SlotController& controller, int slotIndex, Ref<Material> material = nullptr);
};

}  // namespace game
