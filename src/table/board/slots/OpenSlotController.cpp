/*
 * Copies the prices and checkpoint number of each balance row into the locked variant of the
 * matching slot whenever slots are set up or the table changes, and refreshes the first locked
 * slot once the level-up panel closes. The rows come from the free function at the end, which
 * reads early tables straight from the balance and works out the checkpoints of later ones.
 */
#include "table/board/slots/OpenSlotController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GameStateManager.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotSystem.h"
#include "table/levels/BalancesController.h"

namespace game {

namespace {

constexpr int kFirstRepeatedTable = 5;

}  // namespace

void OpenSlotController::OnEnabled() {
    Subscribe(EventTypes::SLOTS_INITIALIZED, this, &OpenSlotController::SetSlots);
    Subscribe(EventTypes::TABLE_CHANGED, this, &OpenSlotController::SetSlots);
    Subscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &OpenSlotController::OnLevelUpPanelClosed);
}

void OpenSlotController::OnDisabled() {
    Unsubscribe(EventTypes::SLOTS_INITIALIZED, this, &OpenSlotController::SetSlots);
    Unsubscribe(EventTypes::TABLE_CHANGED, this, &OpenSlotController::SetSlots);
    Unsubscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &OpenSlotController::OnLevelUpPanelClosed);
}

void OpenSlotController::SetSlots() {
    SlotController* slots = TableManager::GetNormalSlots();
    if (!slots) return;
    int table = Level().CurrentTableIndex;
    for (const auto& row : GetSlotDataListByTable(*BalancesController::Instance()->openSlotBalance, table)) {
        SlotSystem* position = slots->GetSlotSystemByGivenIndex(row.SlotNumber - 1);
        if (!position) continue;  // a table of 10 slots has no use for the later rows
        SlotLocked& slot = *position->GetSlotLocked();
        slot.SetSlotPriceInCheckPointSystem(row.SlotPrice);
        slot.SetExpensiveSlotPriceInCheckPointSystem(row.SlotPriceExpensive);
        slot.SetMoreExpensiveSlotPriceInCheckPointSystem(row.SlotPriceMoreExpensive);
        // Goes after the prices, because this setter also refreshes the slot's indicator, which
        // reads them.
        slot.SetUnlockAtCheckpointNumber(row.CheckPointNumber);
    }
}

void OpenSlotController::OnLevelUpPanelClosed() {
    auto* states = GameStateManager::Instance();
    if (!states->CheckGameState(GameStates::PLAYING) && !states->CheckGameState(GameStates::TUTORIAL)) return;
    SlotController* slots = TableManager::GetNormalSlots();
    if (SlotSystem* first = slots ? slots->GetFirstLockedSlot() : nullptr)
        first->GetSlotLocked()->OnCheckAndFetchLockedSlotOpenableIndicators();
}

std::vector<OpenSlotBalanceData> GetSlotDataListByTable(const OpenSlotBalance& balance, int tableNumber) {
    const auto* own = balance.GetSlotDataListByTable(tableNumber);
    if (tableNumber < kFirstRepeatedTable) return own ? *own : std::vector<OpenSlotBalanceData>();

    const auto* before = balance.GetSlotDataListByTable(kFirstRepeatedTable - 1);
    const auto* repeated = balance.GetSlotDataListByTable(kFirstRepeatedTable);
    // The row at before->size() - 1 is read below, so table 5 needs at least as many rows as table
    // 4. Otherwise the list is empty and SetSlots changes no slot.
    if (!repeated || !before || before->empty() || repeated->size() < before->size()) return {};
    // Example: table 4 has 8 rows and ends at checkpoint 20, while row 1 of table 5 says 1 and row
    // 8 says 9. Then span is 9; table 5 adds 20 and starts at 21, table 6 adds 29 and starts at
    // 30.
    int span = (*repeated)[before->size() - 1].CheckPointNumber - repeated->front().CheckPointNumber + 1;
    int start = before->back().CheckPointNumber + (tableNumber - kFirstRepeatedTable) * span;
    auto rows = *repeated;
    for (auto& row : rows) row.CheckPointNumber += start;
    return rows;
}

}  // namespace game
