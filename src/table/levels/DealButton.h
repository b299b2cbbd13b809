#pragma once

#include "core/Engine.h"

namespace engine {
class CanvasGroup;
}

namespace game {

struct OpenedSlotsFullnessEventParameters;

/// The button that starts a deal. It pulses when the slots run empty and nobody touches the screen.
class DealButton : public Component {
public:
    Ref<CanvasGroup> dealButtonCanvasGroup;
    Ref<GameObject> tutorialHandParentCanvas;
    Ref<GameObject> tutorialTransparentBackgroundImage;
    /// Seconds without a touch before the pulse starts.
    float timer = 5;
    float currentPrice = 0;

    void OnCreated() override;
    void OnFrame() override;
    void OnDisabled() override;
    void OnDestroyed() override;

    void ChangeInteractable(bool value);
    /// The button stays usable while the rest of the screen is locked.
    void ChangeInteractableForTutorial(bool value);
    void ActivationTutorialHandParentCanvas(bool value, float delayTime);
    void ActivationTutorialTransparentBackgroundImage(bool value, float delayTime);

private:
    void OpenedSlotsFullnessHandler(const OpenedSlotsFullnessEventParameters& fullness);
    void StopButtonIndicate();
    void IndicateButton();

    Tween _handActivation, _backgroundActivation, _indicateButton;
    float _intervalTime = 0;
    bool _highlightCondition = false;
};

}  // namespace game
