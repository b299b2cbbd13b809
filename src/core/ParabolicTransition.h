#pragma once

#include "engine/Pose.h"

namespace game {

struct ParabolicTransition {
    /// The point at `t` (0 to 1) of a flight whose arc rises `height` above the straight line.
    static engine::vec3 Parabol(const engine::vec3& start, const engine::vec3& end, float height, float t) {
        engine::vec3 point = start + (end - start) * glm::clamp(t, 0.0f, 1.0f);
        point.y += 4 * (height * t - height * t * t);
        return point;
    }
};

}  // namespace game
