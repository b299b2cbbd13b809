#pragma once

namespace engine {

/// For whoever looks for faults in tweens.
struct TweenSettings {
    /// A tween that fails is logged and ends alone. Without it a debugger stops where it failed.
    inline static bool SafeMode = true;
    /// Logs the tweens whose targets went away before their end.
    inline static bool DebugMode = false;
};

}  // namespace engine
