#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

struct GameStateChangedEParams;

/// The home page's rules: what the play button does, which levels the path shows, and which tab is selected.
class MainPageController : public Singleton<MainPageController> {
public:
    MainPageStates MainPagePreviousState = MainPageStates::MainMenu;
    MainPageStates MainPageState = MainPageStates::MainMenu;

    /// Listeners of the change still read the old state here.
    void ChangeState(MainPageStates newState);

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

private:
    void OnPlayButtonClicked();
    void OnGameStateChanged(const GameStateChangedEParams& change);
};

}  // namespace game
