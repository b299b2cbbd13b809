/*
 * Starts the flight of a newly opened coin, either to the centre of the screen or to the challenge
 * target, and in the first case updates the price of the closed slot afterwards.
 */
#include "table/board/MergeController.h"

#include "core/GameStateManager.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"

namespace game {

void MergeController::SendOpenedCoinToCenterOfScreen(CoinBase* coin, bool rotateAround, bool isUITargetChange) {
    coin->StartSteps(coin->MoveCoinToCenterOfScreen(false, isUITargetChange, false, rotateAround));
    // The price waits 3 seconds when the target changes too, otherwise 1.5. By then the player may
    // have left the table, so state and table are looked up anew, and the callback holds neither
    // the coin nor this controller.
    Tween::DelayedCall(isUITargetChange ? 3.f : 1.5f, [] {
        const auto* state = GameStateManager::Instance();
        if (!state || state->CheckGameState(GameStates::MAIN_MENU)) return;
        const auto* tables = TableManager::Instance();
        if (tables && tables->currentActiveTable)
            tables->currentActiveTable->slotController->SetClosedSlotPriceAfterCoinOpened();
    });
}

void MergeController::SendChallengeCoinToTarget(CoinBase* coin) { coin->MoveCoinToChallengeTargetImage(); }

}  // namespace game
