/*
 * Shows the no-ads button on the main page while the shop is on and ads haven't been removed for
 * good, and keeps its caption current. Visibility follows events, while the caption is polled
 * because a countdown changes without one.
 */
#include "features/shop/MainPageNoAdsUIController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "features/shop/IAPManager.h"
#include "features/shop/RemoveAdsLimitedOffer.h"

namespace game {

void MainPageNoAdsUIController::OnEnabled() {
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &MainPageNoAdsUIController::UpdateVisibility);
    Subscribe(IAPResultType::PURCHASE_SUCCEED, this, &MainPageNoAdsUIController::UpdateVisibility);
    // Comes once the store is ready, when its receipts can first show that ads were removed
    // already.
    Subscribe(IAPEventTypes::IAPPricesUpdated, this, &MainPageNoAdsUIController::UpdateVisibility);
}

void MainPageNoAdsUIController::OnDisabled() {
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &MainPageNoAdsUIController::UpdateVisibility);
    Unsubscribe(IAPResultType::PURCHASE_SUCCEED, this, &MainPageNoAdsUIController::UpdateVisibility);
    Unsubscribe(IAPEventTypes::IAPPricesUpdated, this, &MainPageNoAdsUIController::UpdateVisibility);
}

void MainPageNoAdsUIController::OnFrame() {
    constexpr float kCheckInterval = 1;
    // Adds up frame times and goes on about once a second, so the text isn't built anew in each
    // frame.
    if ((_timeSinceLastCheck += Time::Delta()) < kCheckInterval) return;
    _timeSinceLastCheck = 0;
    const auto& offer = *RemoveAdsLimitedOffer::Instance();
    // Any offer type but the plain one is limited in time, so its countdown replaces the usual
    // caption.
    const bool isDiscounted = offer.OfferType() != NoAdsOfferType::NoAds;
    caption->SetText(isDiscounted ? offer.GetFormattedRemainingTime() : "NoAds_Offer_NoAds");
}

void MainPageNoAdsUIController::OnClickNoAdsButton() { Raise(EventTypes::NoAdsButtonClicked); }

void MainPageNoAdsUIController::UpdateVisibility() {
    ActivationNoAdsButton(Remote().ShopActive && !IAPManager::Instance()->IsNoAdsBought());
}

}  // namespace game
