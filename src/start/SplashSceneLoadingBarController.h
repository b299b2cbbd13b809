#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

/// The bar and the moving dots of the splash scene, and the step into the next scene.
class SplashSceneLoadingBarController : public Singleton<SplashSceneLoadingBarController> {
public:
    void OnFirstFrame() override;
    void OnFrame() override;

    void ToTheNextScene(int sceneIndex);
    void ChangeLoadingText(int i);

    Ref<Image> loadingBarImage;
    Ref<Label> loadingText;

private:
    float _timer = 0;
    int _i = 0;
    std::string _loadingTextConst;
};

}  // namespace game
