#pragma once

namespace game {

/// What the levels know of the win streak. So far nobody can start one.
struct WinStreakEndlessAdapter {
    /// Whether there is a streak to lose.
    static bool CanShowWinstreakForLevelEnd() { return false; }
    static void OnLevelFailed() {}
    static bool WinStreakIsActive() { return false; }
    static int GetWinCount() { return 0; }
};

}  // namespace game
