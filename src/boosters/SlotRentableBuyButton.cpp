/*
 * Rents out a slot from its button: free the first time, for a rewarded ad afterwards. A stored
 * flag decides between the two and also which of the two button faces shows. Both ways end in
 * `Rent`, which sets the flag, tells the `SlotRentable` on the same object and redraws the button.
 * The ad way adds the sound and the reward events.
 */
#include "boosters/SlotRentableBuyButton.h"

#include "ads/AdsController.h"
#include "ads/AdsManager.h"
#include "analytics/EconomyRecord.h"
#include "board/SlotRentable.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "engine/Preferences.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

namespace {

// `RentBoosterController` writes this key under the same text, so the two must stay equal.
constexpr const char* kHasSlotRentedEver = "HasSlotRentedEver";

bool HasSlotRentedEver() { return Preferences::GetInt(kHasSlotRentedEver) != 0; }

// During these tutorial sections the button is dead, so the player can't leave the guided steps by
// renting. Without a tutorial controller nothing is held back.
bool IsHeldBackByTutorial() {
    const auto* tutorial = TutorialController::Instance();
    return tutorial && tutorial->IsCurrentStateValid(
                           {TutorialSectionType::TutorialSectionMovementFromClick, TutorialSectionType::TutorialSectionMovementToClick,
                            TutorialSectionType::TutorialSectionMerge, TutorialSectionType::TutorialSectionDeal,
                            TutorialSectionType::TutorialSectionOpenSlot});
}

}  // namespace

void SlotRentableBuyButton::OnRewardedButtonClicked() {
    // A tap while the tables change is dropped, not kept for later.
    if (GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING) || IsHeldBackByTutorial()) return;
    HasSlotRentedEver() ? HandleRewardClickWithRVAd() : HandleRewardClickWithFree();
}

void SlotRentableBuyButton::HandleRewardClickWithFree() { Rent(false); }

void SlotRentableBuyButton::HandleRewardClickWithRVAd() {
    SendRewardedPreEvent();
    CheckAndSendRewardedNotReadyEvent();
    auto* ads = AdsManager::Instance();
    // With no ad ready, the remote switch decides: on, the slot is rented without one; off, the
    // tap rents nothing.
    if (ads && ads->IsAdsReady(AdsManager::AdsTypes::REWARD)) {
        // Describes the reward, one rent booster earned, and goes along with the ad request.
        auto record = std::make_shared<MProductData>();
        record->ProcessType = ProcessType::Earned;
        record->ReceivedList.push_back({ItemType::booster, ItemName::rent, 1, 0, "", "", ""});
        AdsController::Instance()->ShowRewardedVideo(
            RewardedPlacementName, [self = Ref(this)] { self->OnRewardedCompleted(); }, [self = Ref(this)] { self->OnRewardedClosed(); },
            std::move(record));
    } else if (GlobalVariables::FirebaseRemoteConfigData->RentAndShuffleWithoutRV) {
        Rent(false);
    }
}

void SlotRentableBuyButton::OnRewardedCompleted() {
    RewardedAdButtonBase::OnRewardedCompleted();
    // The slot is rented before the reward event goes out, so listeners find the rental done.
    Rent(true);
    Raise(AudioEnum::PlayRentPurchase);
    SendRewardedEvent();
}

void SlotRentableBuyButton::SendRewardedEvent() {
    // Set before the event is raised, so that a listener reading it sees this reward and not an
    // earlier one.
    AdsController::Instance()->RewardType = AdsController::RewardTypes::RENTSLOT;
    Raise(EventTypes::REWARDED_AD_RECEIVED, RewardedAdReceivedEventParameters{"RENTSLOT", GetSetPlayerDataValues::GetRV_Count()});
}

void SlotRentableBuyButton::Rent(bool rvAdWatched) {
    // Must come before `ShowPrice`, which reads the flag: after the first rental the button then
    // changes to its ad face at once.
    Preferences::SetInt(kHasSlotRentedEver, 1);
    Object().Get<SlotRentable>()->OnRewardCompleteEventHandler(RentButtonType::MainUI, rvAdWatched);
    ShowPrice();
}

void SlotRentableBuyButton::ShowPrice() {
    // Exactly one of the two faces is active.
    openPriceText->SetActive(!HasSlotRentedEver());
    rentRewardButton->SetActive(HasSlotRentedEver());
}

}  // namespace game
