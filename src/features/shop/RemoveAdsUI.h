/*
 * The popup for the full price; once a discount begins, Sells turns false and the popup closes.
 */
#pragma once

#include "features/shop/RemoveAdsPopup.h"

namespace game {

/// At the full price.
class RemoveAdsUI : public Singleton<RemoveAdsUI, RemoveAdsPopup> {
public:
    RemoveAdsUI() : Singleton("RemoveAdsUI") {}

protected:
    bool Sells(NoAdsOfferType offer) const override { return offer == NoAdsOfferType::NoAds; }
};

}  // namespace game
