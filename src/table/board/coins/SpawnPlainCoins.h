#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

class SlotBase;

/// Puts plain coins into a slot, one a frame, as special ones turn into them. The slot is saved once all of them lie
/// there, so that none is missing after a new start.
Steps SpawnPlainCoins(SlotBase& slot, CoinSpawnReason reason, int value, int count);

}  // namespace game
