#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

struct BoostersCustomParameters;
struct InterstitialEventParameters;
struct OpenShopEParams;
struct PlayOnEventParameters;

/// Opens the shop for everything that asks for it, and makes the first offer of each start.
class ShopOfferController : public Singleton<ShopOfferController> {
public:
    /// Queues the popup that sells a game without forced advertising, at the price of today. `forceShow` shows it at once.
    void OfferRemoveAds(bool forceShow);
    /// Offers that nobody asked for wait until the player knows the game, and keep out of changing tables and challenges.
    static bool MayOffer();

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void OnNotEnoughMoneyForSlot(const OpenShopEParams& wish);
    void OnShopAsked(const OpenShopEParams& wish);
    void OnNotEnoughMoneyForBooster(const BoostersCustomParameters& booster);
    void OnPlayOn(const PlayOnEventParameters& playOn);
    void OnNotEnoughMoneyForHeart();
    void OnNoAdsButtonClicked();
    void OnChallengeBundleOffered();
    void OnInterstitial(const InterstitialEventParameters& interstitial);
    void ShopLandingAtNewSessionOfferShop();

    Tween _shopPanelOfferTween;
};

}  // namespace game
