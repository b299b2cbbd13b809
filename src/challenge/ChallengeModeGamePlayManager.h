#pragma once

#include "core/Engine.h"

namespace game {

enum class ChallengeLevelStates { None, SelectionMenu, Opened, Initialized, Playing, Paused, Complete, Fail, Closed };

/// Drives a challenge level from its opening to its end.
class ChallengeModeGamePlayManager : public Singleton<ChallengeModeGamePlayManager> {
public:
    ChallengeLevelStates challengeLevelState = ChallengeLevelStates::None;
    /// The running level's position in the list of levels; -1 when none runs.
    int lastCLevelLevelOrderID = -1;
    int lastCLevelLevelUniqueID = -1;

    ChallengeLevelStates GetChallengeLevelState() const { return challengeLevelState; }
    void SetChallengeLevelState(ChallengeLevelStates state) { challengeLevelState = state; }
};

}  // namespace game
