#pragma once

namespace game {

/// What the levels know of the tournament. So far there is none.
struct ZazEzuzController {
    static bool CanShowZazEzuzInCheckPointUI() { return false; }
    /// Whether there is a multiplier to lose.
    static bool CanShowZazEzuzAreYouSureForExit() { return false; }
    /// The multiplier falls back to 1.
    static void OnLevelFailed() {}
    static bool IsZazEzuzSessionActive() { return false; }
    static int GetMultiplierValue() { return 0; }
    static int GetScoreValue() { return 0; }
    static int GetPlayerRankValue() { return 0; }
};

}  // namespace game
