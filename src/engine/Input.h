#pragma once

#include <optional>
#include <string>

#include "engine/Pose.h"

namespace engine {

enum class Key { Back, Enter, Erase, Count };

/// What the player's finger and keys did in this frame. A press and a release that arrive together are seen in two frames.
struct Input {
    static vec2 Pointer();  ///< pixels from the lower left corner
    static bool WentDown();
    static bool IsDown();
    static bool WentUp();
    /// Where a second finger is, on screens that feel one.
    static std::optional<vec2> SecondPointer();
    /// Wheel steps of this frame.
    static float Scroll();
    static bool Pressed(Key key);
    /// Letters typed in this frame, UTF-8.
    static const std::string& Typed();
    /// Shows or hides the phone's keyboard.
    static void WantText(bool wanted);

    /// What the window or a test reports; seen from the next `NextFrame` on.
    static void FeedPointer(vec2 pixels, bool isDown);
    static void FeedSecondPointer(std::optional<vec2> pixels);
    static void FeedScroll(float steps);
    static void FeedKey(Key key);
    static void FeedText(const std::string& text);
    /// Call it right before each `World::Frame`.
    static void NextFrame();
    static void Reset();
};

}  // namespace engine
