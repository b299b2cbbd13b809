/*
 * Decides from game state changes whether the booster bar is visible. Challenge mode hides it,
 * normal play may show it, and other states leave it as it was.
 */
#include "features/boosters/BoostersController.h"

#include "core/CurrentGame.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/tutorial/TutorialController.h"
#include "table/flow/BoosterMenuUI.h"

namespace game {

void BoostersController::OnEnabled() {
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &BoostersController::OnGameStateChanged);
}

void BoostersController::OnDisabled() {
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &BoostersController::OnGameStateChanged);
}

void BoostersController::ActivationBoosterMenu(bool value) { boosterMenu->Activation(value); }

void BoostersController::OnGameStateChanged(const GameStateChangedEParams& parameters) {
    if (parameters.GameState == GameStates::CHALLENGE_MODE) ActivationBoosterMenu(false);
    // Play alone isn't enough: boosters must be switched on remotely and the tutorial completed.
    // Otherwise the bar isn't hidden, just not shown.
    if (parameters.GameState == GameStates::PLAYING && Remote().InGameBoostersActive &&
        TutorialController::Instance()->IsTutorialCompleted())
        ActivationBoosterMenu(true);
}

}  // namespace game
