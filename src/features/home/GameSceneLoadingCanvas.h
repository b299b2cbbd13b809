#pragma once

#include "kit/CanvasPanelBase.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

/// A short loading screen: it runs whenever its object is shown, and closes itself after 1.5 seconds.
class GameSceneLoadingCanvas : public Singleton<GameSceneLoadingCanvas, CanvasPanelBase> {
public:
    Ref<Image> loadingBarImage;
    Ref<Label> loadingText;
    float duration = 1.5f;
    Action onCompletedAction;

    void OnEnabled() override;
    void OnFrame() override;
    void OnDisabled() override;

private:
    void RefreshText();

    float _timer = 0, _textTimer = 0;
    int _dots = 0;
    std::string _text;
};

}  // namespace game
