/*
 * Shuffles the table and spends a booster, but only while the table is at rest; otherwise the
 * click has no effect and costs nothing.
 */
#include "features/boosters/ShuffleBoosterController.h"

#include "core/GlobalVariables.h"
#include "features/boosters/TableRest.h"
#include "table/levels/ShuffleController.h"

namespace game {

void ShuffleBoosterController::ShuffleButtonClicked(bool rvAdWatched) {
    if (!IsTableAtRest()) return;
    ShuffleController::Instance()->ShuffleButtonClicked(GlobalVariables::ShuffleBoosterMergeableSlotPercent,
                                                        ShuffleLocation::Shuffle, rvAdWatched);
    Spend();
}

}  // namespace game
