/*
 * Stamps a panel's event with the game state at the moment of building; without a state manager,
 * the state keeps its default.
 */
#include "core/events/GameEvents.h"

#include "core/GameStateManager.h"

namespace game {

UIActivationEventParameters::UIActivationEventParameters(std::string className, game::UIActivation activation)
    : ClassName(std::move(className)), UIActivation(activation) {
    if (auto* states = GameStateManager::Instance()) GameState = states->GetCurrentGameState();
}

}  // namespace game
