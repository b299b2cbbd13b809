#pragma once

#include "features/boosters/BoosterStock.h"
#include "kit/CanvasPanelBase.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

namespace kit {
class PriceTag;
}
class BuyBoosterWithRVButton;

/// Sells one kind of booster, for money or for a watched video. It shows over whatever is open.
class BuyBoosterMenu : public Singleton<BuyBoosterMenu, CanvasPanelBase> {
public:
    Ref<BuyBoosterWithRVButton> buyBoosterButtonWithRV;
    Ref<GameObject> buyBoosterButton;
    Ref<kit::PriceTag> priceText;
    Ref<Image> titleImage;
    Ref<Label> titleText;
    Ref<Label> descriptionText;
    Ref<Label> boosterCountText;

    /// For a player without any: opens the panel or, where boosters aren't sold on it, buys them at once. True: they are
    /// his.
    static bool ObtainMore(BoosterStock& stock, int count, bool isSoldOnPanel);
    /// What the open panel sells, and how many at once.
    void SetBooster(BoosterTypes type, int purchaseBoosterCount);

    bool IsSelling(BoosterTypes type) const { return Object().ActiveInHierarchy() && _boosterType == type; }

    void OnClickBuyButton();
    /// The boosters are the player's: their icon flies to their button, and the panel closes.
    void OnObtained(const GameObject& from);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OfferVideo();

    BoosterTypes _boosterType = BoosterTypes::RENT;
    int _purchaseBoosterCount = 1;
};

}  // namespace game
