/*
 * Shuffles the table with the booster's own share of mergeable slots and spends one booster; a
 * click before the table rests costs nothing.
 */
#include "boosters/ShuffleBoosterController.h"

#include "boosters/ShuffleController.h"
#include "boosters/TableRest.h"
#include "core/GlobalVariables.h"

namespace game {

void ShuffleBoosterController::ShuffleButtonClicked(bool rvAdWatched) {
    if (!IsTableAtRest()) return;
    ShuffleController::Instance()->ShuffleButtonClicked(GlobalVariables::ShuffleBoosterMergeableSlotPercent,
                                                        ShuffleLocation::Shuffle, rvAdWatched);
    Spend();
}

}  // namespace game
