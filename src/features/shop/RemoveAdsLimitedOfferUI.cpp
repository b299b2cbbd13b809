/*
 * Refreshes the countdown and the old price in every frame, but the discount and the product only
 * when the offer differs from the one shown.
 */
#include "features/shop/RemoveAdsLimitedOfferUI.h"

#include "engine/Wording.h"
#include "features/shop/IAPManager.h"
#include "features/shop/RemoveAdsLimitedOffer.h"

namespace game {

void RemoveAdsLimitedOfferUI::OnEnabled() {
    // Forgets the last offer, so that the call below fills in the discount again.
    _shown = NoAdsOfferType::NoAds;
    OnFrame();
    RemoveAdsPopup::OnEnabled();
}

void RemoveAdsLimitedOfferUI::OnFrame() {
    const auto& offer = *RemoveAdsLimitedOffer::Instance();
    timerUI->SetTimerText(offer.GetFormattedRemainingTime());
    PriceOldText->SetText(IAPManager::Instance()->GetPriceText(IAPProductType::noadsv2));
    if (offer.OfferType() == _shown || !Sells(offer.OfferType())) return;
    _shown = offer.OfferType();
    static constexpr struct {
        IAPProductType product;
        const char* discount;
    } kSteps[] = {
        {IAPProductType::noadsv2d1, "50"}, {IAPProductType::noadsv2d2, "75"}, {IAPProductType::noadsv2d3, "90"}};
    // NoAds never gets here, so the index starts at 0 for NoAdsD1.
    const auto& step = kSteps[static_cast<int>(_shown) - 1];
    DiscountText->SetText(TextWith("{discount}% \nOFF", step.discount));
    IAPUIItem->SetProduct(step.product);
}

}  // namespace game
