/*
 * Connects a buy button and its price label to `IAPManager`. The price is read when the item is
 * enabled and again whenever the store reports new ones.
 */
#include "features/shop/IAPUIItem.h"

#include "core/EventTypes.h"
#include "engine/ui/Label.h"
#include "features/shop/IAPManager.h"

namespace game {

void IAPUIItem::OnClickBuyButton() {
    if (auto* store = IAPManager::Instance()) store->Buy(ProductType);
}

void IAPUIItem::OnEnabled() {
    Subscribe(IAPEventTypes::IAPPricesUpdated, this, &IAPUIItem::ShowPrice);
    // The event may have been raised before this item was enabled, so the label can't wait for the
    // next.
    ShowPrice();
}

void IAPUIItem::OnDisabled() { Unsubscribe(IAPEventTypes::IAPPricesUpdated, this, &IAPUIItem::ShowPrice); }

void IAPUIItem::ShowPrice() {
    auto* store = IAPManager::Instance();
    if (!store || !PriceText) return;
    const std::string price = store->GetPriceText(ProductType);
    // The manager gives an empty text until the price is known; dots fill the label meanwhile.
    PriceText->SetText(price.empty() ? "..." : price);
}

IAPUIItem* IAPUIItem::FindShown(IAPProductType product) {
    // Goes through all roots of the scene on each call. The first enabled match wins if several
    // items sell the same product.
    for (const GameObject* root : World::Current().Roots())
        for (IAPUIItem* item : root->GetAllInChildren<IAPUIItem>())
            if (item->ProductType == product && item->IsEnabled()) return item;
    return nullptr;
}

}  // namespace game
