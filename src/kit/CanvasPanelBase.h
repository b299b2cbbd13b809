#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class CanvasGroup;
}

namespace game {

/// Base of the popup panels. A panel is open while its object is active.
class CanvasPanelBase : public Component {
public:
    CanvasPanelBase() = default;
    /// A panel with a name (that of its class) announces by `UI_ACTIVATION` when it opens and closes.
    explicit CanvasPanelBase(std::string announcedName) : _announcedName(std::move(announcedName)) {}

    /// The visible body, which grows when the panel opens. A panel without one opens without a movement.
    Ref<GameObject> popUpBackground;
    Ref<CanvasGroup> popUpCanvasGroup;

    void OnEnabled() override;
    void OnDisabled() override;

    virtual void OpenPopUpSequence(float startScale, float duration);
    virtual void ClosePopUpSequence(float endScale, float duration, Action closeAction = {});
    /// Opens or closes the panel.
    virtual void ChangeActivation(bool value) { Object().SetActive(value); }
    virtual void OnClickCloseButton() { Object().SetActive(false); }
    void ChangeActivationPopUpBackground(bool value) { popUpBackground->SetActive(value); }

protected:
    /// Runs when the panel has closed, before it says so.
    virtual void OnClosing() {}

    Tween popUpOpenTween, popUpCloseTween;

private:
    std::string _announcedName;
};

}  // namespace game
