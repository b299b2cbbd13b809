/*
 * Converts the money of an old version after the checkpoints have moved. A key in the preferences
 * tells whether the player is concerned, and a flag in the game data keeps the conversion from
 * running twice. Migrate writes the new amount at once and then queues the popup that explains it.
 */
#include "features/migration/MigrationBetweenControls.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "engine/Preferences.h"
#include "features/competitions/RaceManager.h"
#include "features/migration/MigrationBetweenControlsUIController.h"
#include "kit/UIShowController.h"

namespace game {

// Only the old versions ever wrote this.
static constexpr const char* kOldVersionKey = "HasSkipItGivenFromStart";

void MigrationBetweenControls::OnEnabled() {
    Subscribe(EventTypes::CHECKPOINT_MIGRATED, this, &MigrationBetweenControls::OnCheckpointMigrated);
}

void MigrationBetweenControls::OnDisabled() {
    Unsubscribe(EventTypes::CHECKPOINT_MIGRATED, this, &MigrationBetweenControls::OnCheckpointMigrated);
}

void MigrationBetweenControls::OnCheckpointMigrated() {
    if (!Preferences::Has(kOldVersionKey)) return;
    if (GlobalVariables::GameData->IsMigrateCompletedFromOldToNewControl)
        Log(LogKind::Info, "Already migrated from old to new control.");
    else
        Migrate();
}

// Divides by ten and rounds the result to a multiple of ten, where a last digit of 5 still goes
// down: 1270 gives 127 and then 130, but 1250 gives 125 and then 120.
int MigrationBetweenControls::RoundOldMoneyToNearestTenForNewMoney(float oldMoneyAmount) {
    int tenth = static_cast<int>(oldMoneyAmount / 10);
    return tenth / 10 * 10 + (tenth % 10 > 5 ? 10 : 0);
}

void MigrationBetweenControls::Migrate() {
    auto& level = Level();
    float oldMoney = level.CurrentMoneyAmount;
    int newMoney = RoundOldMoneyToNearestTenForNewMoney(oldMoney);
    // The bonus is added here and not on the popup's last page: 1270 old coins are stored as 130 +
    // 300 = 430.
    level.CurrentMoneyAmount = static_cast<float>(newMoney + kBonus);
    GlobalVariables::GameData->IsMigrateCompletedFromOldToNewControl = true;
    RaceManager::ClearRaceData();

    auto* popup = MigrationBetweenControlsUIController::Instance();
    auto* queue = UIShowController::Instance();
    // The money is converted by now, so a missing popup or queue costs only the explanation.
    if (!popup || !queue) return;
    popup->ShowAmounts(oldMoney, newMoney, kBonus);
    queue->AddOffer(popup, 0, true);
}

}  // namespace game
