#pragma once

#include "core/Engine.h"

namespace game {

/// Makes the three scenes known to the engine. Load scene 0 to start the game.
void AddScenes();

// Each scene is a list of its objects, in the order in which their hooks run.
void BuildSplashSceneFake();
void BuildSplashScene();
void BuildGameScene();

}  // namespace game
