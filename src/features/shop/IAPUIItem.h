#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace engine {
class Label;
}

namespace game {

/// Sells one product. Bind its button to `OnClickBuyButton`; the price appears by itself, as soon as the store tells it.
class IAPUIItem : public Component {
public:
    explicit IAPUIItem(IAPProductType product) : ProductType(product) {}

    IAPProductType ProductType;
    /// Where the reward's icons fly from; by default the item itself.
    Ref<GameObject> SpawnTransform;
    Ref<Label> PriceText;

    void OnClickBuyButton();
    void SetProduct(IAPProductType product) { ProductType = product, ShowPrice(); }
    void Activation(bool value) { Object().SetActive(value); }

    /// The one that the player sees, or null.
    static IAPUIItem* FindShown(IAPProductType product);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void ShowPrice();
};

}  // namespace game
