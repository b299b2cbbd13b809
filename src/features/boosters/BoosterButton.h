#pragma once

#include "features/boosters/BoosterButtonBase.h"
#include "features/boosters/BoosterLook.h"

namespace engine {
class Button;
class CanvasGroup;
}  // namespace engine

namespace game {

/// A button of the booster bar. While its booster is at work the bar takes no presses.
class BoosterButton : public BoosterButtonBase, public BoosterLook {
public:
    using BoosterButtonBase::BoosterButtonBase;

    Ref<CanvasGroup> canvasGroup;
    Ref<Button> button;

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

    int _frameCount = 0;
};

}  // namespace game
