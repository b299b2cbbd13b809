#include "core/SplashSceneLoadingControllerFake.h"
#include "scenes/GameScenes.h"

namespace game {

void BuildSplashSceneFake() { AddObject<SplashSceneLoadingControllerFake>("SplashSceneLoadingControllerFake"); }

}  // namespace game
