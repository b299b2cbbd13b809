/*
 * Declares a button that holds which booster it sells and how many, with a price label and a
 * callback for the completed purchase.
 */
#pragma once

#include "boosters/BoosterButtonBase.h"

namespace game {

namespace kit {
class PriceTag;
}

/// Buys boosters for money.
class BuyBoosterButton : public Component {
public:
    Ref<kit::PriceTag> priceText;
    Action OnPurchaseCompleted;

    void SetBooster(BoosterTypes type, int count);
    void OnClick();

private:
    BoosterTypes _boosterType = BoosterTypes::RENT;
    int _buyBoosterCount = 1;
};

}  // namespace game
