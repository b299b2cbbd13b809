#pragma once

#include "engine/Pose.h"

namespace engine {

/// A component that takes fingers: the nearest one at or above the graphic that was hit gets them.
class Touchable {
public:
    virtual ~Touchable() = default;
    /// Points are in canvas units.
    virtual void OnPointerDown(vec2 /*point*/) {}
    virtual void OnPointerMove(vec2 /*point*/) {}
    virtual void OnPointerUp(vec2 /*point*/, bool /*isInside*/) {}
    /// The touch was taken over, by a list that began to scroll, or is lost.
    virtual void OnPointerLost() {}
};

/// Carries a finger (or the mouse) to the user interface. Points are in pixels, y downward.
struct UITouch {
    /// Returns whether the user interface takes this touch; the world must then not see it.
    static bool Down(vec2 pixel);
    static void Move(vec2 pixel);
    static void Up(vec2 pixel);
    static void Cancel();
    /// Letters and keys for the input field that has the focus.
    static void Text(const char* utf8);
    static void Backspace();
    static void Enter();
};

}   // namespace engine
