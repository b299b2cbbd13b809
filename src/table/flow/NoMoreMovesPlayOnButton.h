#pragma once

#include "core/Engine.h"

namespace game {

namespace kit {
class PriceTag;
}

/// Shuffles a stuck table for money, or for free in the beginning.
class NoMoreMovesPlayOnButton : public Component {
public:
    Ref<kit::PriceTag> playOnPriceText;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnClickPlayOnButton();

private:
    void SetPlayOnFree(bool value);

    Tween _bounceTween;
};

}  // namespace game
