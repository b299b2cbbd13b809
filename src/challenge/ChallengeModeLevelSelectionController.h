#pragma once

namespace game {

/// Starts the challenge levels. So far there are none.
struct ChallengeModeLevelSelectionController {
    /// False when there is no such level.
    static bool PlayChallengeLevel(int /*levelOrderIndex*/) { return false; }
};

}  // namespace game
