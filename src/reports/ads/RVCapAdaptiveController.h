#pragma once

#include "core/Engine.h"

namespace game {

struct LevelUpEParams;

/// Gives players who never bought anything more rewarded videos once they have played for long. It is decided anew in each
/// run and never taken back within one.
class RVCapAdaptiveController : public Component {
public:
    void OnFirstFrame() override;
    void OnDestroyed() override;

    void CheckCanAdaptiveRVCaps();
    /// Whole days since the game was installed.
    static int PassedDay();

private:
    void OnLevelUp(const LevelUpEParams& level);
    void SetRelesedRVCapSetup();
};

}  // namespace game
