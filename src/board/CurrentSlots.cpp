/*
 * Finds the slot controller of the active table, or null when there is no table manager or no
 * active table.
 */
#include "board/CurrentSlots.h"

#include "board/SlotController.h"
#include "board/TableController.h"
#include "board/TableManager.h"

namespace game {

SlotController* CurrentSlots() {
    const auto* tables = TableManager::Instance();
    TableController* table = tables ? tables->GetCurrentActiveTable() : nullptr;
    return table ? table->GetSlotController() : nullptr;
}

}  // namespace game
