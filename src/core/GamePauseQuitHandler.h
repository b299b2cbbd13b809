#pragma once

namespace game {

/// Whether the application is paused or about to end.
class GamePauseQuitHandler {
public:
    static bool IsPaused() { return _isPaused; }
    /// Never becomes false again.
    static bool IsQuitting() { return _isQuitting; }
    static void SetPaused(bool isPaused);
    static void SetQuitting();

private:
    static inline bool _isPaused = false;
    static inline bool _isQuitting = false;
};

}  // namespace game
