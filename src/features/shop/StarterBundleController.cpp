/*
 * Queues the starter bundle panel at two moments, shortly after the first frame and after an
 * interstitial closes, until one of its packs is bought. Both paths end in Offer, which checks the
 * stored purchase flag. A purchase event sets that flag and withdraws the panel. The remote bundle
 * type picks the moments: 0 gives neither, 1 gives both, and other values give only the one after
 * the first frame.
 */
#include "features/shop/StarterBundleController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/shop/IAPPackValidation.h"
#include "features/shop/RemoveAdsLimitedOfferUI.h"
#include "features/shop/RemoveAdsUI.h"
#include "features/shop/ShopOfferController.h"
#include "features/shop/StarterBundleUIController.h"
#include "kit/UIShowController.h"
#include "reports/ads/AdsManager.h"

namespace game {

namespace {

// Buyers are recognised by this stored key; under another name they would count as new players
// again.
constexpr const char* kBundleBought = "StarterBundleV1";

int BundleType() { return Remote().StarterBundleType; }

bool IsStarterPack(IAPProductType product) {
    using enum IAPProductType;
    for (auto pack : {starter_bundle1_pack1, starter_bundle1_pack2, starter_bundle1_pack3, starter_bundle1_all,
                      starter_bundle1_pack3v2, starter_bundle1_allv2})
        if (product == pack) return true;
    return false;
}

}  // namespace

void StarterBundleController::OnEnabled() {
    Subscribe(AdEvents::OnInterstitialDismissed, this, &StarterBundleController::OnListenInterstitialDismissed);
    Subscribe(IAPResultType::PURCHASE_SUCCEED, this, &StarterBundleController::OnPurchaseSucceed);
}

void StarterBundleController::OnDisabled() {
    // Without this, the delayed offer could still come after the component is disabled.
    _offerTween.Kill();
    Unsubscribe(AdEvents::OnInterstitialDismissed, this, &StarterBundleController::OnListenInterstitialDismissed);
    Unsubscribe(IAPResultType::PURCHASE_SUCCEED, this, &StarterBundleController::OnPurchaseSucceed);
}

void StarterBundleController::OnFirstFrame() {
    if (BundleType() != 0 && !GlobalVariables::IsRestarted)
        _offerTween = Tween::DelayedCall(3, [this] { SessionOpenedOffer(); }).BelongsTo(*this);
}

bool StarterBundleController::HasStarterBundleBought() { return Preferences::GetInt(kBundleBought) == 1; }

void StarterBundleController::Offer() {
    if (!HasStarterBundleBought())
        UIShowController::Instance()->AddOfferForMoney(StarterBundleUIController::Instance(), 0, false);
}

void StarterBundleController::SessionOpenedOffer() {
    // Asked when the delay is over, so the answer fits the state at that moment and not at the
    // first frame.
    if (ShopOfferController::MayOffer()) Offer();
}

void StarterBundleController::OnListenInterstitialDismissed() {
    // The count has to be exactly 1, so later interstitials don't bring the offer again.
    if (BundleType() == 1 && GetSetPlayerDataValues::GetInter_Count() == 1) Offer();
}

void StarterBundleController::OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase) {
    // Purchases of all products arrive here, and others must not set the flag.
    if (!IsStarterPack(purchase.IAPProductType)) return;
    // A pack that includes the removal of ads makes the separate offers for it pointless, so they
    // leave the queue too.
    if (IAPPackValidation::IsNoAdsProduct(purchase.IAPProductType)) {
        RemoveAdsUI::Instance()->RemoveOffer();
        RemoveAdsLimitedOfferUI::Instance()->RemoveOffer();
    }
    SetStarterBundleBought();
}

void StarterBundleController::SetStarterBundleBought() {
    // Stored first, so that from here on Offer refuses to queue the panel again.
    Preferences::SetInt(kBundleBought, 1);
    // It may be waiting in the queue still.
    StarterBundleUIController::Instance()->RemoveOffer();
    StarterBundleUIController::Instance()->ChangeActivation(false);
}

}  // namespace game
