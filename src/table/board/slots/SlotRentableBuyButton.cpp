/*
 * Lets the player rent the offered slot: free the first time, for a video afterwards. A stored
 * preference decides which, and both ways end in Rent, which sets it and opens the slot. The
 * video's reward is a function that finds its slot only when it runs.
 */
#include "table/board/slots/SlotRentableBuyButton.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/render/WorldSign.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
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
    // Asked before the base class handles the click, so the answer describes the moment of the
    // tap. Without a video the slot is rented anyway if the remote setting allows it.
    const bool needsNoVideo = !CanWatchVideo() && Remote().RentAndShuffleWithoutRV;
    RewardedAdButtonBase::HandleRewardClickWithRVAd();
    if (needsNoVideo) Rent(false);
}

std::function<void()> SlotRentableBuyButton::PromisedReward() {
    // Captures nothing on purpose: the table may have changed during the video, so a kept pointer
    // to this button could be stale.
    return [] {
        const SlotController* slots = TableManager::GetSlotsInPlay();
        SlotRentable* offered = slots ? slots->GetRentedSlot() : nullptr;
        // Whoever plays elsewhere by now gets the next one for nothing.
        if (!offered || !offered->CheckRentableSlotState(RentableSlotState::Buy))
            return Preferences::SetInt(kHasSlotRentedEver, 0);
        offered->slotRentablebuyButton->Rent(true);
        Raise(AudioEnum::PlayRentPurchase);
    };
}

void SlotRentableBuyButton::Rent(bool rvAdWatched) {
    // Must be set before ShowPrice, which reads it to swap the free label for the video button.
    Preferences::SetInt(kHasSlotRentedEver, 1);
    Object().Get<SlotRentable>()->OnRewardCompleteEventHandler(RentButtonType::MainUI, rvAdWatched);
    ShowPrice();
}

void SlotRentableBuyButton::HandleInteractionOfButton() {
    constexpr int kInterval = 60;
    // Looks at video availability on every 60th call only; in between the icon keeps its last
    // alpha.
    if (++frameCount < kInterval) return;
    frameCount = 0;
    rentRewardButton->Get<WorldIcon>()->Alpha = CanWatchVideo() ? 1 : 0.4f;
}

void SlotRentableBuyButton::ShowPrice() {
    openPriceText->SetActive(!HasSlotRentedEver());
    rentRewardButton->SetActive(HasSlotRentedEver());
}

}  // namespace game
