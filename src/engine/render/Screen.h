#pragma once

#include "engine/Pose.h"

namespace engine {

/// The screen that the game is laid out for, in pixels, known without a window too. All pixel positions of the engine have
/// their origin in the lower left corner.
struct Screen {
    static vec2 Size();
    static void SetSize(vec2 pixels);
    static float Aspect() { return Size().x / Size().y; }

    /// Lower left and upper right corner of the part that no notch or system bar covers.
    static vec2 SafeMin();
    static vec2 SafeMax();
    /// Pixels lost on each side; kept when the size changes.
    static void SetSafeInsets(float left, float bottom, float right, float top);
};

}  // namespace engine
