/*
 * Shows and hides the top-level canvases as the game state changes. While enabled it listens for
 * GAME_STATE_CHANGED, and a handled state names the canvases to keep, the shared helper switching
 * off the others. Separately, a delayed call set up on the first frame can swap the splash screen
 * for the gameplay canvas.
 */
#include "ui/UIManager.h"

#include <algorithm>
#include <string>

#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/GamePlayUIController.h"
#include "ui/SettingsPanel.h"

namespace game {

void UIManager::OnEnabled() { Subscribe(EventTypes::GAME_STATE_CHANGED, this, &UIManager::OnGameStateChanged); }

void UIManager::OnDisabled() { Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &UIManager::OnGameStateChanged); }

void UIManager::OnFirstFrame() {
    GameStateDependency::OnFirstFrame();
    if (GlobalVariables::FirebaseRemoteConfigData->AppOpenActive)
        CallLater(GlobalVariables::SplashCanvasClolseTime, [this] { EnableGamePlayCanvas(); });
}

// A canvas in keep that is not in the fixed list below gets shown, but no later call hides it
// again, so a new top-level canvas belongs in that list.
void UIManager::DisableAllCanvasesExceptGivenObject(const std::vector<Ref<GameObject>>& keep) {
    for (const auto& group :
         {MainMenuCanvas, GamePlayCanvas, GamePlayHelperCanvasses, SplashScreenCanvas, ChallengeModeUI, FooterCanvas})
        if (std::ranges::find(keep, group) == keep.end()) group->SetActive(false);
    for (const auto& group : keep) group->SetActive(true);
}

void UIManager::EnableGamePlayCanvas() {
    Log(LogKind::Info,
        std::string("---UIManager.SplashSceneCanvas = ") + (SplashScreenCanvas->ActiveSelf() ? "True" : "False"));
    SplashScreenCanvas->SetActive(false);
    GamePlayCanvas->SetActive(true);
}

void UIManager::SettingsButtonClicked() {
    // A click during a table change is dropped, not remembered for later.
    if (!GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) SettingsPanel::Instance()->ChangeActivation(true);
}

// Unlike the PLAYING case of OnGameStateChanged, this also hides GamePlayHelperCanvasses.
void UIManager::OnStateChangePlayingCallback() { DisableAllCanvasesExceptGivenObject({GamePlayCanvas}); }

void UIManager::OnStateChangeTableChanging() { DisableAllCanvasesExceptGivenObject({GamePlayCanvas}); }

void UIManager::OnGameStateChanged(const GameStateChangedEParams& change) {
    switch (change.GameState) {
        case GameStates::MAIN_MENU:
            GamePlayUIController::CloseAllPanels();
            return DisableAllCanvasesExceptGivenObject({MainMenuCanvas, FooterCanvas});
        case GameStates::PLAYING:
        case GameStates::TUTORIAL:
            return DisableAllCanvasesExceptGivenObject({GamePlayCanvas, GamePlayHelperCanvasses});
        case GameStates::CHALLENGE_MODE: return DisableAllCanvasesExceptGivenObject({ChallengeModeUI});
        // Other states, TABLE_CHANGING among them, leave the canvases as they are.
        default: return;
    }
}

}  // namespace game
