/*
 * Offers a tap on a slot to the armed booster; true means that the tap is used up. Reverse is
 * asked first, then free move, then the hammer.
 */
#include "boosters/ArmedBooster.h"

#include "board/SlotOpened.h"
#include "boosters/FreeMoveControllerChallenge.h"
#include "boosters/HammerBoosterController.h"
#include "boosters/ReverseBoosterController.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"

namespace game {

bool GiveTapToArmedBooster(CoinSlot& slot) {
    const bool isNormalPlay = GameStateManager::Instance()->CheckGameState(GameStates::PLAYING);
    auto* opened = dynamic_cast<SlotOpened*>(&slot);
    // Reverse takes opened slots only; a tap on another kind falls through to the checks below.
    if (GlobalVariables::IsReverseActive && opened) {
        ReverseBoosterController::Instance()->ReverseSlot(*opened);
        return true;
    }
    if (GlobalVariables::IsFreeMoveActive) {
        FreeMoveControllerChallenge::Instance()->RaiseClickedBundleCoinsPositions(&slot);
        return true;
    }
    if (!GlobalVariables::IsHammerActive) return false;
    // Outside normal play an armed hammer still uses up the tap, but hits nothing.
    if (isNormalPlay) HammerBoosterController::Instance()->HitTheSlot(slot);
    return true;
}

}  // namespace game
