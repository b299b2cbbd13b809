/*
 * The popup for a running discount; it adds a countdown and the struck product's figures to what
 * RemoveAdsPopup does.
 */
#pragma once

#include "features/shop/IAPUIItem.h"
#include "features/shop/RemoveAdsPopup.h"
#include "kit/TimerUI.h"

namespace game {

/// With a discount, for a day.
class RemoveAdsLimitedOfferUI : public Singleton<RemoveAdsLimitedOfferUI, RemoveAdsPopup> {
public:
    RemoveAdsLimitedOfferUI() : Singleton("RemoveAdsLimitedOfferUI") {}

    // The qualified type is needed because the member bears the same name.
    Ref<game::IAPUIItem> IAPUIItem;
    Ref<Label> PriceOldText, DiscountText;
    Ref<TimerUI> timerUI;

    void OnEnabled() override;
    void OnFrame() override;

protected:
    bool Sells(NoAdsOfferType offer) const override { return offer != NoAdsOfferType::NoAds; }

private:
    // The offer last filled in, which OnFrame compares with the current one.
    NoAdsOfferType _shown = NoAdsOfferType::NoAds;
};

}  // namespace game
