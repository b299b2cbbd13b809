#pragma once

#include "core/Engine.h"

namespace game {

/// A panel's button that comes some seconds after the panel, and then draws the eye until it closes.
class LateButton : public Component {
public:
    LateButton(Ref<GameObject> button, float delay, float pulseScale)
        : _button(button), _delay(delay), _pulseScale(pulseScale) {}

    void OnEnabled() override;
    void OnDisabled() override;

private:
    Ref<GameObject> _button;
    float _delay, _pulseScale;
    Tween _growth;
};

}  // namespace game
