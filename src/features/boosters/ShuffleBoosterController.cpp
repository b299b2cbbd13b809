#include "features/boosters/ShuffleBoosterController.h"

#include "core/GlobalVariables.h"
#include "features/boosters/ShuffleController.h"
#include "features/boosters/TableRest.h"

namespace game {

void ShuffleBoosterController::ShuffleButtonClicked(bool rvAdWatched) {
    if (!IsTableAtRest()) return;
    ShuffleController::Instance()->ShuffleButtonClicked(GlobalVariables::ShuffleBoosterMergeableSlotPercent,
                                                        ShuffleLocation::Shuffle, rvAdWatched);
    Spend();
}

}  // namespace game
