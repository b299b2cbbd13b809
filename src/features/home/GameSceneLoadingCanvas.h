#pragma once

#include "kit/CanvasPanelBase.h"

namespace engine {
class Image;
}

namespace game {

/// A short loading screen: it runs whenever its object is shown, and closes itself after 1.5 seconds.
class GameSceneLoadingCanvas : public Singleton<GameSceneLoadingCanvas, CanvasPanelBase> {
public:
    Ref<Image> loadingBarImage;
    Action onCompletedAction;

    void OnEnabled() override;
    void OnFrame() override;
    void OnDisabled() override;

private:
    float _timer = 0;
};

}  // namespace game
