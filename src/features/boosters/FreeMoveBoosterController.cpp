/*
 * Switches the shared free move mode on and off through GlobalVariables. Starting needs at least
 * one booster in stock but takes none, so a cancelled mode costs the player nothing.
 */
#include "features/boosters/FreeMoveBoosterController.h"

#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"

namespace game {

void FreeMoveBoosterController::OnEnabled() {
    Subscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &FreeMoveBoosterController::Cancel);
    Subscribe(EventTypes::LEVEL_COMPLETE, this, &FreeMoveBoosterController::Cancel);
}

void FreeMoveBoosterController::OnDisabled() {
    Unsubscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &FreeMoveBoosterController::Cancel);
    Unsubscribe(EventTypes::LEVEL_COMPLETE, this, &FreeMoveBoosterController::Cancel);
}

void FreeMoveBoosterController::StartFreeMove() {
    if (Count() <= 0) return;
    GlobalVariables::IsFreeMoveActive = true;
    // -1 stands for nothing picked, so an earlier pick can't pass for a held coin in the new mode.
    GlobalVariables::HoldedCoinIndex = GlobalVariables::HoldedCoinOrder = -1;
    Raise(EventTypesBooster::BOOSTER_FREE_MOVE_STARTED);
}

void FreeMoveBoosterController::Cancel() {
    // Level events call this too, so it must raise nothing while the mode is off.
    if (!GlobalVariables::IsFreeMoveActive) return;
    // As long as the mode is on, this lowers the picked coins.
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0.25f});
    GlobalVariables::IsFreeMoveActive = false;
    GlobalVariables::HoldedCoinIndex = GlobalVariables::HoldedCoinOrder = -1;
    Raise(EventTypesBooster::BOOSTER_FREE_MOVE_CANCELED);
}

}  // namespace game
