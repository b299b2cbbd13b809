#pragma once

namespace game {

/// The way into a challenge level.
struct ChallengeModeLevelSelectionController {
    /// Starts the level at that position; the game state is `CHALLENGE_MODE` already. False when there is no such level.
    static bool PlayChallengeLevel(int levelOrderIndex);
};

}  // namespace game
