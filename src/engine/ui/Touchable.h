#pragma once

#include "engine/Pose.h"

namespace engine {

/// A component that takes fingers: the nearest one at or above the graphic that was hit. Points are in canvas units.
class Touchable {
public:
    virtual ~Touchable() = default;
    virtual void OnPointerDown(vec2 /*point*/) {}
    virtual void OnPointerMove(vec2 /*point*/) {}
    virtual void OnPointerUp(vec2 /*point*/, bool /*isInside*/) {}
    /// The finger was taken over by a list that began to scroll.
    virtual void OnPointerLost() {}
};

}  // namespace engine
