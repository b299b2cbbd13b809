#pragma once

#include "core/Engine.h"

namespace game {

struct NewCoinOpenedEventParameters;

/// Opens challenge levels to the player as he opens coins in the normal game.
class ChallengeModeManager : public Singleton<ChallengeModeManager> {
public:
    /// Brings the saved progress into line with the levels that there are.
    void FetchChallengeLevelInfos();
    void CheckAndOpenNewLevel(const NewCoinOpenedEventParameters& parameters);

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;
};

}  // namespace game
