#pragma once

#include "core/Engine.h"

namespace game {

struct IAPPurchaseEventParameters;

/// Offers new players the starter bundle, until they buy any pack of it.
class StarterBundleController : public Component {
public:
    static bool HasStarterBundleBought();

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

private:
    void Offer();
    void SessionOpenedOffer();
    void OnListenInterstitialDismissed();
    void OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase);
    void SetStarterBundleBought();

    Tween _offerTween;
};

}  // namespace game
