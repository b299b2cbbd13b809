#pragma once

#include "features/boosters/BoosterButtonBase.h"

namespace engine {
class Button;
class CanvasGroup;
class Label;
}  // namespace engine

namespace game {

/// A button of the booster bar. While its booster is at work the bar takes no presses.
class BoosterButton : public BoosterButtonBase {
public:
    using BoosterButtonBase::BoosterButtonBase;

    Ref<GameObject> Opened;  ///< the look with the badges
    Ref<GameObject> Locked;  ///< the look that names the stage which unlocks the booster
    Ref<GameObject> CountImage;
    Ref<GameObject> PlusImage;               ///< none left, the panel sells more
    Ref<GameObject> CoinResourceBackground;  ///< none left, a press buys more for this price
    Ref<Label> CounterText;
    Ref<Label> UnlockAtText;
    Ref<Label> PriceText;
    Ref<CanvasGroup> canvasGroup;
    Ref<Button> button;
    /// Tells what to tap, for boosters that wait for a slot.
    Ref<GameObject> Popup;

    void Execute() override;
    void UpdateButtonUI() override;
    /// The player changed his mind about a booster that waits.
    void Cancel();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void OnStarted();
    void OnEnded();
    void HidePopup();
    void ShakePopup();

    Tween _popupTween;
    int _frameCount = 0;
};

}  // namespace game
