/*
 * Gives the starting stock of rent boosters once and spends one to rent the slot on offer.
 */
#include "boosters/RentBoosterController.h"

#include "board/SlotController.h"
#include "board/SlotRentable.h"
#include "board/TableManager.h"
#include "core/GlobalVariables.h"
#include "engine/Preferences.h"
#include "remoteconfig/RemoteConfigData.h"

namespace game {

void RentBoosterController::OnCreated() {
    constexpr const char* kHasFirstRentBoosterGiven = "HasFirstRentBoosterGiven";
    // The key's presence alone marks the gift as given; its value isn't read here.
    if (Preferences::Has(kHasFirstRentBoosterGiven)) return;
    ChangeAmount(GlobalVariables::FirebaseRemoteConfigData->RentBoosterStartAmount, true);
    Preferences::SetInt(kHasFirstRentBoosterGiven, 1);
}

void RentBoosterController::Execute() {
    SlotController* slots = TableManager::GetSlotsInPlay();
    SlotRentable* slot = slots ? slots->GetRentedSlot() : nullptr;
    // Returning before `Spend` keeps the booster when no slot is in play or the slot isn't in its
    // Buy state.
    if (!slot || !slot->CheckRentableSlotState(RentableSlotState::Buy)) return;
    slot->OnRewardCompleteEventHandler(RentButtonType::MainUI, false);
    // `SlotRentableBuyButton` reads the same key, so renting with a booster also ends its free
    // first rental.
    Preferences::SetInt("HasSlotRentedEver", 1);
    Spend();
    Raise(AudioEnum::PlayRentPurchase);
}

}  // namespace game
