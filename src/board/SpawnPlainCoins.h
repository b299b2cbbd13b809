#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

class SlotBase;

/// Puts plain coins into a slot, one a frame, as special ones turn into them. The slot is saved when all of them lie there,
/// so that a game that is ended meanwhile doesn't lose any later.
Steps SpawnPlainCoins(SlotBase& slot, CoinSpawnReason reason, int value, int count);

}  // namespace game
