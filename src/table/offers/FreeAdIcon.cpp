/*
 * Ties a rewarded-video button to the coins offered on one slot. PromisedReward packs the slot,
 * the coin value and the count into a function that gives the coins, while OnRewardedClosed has
 * the slot delete its offer. Both reset the offer timer first.
 */
#include "table/offers/FreeAdIcon.h"

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "table/board/slots/SlotOpened.h"
#include "table/offers/CoinOfferController.h"

namespace game {

FreeAdIcon::FreeAdIcon(SlotOpened* slot, int coinIndex, int coinCount)
    : RewardedAdButtonBase(AdsController::RewardTypes::EXTRACOIN, ItemType::coin_offer, ItemName::coin_offer),
      belongingSlotItemBase(slot),
      _coinIndex(coinIndex),
      _coinCount(coinCount) {}

void FreeAdIcon::OnEnabled() {
    RewardedAdButtonBase::OnEnabled();
    // OnDisabled kills this tween, and the next enabling starts a fresh one.
    scaleTween = Tween::ScaleTo(Transform(), 1.1f, 0.5f).Delay(0.5f).Loops(-1, true);
}

void FreeAdIcon::OnDisabled() { scaleTween.Kill(); }

void FreeAdIcon::HandleInteractionOfButton() {
    RewardedAdButtonBase::HandleInteractionOfButton();
    canvasGroup->SetAlpha(button->IsInteractable() ? 1 : 0.8f);
}

std::function<void()> FreeAdIcon::PromisedReward() {
    // Captures copies instead of this, so the function does not depend on the icon still being
    // there when it is called.
    return [slot = belongingSlotItemBase, value = _coinIndex, count = _coinCount] {
        AdsController::Instance()->ResetMaxCoinOfferTimer();
        CoinOfferController::Instance()->GivePaidCoins(value, count, slot.Get());
    };
}

void FreeAdIcon::OnRewardedClosed() {
    AdsController::Instance()->ResetMaxCoinOfferTimer();
    if (belongingSlotItemBase) belongingSlotItemBase->DeleteVirtualCoinOfferReward();
}

}  // namespace game
