#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

class SlotController;

enum class ShuffleLocation { Shuffle, PlayOn, Revive };

/// Takes all coins off the opened slots and deals them out anew, so that the player can go on.
class ShuffleController : public Singleton<ShuffleController> {
public:
    /// `mergeableSlotPercent` of the opened slots shall be able to merge afterwards. Ignored while a shuffle runs.
    void ShuffleButtonClicked(int mergeableSlotPercent, ShuffleLocation shuffleLocation, bool rvAdWatched);
    StepSequence ShuffleSequence(int mergeableSlotPercent, ShuffleLocation shuffleLocation, bool rvAdWatched);

private:
    static void SpawnIngameElemetVisuals(SlotController& slotController, const std::vector<int>& iceCounters);
};

}  // namespace game
