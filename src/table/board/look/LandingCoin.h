#pragma once

#include "kit/pieces/Fitting.h"

namespace game {

/// The picture of a coin that flies onto a picture of the screen. The coin itself passes behind the screen's controls, so
/// this one covers it, wherever the camera sees it. Once landed, it gives way to the picture there.
class LandingCoin : public kit::Fitting {
public:
    explicit LandingCoin(const GameObject& coin) : _coin(&coin) {}
    static void Show(const GameObject& coin, const GameObject& target, float secondsToLand);

private:
    void Fit() override;

    Ref<const GameObject> _coin;
};

}  // namespace game
