/*
 * Goes from the table manager to its active table and on to that table's slots, and gives null as
 * soon as a link is missing.
 */
#include "table/board/CurrentSlots.h"

#include "table/board/SlotController.h"
#include "table/board/TableController.h"
#include "table/board/TableManager.h"

namespace game {

SlotController* CurrentSlots() {
    const auto* tables = TableManager::Instance();
    TableController* table = tables ? tables->GetCurrentActiveTable() : nullptr;
    return table ? table->GetSlotController() : nullptr;
}

}  // namespace game
