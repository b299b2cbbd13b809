/*
 * Creates the tables, remembers which is current and which came before, and removes them on return
 * to the main menu. Normal tables stand in a row along z, each placed from
 * `lastSpawnedTablePosition`, so SpawnFirstTable comes before SpawnNextTable. The static getters
 * lead other code to the table or slots in play and give null when there are none. Level values
 * must be set before a first table is spawned, since its slot count is read from them.
 */
#include "table/board/TableManager.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/SlotController.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/slots/SlotActivateController.h"
#include "table/levels/NextTableBoardTargetUI.h"

namespace game {

namespace {

constexpr int kSmallTableSlots = 10;
constexpr float kDistanceEveryTable = 30;
constexpr vec3 kFirstTablePosition{0};
constexpr vec3 kFirstChallengeTablePosition{70, 0, 0};

void FitToSlotCount(TableController& table, int slotCount) {
    // Only exactly 10 slots get the medium top; a table of 8 gets the big one and is then cut down
    // to 8 slots.
    table.SetSizeAndPosition(slotCount == kSmallTableSlots ? TableSizeType::Medium : TableSizeType::Big);
    table.DeleteExcessSlots(slotCount);
}

TableController& MakeTable(const char* name, vec3 position, GamePlayType gamePlayType) {
    TableController& table = CreateTable(name, position);
    table.gamePlayType = gamePlayType;
    return table;
}

}  // namespace

// In challenge mode this is the challenge table, otherwise the current one. Without a
// GameStateManager the game counts as not being in challenge mode.
TableController* TableManager::GetTableInPlay() {
    const TableManager* tables = Instance();
    if (!tables) return nullptr;
    const auto* state = GameStateManager::Instance();
    const bool isChallenge = state && state->CheckGameState(GameStates::CHALLENGE_MODE);
    return isChallenge ? tables->challengeLevelTable.Get() : tables->currentActiveTable.Get();
}

SlotController* TableManager::GetSlotsInPlay() {
    const TableController* table = GetTableInPlay();
    return table ? table->slotController.Get() : nullptr;
}

// Ignores the game state, so it answers for the normal table even during a challenge.
SlotController* TableManager::GetNormalSlots() {
    const TableManager* tables = Instance();
    return tables && tables->currentActiveTable ? tables->currentActiveTable->slotController.Get() : nullptr;
}

void TableManager::OnEnabled() { Subscribe(EventTypes::GAME_STATE_CHANGED, this, &TableManager::CheckGameState); }

void TableManager::OnDisabled() { Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &TableManager::CheckGameState); }

// The challenge has a place of its own only while the home page is off; otherwise it uses the
// normal starting point.
vec3 TableManager::GetFirstTableSpawnPosition(GamePlayType gamePlayType) const {
    const bool isChallengeFirst = gamePlayType == GamePlayType::ChallengeMode && !Remote().HomePageActive;
    return isChallengeFirst ? kFirstChallengeTablePosition : kFirstTablePosition;
}

// The offset taken off here is added again by SpawnNextTable. With an offset of 5, the next table
// is 25 + 5 = 30 away when `canUseOffset` is true, and 30 + 5 = 35 when it is false.
float TableManager::GetCurrentNextTableDistance(bool canUseOffset, float cameraOffset) const {
    return canUseOffset ? kDistanceEveryTable - cameraOffset : kDistanceEveryTable;
}

TableController* TableManager::SpawnFirstTable(GamePlayType gamePlayType) {
    TableController& table = MakeTable("Table", GetFirstTableSpawnPosition(gamePlayType), gamePlayType);
    lastSpawnedTablePosition = table.Transform().Position();
    SetSpawnedTableValues(&table);
    // Both references get the new table, so GetTableInPlay finds it in either mode.
    currentActiveTable = challengeLevelTable = &table;
    ShowNextTarget(table);
    return &table;
}

// Doesn't fit the table to a slot count, unlike SpawnFirstTable; that takes a separate
// SetSpawnedTableValues call.
TableController* TableManager::SpawnNextTable(bool isAllSlotActive) {
    const auto* secondBlock = SlotActivateController::Instance();
    const float offset = secondBlock ? secondBlock->CameraCurrentOffset : 0;
    vec3 position = lastSpawnedTablePosition;
    position.z += GetCurrentNextTableDistance(isAllSlotActive, offset) + offset;

    TableController& table = MakeTable("Table", position, GamePlayType::InGameMode);
    lastSpawnedTablePosition = position;
    // Must come before the current table is replaced, or DisablePreviousActiveTable could not find
    // the old one.
    previousActiveTable = currentActiveTable;
    currentActiveTable = challengeLevelTable = &table;
    ShowNextTarget(table);
    return &table;
}

TableController* TableManager::SpawnChallengeLevel(int slotCount) {
    const auto* secondBlock = SlotActivateController::Instance();
    const bool isAllActive = !secondBlock || secondBlock->IsAllSlotActive();
    vec3 position = GetFirstTableSpawnPosition(GamePlayType::ChallengeMode);
    if (!Remote().HomePageActive) {
        // Puts the challenge beside the last normal table, 2 further back while the second block
        // is not fully active: a last z of 30 gives 28. `lastSpawnedTablePosition` stays as it is,
        // so the row of normal tables goes on from where it was.
        position = {70, lastSpawnedTablePosition.y, lastSpawnedTablePosition.z};
        position.z += isAllActive ? 0.f : -2.f;
    }
    TableController& table = MakeTable("ChallengeTable", position, GamePlayType::ChallengeMode);
    SetSpawnedTableValuesChallenge(&table, slotCount);
    if (currentActiveTable) {
        previousActiveTable = currentActiveTable;
        // The normal table is only switched off. `currentActiveTable` still refers to it, so
        // GetNormalSlots keeps working.
        previousActiveTable->Object().SetActive(false);
    }
    return &table;
}

void TableManager::SetSpawnedTableValues(TableController* table) {
    FitToSlotCount(*table, Level().CurrentTableSlotCount);
}

// The count comes from the caller, not from the level record as for normal tables.
void TableManager::SetSpawnedTableValuesChallenge(TableController* table, int slotCount) {
    FitToSlotCount(*table, slotCount);
}

void TableManager::ShowNextTarget(TableController& table) {
    if (!table.NextTableBoardTargetUI) return;
    table.NextTableBoardTargetUI->Activation(!Remote().HeaderActive);
    // The target is read when the half second is over, not now. By then the table or the level may
    // be gone, so both are tested again; the last entry of the list is the one shown.
    Tween::DelayedCall(0.5f, [board = table.NextTableBoardTargetUI] {
        const auto& level = GlobalVariables::CurrentLevelData;
        if (board && level && !level->TargetList.empty())
            board->SetNextTableTargetValueText(std::to_string(level->TargetList.back().targetNumberValue));
    });
}

void TableManager::DisablePreviousActiveTable() {
    if (previousActiveTable) DestroyTable(previousActiveTable.Get());
}

// Needs the table's `slotController`. The coins come as a separate list, so the loop doesn't
// depend on the places they leave.
void TableManager::DestroyTable(TableController* table) {
    // Pooled coins go back before the table that they lie on disappears.
    for (const auto& coin : table->slotController->GetAllCoinsInTheGame()) coin->DestroySequence();
    table->Object().Destroy();
}

void TableManager::CheckGameState(const GameStateChangedEParams& change) {
    if (change.GameState != GameStates::MAIN_MENU) return;
    // Goes over the fields themselves, not copies, so that each is cleared after its table is
    // destroyed.
    for (Ref<TableController>* table : {&currentActiveTable, &previousActiveTable}) {
        if (!*table) continue;
        DestroyTable(table->Get());
        *table = nullptr;
        // Normal spawns point this at the current table too, so it must not outlive it.
        challengeLevelTable = nullptr;
    }
}

}  // namespace game
