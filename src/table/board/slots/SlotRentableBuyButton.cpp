#include "table/board/slots/SlotRentableBuyButton.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/render/WorldSign.h"
#include "reports/ads/AdsController.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/board/slots/SlotRentable.h"
#include "table/flow/PlayerActions.h"

namespace game {

namespace {

constexpr const char* kHasSlotRentedEver = "HasSlotRentedEver";

bool HasSlotRentedEver() { return Preferences::GetInt(kHasSlotRentedEver) != 0; }

}  // namespace

void SlotRentableBuyButton::OnRewardedButtonClicked() {
    if (GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING) || !MayPlayer(PlayerAction::RentSlot))
        return;
    HasSlotRentedEver() ? HandleRewardClickWithRVAd() : HandleRewardClickWithFree();
}

void SlotRentableBuyButton::HandleRewardClickWithFree() { Rent(false); }

void SlotRentableBuyButton::HandleRewardClickWithRVAd() {
    SendRewardedPreEvent();
    CheckAndSendRewardedNotReadyEvent();
    if (CanWatchVideo()) {
        ShowVideo(EarnedRecord(ItemType::booster, ItemName::rent));
    } else if (Remote().RentAndShuffleWithoutRV) {
        Rent(false);
    }
}

void SlotRentableBuyButton::OnRewardedCompleted() {
    RewardedAdButtonBase::OnRewardedCompleted();
    Rent(true);
    Raise(AudioEnum::PlayRentPurchase);
    SendRewardedEvent();
}

void SlotRentableBuyButton::SendRewardedEvent() {
    AdsController::Instance()->AnnounceReward(AdsController::RewardTypes::RENTSLOT);
}

void SlotRentableBuyButton::Rent(bool rvAdWatched) {
    Preferences::SetInt(kHasSlotRentedEver, 1);
    Object().Get<SlotRentable>()->OnRewardCompleteEventHandler(RentButtonType::MainUI, rvAdWatched);
    ShowPrice();
}

void SlotRentableBuyButton::HandleInteractionOfButton() {
    constexpr int kInterval = 60;
    if (++frameCount < kInterval) return;
    frameCount = 0;
    rentRewardButton->Get<WorldIcon>()->Alpha = CanWatchVideo() ? 1 : 0.4f;
}

void SlotRentableBuyButton::ShowPrice() {
    openPriceText->SetActive(!HasSlotRentedEver());
    rentRewardButton->SetActive(HasSlotRentedEver());
}

}  // namespace game
