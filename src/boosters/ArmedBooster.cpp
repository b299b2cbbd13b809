#include "boosters/ArmedBooster.h"

#include "board/CoinSlot.h"
#include "boosters/FreeMoveControllerChallenge.h"
#include "core/GlobalVariables.h"

namespace game {

// The hammer and the reverse booster will be asked here too; so far nothing can arm them.
bool GiveTapToArmedBooster(CoinSlot& slot) {
    if (!GlobalVariables::IsFreeMoveActive) return false;
    FreeMoveControllerChallenge::Instance()->RaiseClickedBundleCoinsPositions(&slot);
    return true;
}

}  // namespace game
