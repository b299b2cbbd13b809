#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

namespace kit {
class PriceTag;
}

/// The button that buys all missing hearts.
class BuyHeartWithMoney : public Component {
public:
    Ref<kit::PriceTag> priceText;
    Ref<Label> heartAmountText;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnClick();

private:
    void Refresh();

    Tween _pulse;
};

}  // namespace game
