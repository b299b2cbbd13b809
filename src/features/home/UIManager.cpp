/*
 * Decides which canvases are visible and when a challenge's result appears. A change of game state
 * picks a set of canvases, and DisableAllCanvasesExceptGivenObject hides the rest. Challenge
 * results go another way: they wait in one shared tween, _challengeResult, and the panel opens
 * only if the challenge is still on when the time is up. The splash screen is lifted either by
 * such a switch of canvases or by the delayed call from the first frame.
 */
#include "features/home/UIManager.h"

#include <algorithm>
#include <string>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/challenge/ChallengeModeLevelComplete.h"
#include "features/challenge/ChallengeModeLevelFailUI.h"
#include "features/challenge/ChallengeModeQuitUI.h"
#include "features/settings/SettingsPanel.h"
#include "reports/ads/AdsController.h"
#include "table/flow/GamePlayUIController.h"

namespace game {

using enum EventTypesChallengeMode;

void UIManager::OnEnabled() {
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &UIManager::OnGameStateChanged);
    Subscribe(CHALLENGE_LEVEL_COMPLETED, this, &UIManager::OnChallengeCompleted);
    Subscribe(CHALLENGE_LEVEL_FAILED, this, &UIManager::OnChallengeFailed);
    Subscribe(CHALLENGE_LEVEL_MOVE_ADDED, this, &UIManager::OnChallengeExtended);
    Subscribe(CHALLENGE_LEVEL_TIME_ADDED, this, &UIManager::OnChallengeExtended);
}

void UIManager::OnDisabled() {
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &UIManager::OnGameStateChanged);
    Unsubscribe(CHALLENGE_LEVEL_COMPLETED, this, &UIManager::OnChallengeCompleted);
    Unsubscribe(CHALLENGE_LEVEL_FAILED, this, &UIManager::OnChallengeFailed);
    Unsubscribe(CHALLENGE_LEVEL_MOVE_ADDED, this, &UIManager::OnChallengeExtended);
    Unsubscribe(CHALLENGE_LEVEL_TIME_ADDED, this, &UIManager::OnChallengeExtended);
}

void UIManager::OnFirstFrame() {
    GameStateDependency::OnFirstFrame();
    if (Remote().AppOpenActive) CallLater(GlobalVariables::SplashCanvasClolseTime, [this] { EnableGamePlayCanvas(); });
}

// Hides first and shows afterwards. A canvas in the list isn't switched off in between, so one
// that is visible already stays on throughout. An empty list hides all six.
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
    // The main menu may have come up while the timer ran, and the table must not appear with it.
    if (!GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU)) GamePlayCanvas->SetActive(true);
}

void UIManager::SettingsButtonClicked() {
    // A tap during a table change is dropped, not kept for later.
    if (!GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING))
        SettingsPanel::Instance()->ChangeActivation(true);
}

void UIManager::OnStateChangePlayingCallback() { DisableAllCanvasesExceptGivenObject({GamePlayCanvas}); }

// Lists only the gameplay canvas, which hides the helper canvases until a change to PLAYING or
// TUTORIAL lists them again.
void UIManager::OnStateChangeTableChanging() { DisableAllCanvasesExceptGivenObject({GamePlayCanvas}); }

// How a challenge level ended

void UIManager::ShowChallengeResultLater(float delay, Action show) {
    // Drops a result that is still waiting: a failure followed by a completion within its one
    // second shows only the completion.
    _challengeResult.Kill();
    _challengeResult = Tween::DelayedCall(delay, [show = std::move(show)]() mutable {
        // Checked when the time is up, as the player may have left the challenge meanwhile.
        if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) show();
    });
    _challengeResult.BelongsTo(*this);
    // The level ended behind the question whether to leave it.
    ChallengeModeQuitUI::Instance()->ChangeActivation(false);
}

void UIManager::OnChallengeCompleted() {
    ChallengeModeLevelFailUI::Instance()->ChangeActivation(false);
    ShowChallengeResultLater(2, [] {
        AdsController::Instance()->ShowInterstitalForChallenge(AdsController::InterTypes::CLEVEL_COMPLETE);
        ChallengeModeLevelComplete::Instance()->ChangeActivation(true);
    });
}

void UIManager::OnChallengeFailed(const ChallengeLevelFailEventParameters& failure) {
    // Copies the reason, because the event's parameters needn't live until the delay is over.
    ShowChallengeResultLater(1, [reason = failure.FailReason] {
        ChallengeModeLevelFailUI::Instance()->ChangeActivation(true);
        ChallengeModeLevelFailUI::Instance()->HandleFailReason(reason);
    });
}

// Extra moves and extra time both let the level go on, so the fail panel goes away.
void UIManager::OnChallengeExtended() { ChallengeModeLevelFailUI::Instance()->ChangeActivation(false); }

void UIManager::OnGameStateChanged(const GameStateChangedEParams& change) {
    switch (change.GameState) {
        case GameStates::MAIN_MENU:
            GamePlayUIController::CloseAllPanels();
            if (auto* settings = SettingsPanel::Instance()) settings->ChangeActivation(false);
            return DisableAllCanvasesExceptGivenObject({MainMenuCanvas, FooterCanvas});
        case GameStates::PLAYING:
        case GameStates::TUTORIAL:
            return DisableAllCanvasesExceptGivenObject({GamePlayCanvas, GamePlayHelperCanvasses});
        case GameStates::CHALLENGE_MODE: return DisableAllCanvasesExceptGivenObject({ChallengeModeUI});
        // Other states leave the canvases as they are. The change of a table is handled by
        // OnStateChangeTableChanging instead.
        default: return;
    }
}

}  // namespace game
