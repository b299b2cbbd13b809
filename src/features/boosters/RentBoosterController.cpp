/*
 * Grants the configured starting amount once, and opens the rentable slot of the table in play,
 * spending a booster for it.
 */
#include "features/boosters/RentBoosterController.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotRentable.h"

namespace game {

void RentBoosterController::OnCreated() { GiveOnce("HasFirstRentBoosterGiven", Remote().RentBoosterStartAmount); }

void RentBoosterController::Execute() {
    SlotController* slots = TableManager::GetSlotsInPlay();
    SlotRentable* slot = slots ? slots->GetRentedSlot() : nullptr;
    // No table in play, no rentable slot, or a slot not in the Buy state: each leaves before
    // anything is spent.
    if (!slot || !slot->CheckRentableSlotState(RentableSlotState::Buy)) return;
    slot->OnRewardCompleteEventHandler(RentButtonType::MainUI, false);
    Preferences::SetInt("HasSlotRentedEver", 1);
    Spend();
    Raise(AudioEnum::PlayRentPurchase);
}

}  // namespace game
