#pragma once

#include "core/Engine.h"

namespace game {

class SlotController;
struct CoinMaterial;

/// Gives each group of locked coins its lock.
class SpawnLockedCoinLockIcon : public Component {
public:
    /// Shows after 0.7 s.
    void SpawnLockedCoinLockIcons(SlotController& controller, int slotIndex, const CoinMaterial* material = nullptr);
};

}  // namespace game
