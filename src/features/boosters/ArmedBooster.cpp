/*
 * Offers a tap to reverse, free move and hammer, in this order, and the first that takes it ends
 * the search.
 */
#include "features/boosters/ArmedBooster.h"

#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "features/boosters/FreeMoveControllerChallenge.h"
#include "features/boosters/HammerBoosterController.h"
#include "features/boosters/ReverseBoosterController.h"
#include "table/board/SlotOpened.h"

namespace game {

bool GiveTapToArmedBooster(CoinSlot& slot) {
    const bool isNormalPlay = GameStateManager::Instance()->CheckGameState(GameStates::PLAYING);
    auto* opened = dynamic_cast<SlotOpened*>(&slot);
    // Reverse takes opened slots only; a tap on another kind of slot goes on to the checks below.
    if (GlobalVariables::IsReverseActive && opened) {
        ReverseBoosterController::Instance()->ReverseSlot(*opened);
        return true;
    }
    if (GlobalVariables::IsFreeMoveActive) {
        FreeMoveControllerChallenge::Instance()->RaiseClickedBundleCoinsPositions(&slot);
        return true;
    }
    if (!GlobalVariables::IsHammerActive) return false;
    // Outside normal play the hammer does not strike, but the tap still counts as taken.
    if (isNormalPlay) HammerBoosterController::Instance()->HitTheSlot(slot);
    return true;
}

}  // namespace game
