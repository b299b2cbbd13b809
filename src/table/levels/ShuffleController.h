#pragma once

#include <vector>

#include "core/Saved.h"

namespace game {

class SlotController;

enum class ShuffleLocation { Shuffle, PlayOn, Revive };

/// Takes all coins off the opened slots and deals them out anew, so that the player can go on.
class ShuffleController : public Singleton<ShuffleController> {
public:
    /// `mergeableSlotPercent` of the opened slots shall be able to merge afterwards. Ignored while a shuffle runs.
    void ShuffleButtonClicked(int mergeableSlotPercent, ShuffleLocation shuffleLocation, bool rvAdWatched);
    StepSequence ShuffleSequence(int mergeableSlotPercent, ShuffleLocation shuffleLocation, bool rvAdWatched);
    /// Nobody pays for a board that is stuck again: makes room on it once more, if need be. Also after a start of the game
    /// that ended before it came to this.
    void GiveOwedWayOn();

private:
    static void SpawnIngameElemetVisuals(SlotController& slotController, const std::vector<int>& iceCounters);

    Saved<bool> _owesWayOn{"PlayOn_OwesWayOn"};
};

}  // namespace game
