#pragma once

#include <vector>

#include "core/Engine.h"
#include "core/GameStateDependency.h"

namespace game {

struct ChallengeLevelFailEventParameters;
struct GameStateChangedEParams;

/// Shows the group of screens that belongs to the game state, and hides the others.
class UIManager : public Singleton<UIManager, GameStateDependency> {
public:
    Ref<GameObject> MainMenuCanvas;
    Ref<GameObject> FooterCanvas;
    Ref<GameObject> GamePlayCanvas;
    /// Shown with the gameplay screen, but not while the table changes.
    Ref<GameObject> GamePlayHelperCanvasses;
    /// Covers the first seconds of the game scene.
    Ref<GameObject> SplashScreenCanvas;
    Ref<GameObject> ChallengeModeUI;

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

    void DisableAllCanvasesExceptGivenObject(const std::vector<Ref<GameObject>>& keep);
    void EnableGamePlayCanvas();
    void SettingsButtonClicked();

    void OnStateChangePlayingCallback() override;
    void OnStateChangeTableChanging() override;

private:
    void OnGameStateChanged(const GameStateChangedEParams& change);
    void OnChallengeCompleted();
    void OnChallengeFailed(const ChallengeLevelFailEventParameters& failure);
    void OnChallengeExtended();
    /// Whatever result was to be shown, this one is shown instead.
    void ShowChallengeResultLater(float delay, Action show);

    Tween _challengeResult;
};

}  // namespace game
