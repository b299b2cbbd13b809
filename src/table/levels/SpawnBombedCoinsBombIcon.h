#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

class SlotController;

/// Gives each group of bombed coins its bomb with the moves that remain.
class SpawnBombedCoinsBombIcon : public Component {
public:
    /// `counters` holds one number for each bombed group of the slot, bottom to top. Shows after 0.7 s.
    void SpawnBombedCoinsBombIcons(SlotController& controller, int slotIndex, std::vector<int> counters);
};

}  // namespace game
