#pragma once

#include "engine/Pose.h"

namespace engine {

/// A rectangle of a picture, from (-1, -1) in its lower left corner to (1, 1). It begins empty.
struct Region {
    vec2 min{1e9f}, max{-1e9f};

    static Region Whole() { return {vec2(-1), vec2(1)}; }
    bool IsEmpty() const { return min.x > max.x; }
    void Add(vec2 point) {
        min = glm::min(min, point);
        max = glm::max(max, point);
    }
    void Add(const Region& other) {
        min = glm::min(min, other.min);
        max = glm::max(max, other.max);
    }
    /// Soft edges reach a little farther than the things that they belong to.
    Region WithEdges() const { return {min - 0.02f, max + 0.02f}; }
    bool Touches(const Region& other) const {
        return glm::all(glm::lessThanEqual(min, other.max)) && glm::all(glm::lessThanEqual(other.min, max));
    }
};

}  // namespace engine
