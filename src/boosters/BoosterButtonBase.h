#pragma once

#include "core/Engine.h"

namespace game {

/// A booster's button.
class BoosterButtonBase : public Component {
public:
    /// Draws the eye to the button that many times, -1 without end.
    void IndicateBooster(int repeat);
    void OnDestroyed() override { _pulse.Kill(); }

private:
    Tween _pulse;
};

}  // namespace game
