/*
 * Holds what both popups for a game without ads share: late dismiss buttons, and closing after a
 * purchase or a change of price. Subclasses only say through Sells which offers they stand for.
 */
#include "features/shop/RemoveAdsPopup.h"

#include "core/events/FeatureEvents.h"
#include "features/shop/IAPPackValidation.h"
#include "features/shop/RemoveAdsLimitedOffer.h"

namespace game {

void RemoveAdsPopup::OnEnabled() {
    QueuedPanel::OnEnabled();
    // An earlier showing may have left the buttons active.
    noThanksTransform->SetActive(false);
    closeButtonTransform->SetActive(false);
    _noThanksTransformTween = Tween::DelayedCall(1.5f, [this] { ShowDismissButtons(); }).BelongsTo(*this);
    Subscribe(IAPResultType::PURCHASE_SUCCEED, this, &RemoveAdsPopup::OnIAPPurchased);
    Subscribe(EventTypes::NOAdsOfferTypeChanged, this, &RemoveAdsPopup::OnNoAdsOfferTypeChanged);
}

void RemoveAdsPopup::OnDisabled() {
    // Without this, a popup closed within 1.5 seconds could still bring up its buttons.
    _noThanksTransformTween.Kill();
    Unsubscribe(IAPResultType::PURCHASE_SUCCEED, this, &RemoveAdsPopup::OnIAPPurchased);
    Unsubscribe(EventTypes::NOAdsOfferTypeChanged, this, &RemoveAdsPopup::OnNoAdsOfferTypeChanged);
    QueuedPanel::OnDisabled();
}

void RemoveAdsPopup::ShowDismissButtons() {
    for (const Ref<GameObject>& button : {noThanksTransform, closeButtonTransform}) {
        button->SetActive(true);
        button->Transform().SetLocalScale(0.75f);
        Tween::ScaleTo(button->Transform(), 1, 0.5f);
    }
}

void RemoveAdsPopup::OnIAPPurchased(const IAPPurchaseEventParameters& purchase) {
    if (IAPPackValidation::IsNoAdsProduct(purchase.IAPProductType)) ChangeActivation(false);
}

void RemoveAdsPopup::OnNoAdsOfferTypeChanged() {
    // A change from one discount to another leaves the discounted popup open, since it sells both.
    if (!Sells(RemoveAdsLimitedOffer::Instance()->OfferType())) ChangeActivation(false);
}

}  // namespace game
