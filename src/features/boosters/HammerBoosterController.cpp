/*
 * Arms the hammer for one blow. StartHammer needs stock and shows the hammer; a tap in the PLAYING
 * state then empties the slot at once and leaves the coins to a callback that HammerController
 * runs at the impact. The booster is spent when the swing begins, not when it ends.
 */
#include "features/boosters/HammerBoosterController.h"

#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "features/boosters/HammerController.h"
#include "kit/VibrationController.h"
#include "table/board/look/VanishingCoin.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"

namespace game {

void HammerBoosterController::OnEnabled() {
    Subscribe(EventTypes::GAME_INITIALIZATION_START, this, &HammerBoosterController::Cancel);
    Subscribe(EventTypes::TABLE_CHANGING, this, &HammerBoosterController::Cancel);
}

void HammerBoosterController::OnDisabled() {
    Unsubscribe(EventTypes::GAME_INITIALIZATION_START, this, &HammerBoosterController::Cancel);
    Unsubscribe(EventTypes::TABLE_CHANGING, this, &HammerBoosterController::Cancel);
}

void HammerBoosterController::StartHammer() {
    if (Count() <= 0) return;
    GlobalVariables::IsHammerActive = true;
    HammerController::Instance()->Activation(true);
    Raise(EventTypesBooster::BOOSTER_HAMMER_HIT_STARTED);
}

void HammerBoosterController::Cancel() {
    auto* hammer = HammerController::Instance();
    // During the swing the mode flag is already off, so visibility is checked as well. Hiding the
    // hammer then runs the waiting callback, and the coins don't stay behind.
    const bool isShown = hammer && hammer->Object().ActiveSelf();
    if (!GlobalVariables::IsHammerActive && !isShown) return;
    GlobalVariables::IsHammerActive = false;
    if (isShown) hammer->Activation(false);
    Raise(EventTypesBooster::BOOSTER_HAMMER_CANCELED);
}

void HammerBoosterController::HammerWrong() {
    if (auto* vibration = VibrationController::Instance()) vibration->RigidImpactHaptic();
    Raise(EventTypesBooster::BOOSTER_HAMMER_WRONG_CLICK);
}

bool HammerBoosterController::TakeTap(CoinSlot& slot) {
    if (!GlobalVariables::IsHammerActive) return false;
    // In other states the tap is swallowed without effect, and the hammer stays armed.
    if (GameStateManager::Instance()->CheckGameState(GameStates::PLAYING)) HitTheSlot(slot);
    return true;
}

void HammerBoosterController::HitTheSlot(CoinSlot& slot) {
    if (!GlobalVariables::IsHammerActive) return HammerWrong();
    Raise(EventTypesBooster::BOOSTER_HAMMER_CLICK_SLOT);
    // Raised while the slot still has its coins, bombs and locks.
    Raise(EventTypes::SNAPSHOT_INGAME);

    // Must be taken before the slot drops its references; the callback needs the coins later.
    CoinList coins = slot.GetAllAttachedCoins();
    slot.DeleteCoinReference();
    slot.RemoveAllBombsFromList();
    slot.ClearIcedCoinMeshList();
    if (auto* opened = dynamic_cast<SlotOpened*>(&slot)) opened->RemoveAllLockFromList();
    // Saves the emptied slot before the swing, so the saved state doesn't depend on the animation.
    slot.OnSlotSave();
    EndHammer(slot, [coins = std::move(coins)] {
        for (const auto& coin : coins) {
            // A coin may be gone by the time of the impact.
            if (!coin) continue;
            ShowVanishing(*coin);
            SlotPlacePoint::TakeOffTable(*coin);
        }
    });
}

void HammerBoosterController::EndHammer(CoinSlot& slot, Action onHammerAnimationEnd) {
    HammerController::Instance()->HitHammer(*slot.parentSlotSystem, std::move(onHammerAnimationEnd));
    // Ends the mode before the spending, so one start allows only one blow.
    GlobalVariables::IsHammerActive = false;
    Spend();
}

}  // namespace game
