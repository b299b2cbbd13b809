#pragma once

#include "core/Engine.h"

namespace game {

/// Turns and breathes.
class CircularWaweDecorator : public Component {
public:
    // Read once, before any tween changes the scale; the y value serves for the whole size.
    void OnCreated() override { localScale = Transform().LocalScale().y; }
    void OnEnabled() override;
    void OnDisabled() override;

private:
    Tween circularWaveTween;
    float localScale = 1;
};

}  // namespace game
