#pragma once

#include "core/Engine.h"

namespace game {

class SlotController;

/// Ties a rope round each group of 2 to 10 sticked coins that has none yet.
class SpawnStickRope : public Component {
public:
    void SpawnRope(SlotController& controller, int slotIndex);
};

}  // namespace game
