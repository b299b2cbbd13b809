/*
 * Builds a splash scene that holds nothing but one loading controller.
 */
#include "scenes/GameScenes.h"
#include "start/SplashSceneLoadingControllerFake.h"

namespace game {

void BuildSplashSceneFake() { AddObject<SplashSceneLoadingControllerFake>("SplashSceneLoadingControllerFake"); }

}  // namespace game
