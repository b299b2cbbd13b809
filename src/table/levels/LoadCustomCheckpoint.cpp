/*
 * Finds the table and target to which a checkpoint's coin number belongs, then builds a level
 * record from that table's definition and makes it the current one. FindPlace does the search
 * without touching game state; CustomLoadLevel fills the record from the result. For tables after
 * the first it also stores the smallest coin index and removes coins by it, once the record is in
 * place.
 */
#include "table/levels/LoadCustomCheckpoint.h"

#include <stdexcept>
#include <string>

#include "core/GlobalVariables.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Preferences.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/NextTableTransition.h"
#include "table/levels/CheckPointInfo.h"
#include "table/levels/CheckRemoteLevelData.h"

namespace game {

// Walks the tables from 1 and adds the last target of the table before to each target. Say table 1
// ends at 10 and table 2 has targets 3 and 6: number 12 passes table 1, meets 13 and 16 in table 2
// and stops there with index 0.
LoadCustomCheckpoint::Place LoadCustomCheckpoint::FindPlace(int coinNumber,
                                                            const std::function<std::vector<Target>(int)>& targetsOf) {
    Place place;
    for (;; ++place.tableNumber) {
        place.targets.clear();
        for (const Target& target : targetsOf(place.tableNumber)) {
            const int number = place.lastReachedTargetFromPreviousTable + target.targetNumberValue;
            place.targets.emplace_back(number, number <= coinNumber, 1);
        }
        const int last = place.targets.empty() ? 0 : place.targets.back().targetNumberValue;
        // A table must raise the number, or the loop would never end. An empty target list counts
        // as 0 and so ends here too.
        if (last <= place.lastReachedTargetFromPreviousTable)
            throw std::invalid_argument("table " + std::to_string(place.tableNumber) + " leads nowhere");
        // A number equal to the last target belongs to the next table, so at least one target here
        // is still unreached and the index search below finds it.
        if (coinNumber < last) break;
        place.lastReachedTargetFromPreviousTable = last;
    }
    while (place.targets.at(place.currentTargetIndex).isTargetReached) ++place.currentTargetIndex;
    return place;
}

void LoadCustomCheckpoint::CustomLoadLevel(const CheckPointInfo& checkpoint) {
    const int number = checkpoint.CoinNumber;
    // The saved record won't do: its coins and targets may have been raised already.
    Place place = FindPlace(number, [](int table) { return CheckRemoteLevelData::CreateLevelData(table).TargetList; });
    auto level = std::make_shared<LevelValuesVirtual>(CheckRemoteLevelData::CreateLevelData(place.tableNumber));
    level->CurrentTableIndex = place.tableNumber;
    // The record is current from here on, and `level` still points to it, so the values written
    // below land in the current record.
    GlobalVariables::CurrentLevelData = level;

    level->SetLastOpenedCoinNumber(number);
    // Without a value for the checkpoint, building the table takes the snapshot that restarts return to.
    level->InitialLastOpenedCoinValue = number;
    level->CurrentTargetIndex = place.currentTargetIndex;
    // Copied before the next line moves the list out of `place`.
    level->CurrentTarget = place.targets.at(place.currentTargetIndex);
    level->TargetList = std::move(place.targets);
    for (int value = 0; value < number; ++value) GameDataContainer::Instance()->GetCoinByEnum(value);
    if (place.tableNumber > 1) {
        constexpr int kNoCoin = 9999;
        const NextTableTransition transition;
        const int smallest =
            transition.ManipulateCurrentLevelDataForNextLevel(place.lastReachedTargetFromPreviousTable, kNoCoin, false);
        Preferences::SetInt("SmallestCoinIndexInTable", smallest);
        transition.RemoveCoinsFromCoinInfoSystem(smallest);
    }
    MoneyManager::Instance()->SetMoneyAmount(level->StartMoneyAmount);
}

}  // namespace game
