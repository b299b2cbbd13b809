/*
 * Takes the current level record back to one of two snapshots, that of the table's start or that
 * of the last checkpoint. One test at the top makes this choice for the steps that depend on it.
 * The slots come first, then the last opened coin number, and the coin list is cut and closed to
 * match. The order matters because closing low values reads the slot kinds and the number that
 * earlier steps have restored.
 */
#include "table/levels/RestartDataManipulation.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Log.h"
#include "engine/Preferences.h"

namespace game {

namespace {

// A record without a checkpoint's snapshot holds one bare slot there; such a restart leads to the table's start.
bool IsFromCheckpoint() {
    // With 8 slots, a snapshot of one slot fails this test and one of 8 passes.
    return GlobalVariables::RestartType == RestartType::RestartFromCheckpoint &&
           Level().SlotInitialDatasForCheckpoint.size() >= Level().Slots.size();
}

int SnapshotNumber() {
    return IsFromCheckpoint() ? Level().InitialLastOpenedCoinValueForCheckpoint : Level().InitialLastOpenedCoinValue;
}

}  // namespace

void RestartDataManipulation::ManipulateSlotDataForRestart() {
    // Writes the fallback into the global type, so that later readers of it see a start from the
    // table's beginning as well.
    if (!IsFromCheckpoint()) GlobalVariables::RestartType = RestartType::RestartFromTableStart;
    LevelValuesVirtual& level = Level();
    // The shorter of the two lists sets the limit; slots beyond it keep their values.
    const auto& snapshot = IsFromCheckpoint() ? level.SlotInitialDatasForCheckpoint : level.SlotInitialDatas;
    for (std::size_t i = 0; i < std::min(level.Slots.size(), snapshot.size()); ++i) {
        SlotVirtual& slot = level.Slots[i];
        const SlotVirtual& before = snapshot[i];
        // The covers that show them come later than the next snapshot is taken.
        slot.IcedCoinMoveCounts = before.IcedCoinMoveCounts;
        slot.BombCoinMoveCounts = before.BombCoinMoveCounts;
        // From a checkpoint just the coins and their counters go back. Kind, prices, rent state
        // and wood keep their present values.
        if (IsFromCheckpoint()) {
            slot.PlacedCoinIndexes = before.PlacedCoinIndexes;
            slot.CoinUsageTypes = before.CoinUsageTypes;
            slot.GUIDList = before.GUIDList;
            continue;
        }
        slot.slotType = before.slotType;
        slot.rentableSlotState = before.rentableSlotState;
        slot.SlotOpenPrice = before.SlotOpenPrice;
        slot.SlotCurrentPrice = before.SlotCurrentPrice;
        slot.SlotWoodList = before.SlotWoodList;
        // The table build spawns the coins from the snapshot.
        slot.PlacedCoinIndexes.clear();
        slot.CoinUsageTypes.clear();
        slot.GUIDList.clear();
    }
}

void RestartDataManipulation::SetLastOpenedCoinNumberForMultipleTableAfterRestart() {
    Level().SetLastOpenedCoinNumber(SnapshotNumber());
}

void RestartDataManipulation::RemoveFromCeilInCoinInfoList() {
    // With a snapshot number of 12, the entries for 0 to 11 stay and those from 12 up go.
    std::erase_if(Level().CoinInfos,
                  [ceiling = SnapshotNumber()](const CoinInfo& coin) { return coin.coinIndex >= ceiling; });
}

void RestartDataManipulation::CloseCoinFromFloor(int smallestValue) {
    LevelValuesVirtual& level = Level();
    // The first table retires no values, and a stored smallest value other than 0 is kept as it
    // is.
    if (smallestValue != 0 || level.CurrentTableIndex == 1) return;

    auto openedSlots = std::ranges::count(level.Slots, SlotType::SlotOpened, &SlotVirtual::slotType);
    // With a last opened number of 12 and 5 opened slots, the lowest live value is 12 - 5 + 1 = 8,
    // and the loop closes 0 to 7. Needs the slots and the number already rewound.
    int lowestLive = level.LastOpenedCoinNumber - static_cast<int>(openedSlots) + 1;
    engine::Preferences::SetInt("SmallestCoinIndexInTable", lowestLive);
    for (int i = 0; i < lowestLive; ++i) {
        if (i >= level.GetCoinInfosCount()) {
            engine::LogError("smallest coin recalculation exception");
            return;
        }
        level.CoinInfos[i].HasClosed = true;
    }
    // Counted afresh over the whole list, since the loop above has just changed it; an entry
    // counts when it is opened and not closed.
    level.ClosedCoinCount = static_cast<int>(
        std::ranges::count_if(level.CoinInfos, [](const CoinInfo& coin) { return coin.HasOpened && !coin.HasClosed; }));
}

void RestartDataManipulation::ResetMergeCountInCurrentTable() {
    if (!IsFromCheckpoint() && Level().CurrentTableIndex > 1) Level().MergeCountInCurrentTable = 0;
}

}  // namespace game
