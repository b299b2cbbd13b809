#pragma once

#include "core/Engine.h"

namespace game {

/// A booster's button, which can draw the eye to itself: a stuck player is shown his way on.
class PulsingButton : public Component {
public:
    /// Pulses that many times, -1 without end.
    void IndicateBooster(int repeat);
    void CancelIndicateTween();

    virtual void OnClick() = 0;

private:
    Tween _indicateTween;
};

}  // namespace game
