#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game::kit {

/// Lets the colours fade from a button that can't be pressed.
class LockedLook : public Component {
public:
    explicit LockedLook(engine::Label& words) : _words(&words) {}

    void OnEnabled() override { StartSteps(Follow()); }

private:
    StepSequence Follow();
    void Show(float greyness);

    Ref<engine::Label> _words;
    float _greyness = 0;
};

}  // namespace game::kit
