#pragma once

#include "core/Engine.h"

namespace engine {
class Image;
}

namespace game {

/// The bar of the splash scene, and the step into the next scene.
class SplashSceneLoadingBarController : public Singleton<SplashSceneLoadingBarController> {
public:
    void OnFirstFrame() override;
    void OnFrame() override;

    void ToTheNextScene(int sceneIndex);

    Ref<Image> loadingBarImage;
};

}  // namespace game
