#pragma once

#include "core/Engine.h"

namespace game {

class SlotWood;

/// The hammer head that a merge sends to a wooden cover.
class WoodCrusherMovement : public Component {
public:
    /// Flies from where it is to the covers of that slot, hits them and vanishes.
    void FlyTo(SlotWood& slotWood);

private:
    Tween _flight;
};

}  // namespace game
