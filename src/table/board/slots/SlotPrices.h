#pragma once

#include "core/Enumerations.h"

namespace game {

// What opening a slot costs

/// How a locked slot opens for a player at that real checkpoint stage who pays: the further ahead its free opening lies, the
/// dearer it is.
LockedOpenType PriceBand(int checkpointStage, int unlockAtCheckpoint);
/// Slots with checkpoint 0 are never free.
bool OpensForFree(int checkpointStage, int unlockAtCheckpoint);

// What is only noted beside it: a price by the player's money. Nobody sees or pays it.

/// Down to a multiple of ten.
int RoundedToTens(float amount);
int HalvedPrice(float openPrice);
/// For the first locked slot of a new table: 90 % of what the player has, up to the next hundred, 500 to 2500.
int AdaptivePrice(float money, float giveableMoney);

}  // namespace game
