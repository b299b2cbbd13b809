#pragma once

#include "core/Enumerations.h"
#include "engine/Component.h"

namespace game {

/// Base of components that react to a change of the game state before anybody else hears of it. They hear from their
/// first frame until they are destroyed, hidden or not. Call the base's hooks when overriding them.
class GameStateDependency : public engine::Component {
public:
    /// At every change; the others only at a change to their state.
    virtual void OnStateChangeCallback(GameStates) {}
    virtual void OnStateChangeMainMenuCallback() {}
    virtual void OnStateChangePlayingCallback() {}
    virtual void OnStateChangeLevelCompleteCallback() {}
    virtual void OnStateChangeLevelFailCallback() {}
    virtual void OnStateChangePauseCallback() {}
    virtual void OnStateChangeSettingsCallback() {}
    virtual void OnStateChangeTutorial() {}
    virtual void OnStateChangeTableChanging() {}

    void OnFirstFrame() override;
};

}  // namespace game
