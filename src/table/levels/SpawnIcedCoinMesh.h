#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

class SlotController;

/// Covers each group of iced coins with ice that merges elsewhere melt.
class SpawnIcedCoinMesh : public Component {
public:
    /// Covers the slot's bare groups at once, all with the same counter.
    void SpawnIcedMesh(SlotController& controller, int slotIndex, int counter);
    /// `counters` holds one number for each iced group of the slot, bottom to top. Shows after 0.7 s.
    void SpawnIcedMesh(SlotController& controller, int slotIndex, std::vector<int> counters);
};

}  // namespace game
