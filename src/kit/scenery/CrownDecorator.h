/*
 * Keeps the height found at creation as the fixed base, so that repeated enabling can't make it
 * creep.
 */
#pragma once

#include "core/Engine.h"

namespace game {

/// Bobs up and down.
class CrownDecorator : public Component {
public:
    void OnCreated() override { localYPosition = Transform().LocalPosition().y; }
    void OnEnabled() override;
    void OnDisabled() override { crownTween.Kill(); }

private:
    Tween crownTween;
    float localYPosition = 0;
};

}  // namespace game
