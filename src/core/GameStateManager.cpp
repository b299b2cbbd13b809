/*
 * Keeps the current state, the one before it and a history of up to ten entries, and spreads each
 * change. ChangeState records first, so callbacks and listeners already read the new state, then
 * tells the registered components, then raises the event. Components register themselves in their
 * first frame; references that have become empty are dropped at the next change.
 */
#include "core/GameStateManager.h"

#include "core/GameStateDependency.h"
#include "core/events/GameEvents.h"

namespace game {

namespace {

constexpr std::size_t kHistoryLength = 10;

using Callback = void (GameStateDependency::*)();

/// What a component hears of a change to that state besides the general callback, or null.
Callback CallbackOf(GameStates state) {
    switch (state) {
        case GameStates::MAIN_MENU: return &GameStateDependency::OnStateChangeMainMenuCallback;
        case GameStates::PLAYING: return &GameStateDependency::OnStateChangePlayingCallback;
        case GameStates::PAUSE: return &GameStateDependency::OnStateChangePauseCallback;
        case GameStates::SETTINGS: return &GameStateDependency::OnStateChangeSettingsCallback;
        case GameStates::LEVEL_COMPLETE: return &GameStateDependency::OnStateChangeLevelCompleteCallback;
        case GameStates::LEVEL_FAIL: return &GameStateDependency::OnStateChangeLevelFailCallback;
        case GameStates::TUTORIAL: return &GameStateDependency::OnStateChangeTutorial;
        case GameStates::TABLE_CHANGING: return &GameStateDependency::OnStateChangeTableChanging;
        case GameStates::CHALLENGE_MODE:
        case GameStates::UI_SHOWING: break;
    }
    return nullptr;
}

}  // namespace

void GameStateDependency::OnFirstFrame() { GameStateManager::Instance()->AddDependency(*this); }

void GameStateManager::AddDependency(GameStateDependency& dependency) { _dependencies.push_back(&dependency); }

void GameStateManager::ChangeState(GameStates newGameState) {
    // Kept in a local because a callback may change the state again and overwrite _previous before
    // the event is raised.
    GameStates previous = _current;
    Record(newGameState);
    TellDependencies(newGameState);
    Raise(EventTypes::GAME_STATE_CHANGED, GameStateChangedEParams(newGameState, previous));
}

void GameStateManager::ReturnPreviousState() {
    if (_history.empty()) return;
    // With a history of B, A the current B goes, ChangeState(A) makes it A, A, and the last step
    // drops the duplicate, leaving A. With a single entry, that same state is announced again.
    if (_history.size() > 1) RemoveCurrentState();
    ChangeState(_history.front());
    if (_history.size() > 1) RemoveCurrentState();
}

void GameStateManager::RemoveCurrentState() {
    if (!_history.empty()) _history.pop_front();
}

void GameStateManager::Record(GameStates state) {
    _previous = std::exchange(_current, state);
    _history.push_front(state);
    if (_history.size() > kHistoryLength) _history.pop_back();
}

void GameStateManager::TellDependencies(GameStates state) {
    std::erase_if(_dependencies, [](const auto& dependency) { return !dependency; });
    // A copy, since a callback may register a component, and push_back could invalidate the
    // iterators of this loop. A component added meanwhile isn't told of this change.
    const auto dependencies = _dependencies;
    for (const auto& dependency : dependencies)
        if (dependency) dependency->OnStateChangeCallback(state);
    // A second pass, so that the general callback has reached all components before the first
    // specific one runs.
    if (Callback callback = CallbackOf(state))
        for (const auto& dependency : dependencies)
            if (dependency) ((*dependency).*callback)();
}

}  // namespace game
