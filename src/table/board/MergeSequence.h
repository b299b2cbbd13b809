#pragma once

#include "core/Engine.h"

namespace game {

class CoinSlot;

// The merge of a full slot, for that slot to start: its coins gather on the bottom place, vanish, and leave two of the next
// value. `isMerging` is the slot's own flag and holds for as long as the sequence runs.

StepSequence MergeSequence(CoinSlot& slot, bool& isMerging, float rewardCoinAmountForMerge, bool IsCombo);
/// Without rewards, first openings and saving; it announces the new coin to the challenge.
StepSequence MergeSequenceForChallenge(CoinSlot& slot, bool& isMerging);

}  // namespace game
