#include "table/offers/FreeAdIcon.h"

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "reports/ads/AdsController.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/board/slots/SlotOpened.h"

namespace game {

FreeAdIcon::FreeAdIcon(SlotOpened* slot, int coinIndex, int coinCount)
    : belongingSlotItemBase(slot), _coinIndex(coinIndex), _coinCount(coinCount) {
    RewardedPlacementName = kPlacement;
}

void FreeAdIcon::OnEnabled() {
    frameCount = 60;
    scaleTween = Tween::ScaleTo(Transform(), 1.1f, 0.5f).Delay(0.5f).Loops(-1, true);
}

void FreeAdIcon::OnDisabled() { scaleTween.Kill(); }

void FreeAdIcon::HandleInteractionOfButton() {
    RewardedAdButtonBase::HandleInteractionOfButton();
    canvasGroup->SetAlpha(button->IsInteractable() ? 1 : 0.8f);
}

// The offer may be gone by the time the video comes; who watches it gets the coins all the same.
void FreeAdIcon::HandleRewardClickWithRVAd() {
    SendRewardedPreEvent();
    CheckAndSendRewardedNotReadyEvent();
    if (!CanWatchVideo()) return;
    auto completed = [slot = belongingSlotItemBase, value = _coinIndex, count = _coinCount] {
        auto& ads = *AdsController::Instance();
        ads.ResetMaxCoinOfferTimer();
        if (slot) slot->GiveClaimedCoinRewardFrozen(value, count);
        ads.AnnounceReward(AdsController::RewardTypes::EXTRACOIN);
    };
    auto closed = [slot = belongingSlotItemBase] {
        AdsController::Instance()->ResetMaxCoinOfferTimer();
        if (slot) slot->DeleteVirtualCoinOfferReward();
    };
    AdsController::Instance()->ShowRewardedVideo(RewardedPlacementName, completed, closed,
                                                 EarnedRecord(ItemType::coin_offer, ItemName::coin_offer));
}

}  // namespace game
