#pragma once

#include "features/shop/NoAdsOfferRules.h"
#include "kit/QueuedPanel.h"

namespace game {

struct IAPPurchaseEventParameters;

/// Offers a game without forced advertising. The ways to dismiss it come a little later; it closes when the price changes or
/// the offer has been taken.
class RemoveAdsPopup : public QueuedPanel {
public:
    using QueuedPanel::QueuedPanel;

    Ref<GameObject> noThanksTransform, closeButtonTransform;

    void OnClickNoThanksButton() { ChangeActivation(false); }

    void OnEnabled() override;
    void OnDisabled() override;

protected:
    virtual bool Sells(NoAdsOfferType offer) const = 0;

private:
    void ShowDismissButtons();
    void OnIAPPurchased(const IAPPurchaseEventParameters& purchase);
    void OnNoAdsOfferTypeChanged();

    Tween _noThanksTransformTween;
};

}  // namespace game
