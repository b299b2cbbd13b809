/*
 * Shows and hides the booster menu as the game state changes. It listens only while enabled, so a
 * state change during a disabled spell isn't caught up on.
 */
#include "boosters/BoostersController.h"

#include "boosters/BoosterMenuUI.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

void BoostersController::OnEnabled() {
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &BoostersController::OnGameStateChanged);
}

void BoostersController::OnDisabled() {
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &BoostersController::OnGameStateChanged);
}

void BoostersController::ActivationBoosterMenu(bool value) { boosterMenu->Activation(value); }

void BoostersController::OnGameStateChanged(const GameStateChangedEParams& parameters) {
    // States other than these two leave the menu as it is.
    if (parameters.GameState == GameStates::CHALLENGE_MODE) ActivationBoosterMenu(false);
    // When the remote switch is off or the tutorial is unfinished, the menu isn't hidden here,
    // just not shown.
    if (parameters.GameState == GameStates::PLAYING &&
        GlobalVariables::FirebaseRemoteConfigData->InGameBoostersActive &&
        TutorialController::Instance()->IsTutorialCompleted())
        ActivationBoosterMenu(true);
}

}  // namespace game
