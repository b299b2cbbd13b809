#pragma once

#include "core/Engine.h"

namespace game {

struct ChallengeLevelInitializedEventParameters;

/// Introduces the free move and the reverse once the player has come far enough in the challenge levels.
class TutorialControllerChallengeBoosters : public Singleton<TutorialControllerChallengeBoosters> {
public:
    // The first levels, by their order id, that may introduce them.
    int freeMoveActiveCLevelIndex = 2;
    int reverseActiveCLevelIndex = 5;

    /// Shortly after, at most one panel opens.
    void CheckTutorial();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnChallengeLevelInitialized(const ChallengeLevelInitializedEventParameters& parameters);
    void ShowTutorial();
};

}  // namespace game
