#pragma once

#include "core/Engine.h"

namespace game {

/// Lets a pointing hand pulse as long as it shows. Hands on the table keep the size that they were made with.
class TutorialHandParent3D : public Component {
public:
    void OnCreated() override { initialScale = Transform().LocalScale(); }
    void OnEnabled() override;
    void OnDisabled() override { idleSequenceTween.Kill(); }

private:
    Tween idleSequenceTween;
    vec3 initialScale{1};
};

/// The same for hands on the screen.
using TutorialHandParentCanvas = TutorialHandParent3D;

}  // namespace game
