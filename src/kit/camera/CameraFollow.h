#pragma once

#include "core/Engine.h"

namespace game {

/// Keeps its object at a fixed offset and angle from a target.
class CameraFollow : public Component {
public:
    Ref<GameObject> Target;
    vec3 PositionOffset{0};
    vec3 Angles{0};   ///< degrees
    float Speed = 1;  ///< share of the way that each step covers

    void OnFrame() override;
    void SetOffsetAndAngle();

private:
    float _unusedSeconds = 0;
};

}  // namespace game
