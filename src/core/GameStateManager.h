#pragma once

#include <deque>
#include <vector>

#include "core/Enumerations.h"
#include "core/EventTypes.h"

namespace game {

class GameStateDependency;

/// The coarse state that the game is in, with a short history, newest first. A change tells the components that derive
/// from GameStateDependency, then raises GAME_STATE_CHANGED. Each game scene starts in MAIN_MENU.
class GameStateManager final : public Singleton<GameStateManager> {
public:
    void ChangeState(GameStates newGameState);
    /// Back to the state before the current one.
    void ReturnPreviousState();

    GameStates GetCurrentGameState() const { return _current; }
    GameStates GetPreviousGameState() const { return _previous; }
    bool CheckGameState(GameStates state) const { return _current == state; }

    int GameStatesCount() const { return static_cast<int>(_history.size()); }
    GameStates GetGameStateLevelBased(int index) const { return _history.at(index); }
    const std::deque<GameStates>& GetGameStates() const { return _history; }
    /// Forgets the newest entry of the history; the state stays.
    void RemoveCurrentState();
    void ClearListExceptThis(GameStates state) { _history = {state}; }

    /// `GameStateDependency` calls it for itself.
    void AddDependency(GameStateDependency& dependency);

private:
    void Record(GameStates state);
    void TellDependencies(GameStates state);

    GameStates _current = GameStates::MAIN_MENU;
    GameStates _previous = GameStates::MAIN_MENU;
    std::deque<GameStates> _history;
    std::vector<Ref<GameStateDependency>> _dependencies;
};

}  // namespace game
