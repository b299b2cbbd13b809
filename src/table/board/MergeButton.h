#pragma once

#include "core/Engine.h"

namespace engine {
class CanvasGroup;
}

namespace game {

struct HasMergeableSlotParemeters;

/// The merge button's state and its hint: it pulses when a merge has waited too long.
class MergeButton : public Component {
public:
    /// Seconds before the hint.
    float timer = 5;
    Ref<CanvasGroup> mergeCanvasGroup;
    Ref<GameObject> tutorialHandParentCanvas;
    Ref<GameObject> tutorialTransparentBackgroundImage;

    void ChangeInteractable(bool value);
    /// The button stays usable while the rest of the screen is locked.
    void ChangeInteractableForTutorial(bool value);
    void ActivationTutorialHandParentCanvas(bool value, float delayTime);
    void ActivationTutorialTransparentBackgroundImage(bool value, float delayTime);

    void OnCreated() override;
    void OnFrame() override;
    void OnDisabled() override;
    void OnDestroyed() override;

private:
    void CheckButtonIndicate(const HasMergeableSlotParemeters& report);
    void StopButtonIndicate();
    void IndicateButton();

    Tween _pulse, _backgroundCall;
    float _intervalTime = 0;
    bool _hasAnyMergeable = false;
};

}  // namespace game
