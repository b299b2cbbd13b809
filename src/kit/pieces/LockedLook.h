#pragma once

#include "core/Engine.h"

namespace game::kit {

/// Lets the colours fade from a button that can't be pressed.
class LockedLook : public Component {
public:
    void OnEnabled() override { StartSteps(Follow()); }

private:
    StepSequence Follow();
    void Show(float greyness);

    float _greyness = 0;
};

}  // namespace game::kit
