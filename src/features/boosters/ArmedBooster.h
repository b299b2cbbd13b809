#pragma once

namespace game {

class CoinSlot;

/// Hands a tap on a slot to the booster that waits for one. False: none does, the slot lifts its coins as usual.
bool GiveTapToArmedBooster(CoinSlot& slot);

}  // namespace game
