/*
 * Registers the three scenes, each as an index, a name and the function that builds its objects.
 */
#include "scenes/GameScenes.h"

#include "core/GameManager.h"

namespace game {

void AddScenes() {
    Scenes::Add(GameManager::SplashSceneFake, "SplashSceneFake", BuildSplashSceneFake);
    Scenes::Add(GameManager::SplashScene, "SplashScene", BuildSplashScene);
    Scenes::Add(GameManager::GameScene, "GameScene", BuildGameScene);
}

}  // namespace game
