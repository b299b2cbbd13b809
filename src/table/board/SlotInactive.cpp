/*
 * Saves the slot by passing the call on to its SlotSystem, if attached.
 */
#include "table/board/SlotInactive.h"

#include "table/board/SlotSystem.h"

namespace game {

void SlotInactive::OnSlotSave() {
    if (SlotSystem* slot = GetAttachedSlotSystem()) slot->SetSlotValuesToCurrentLevelData();
}

}  // namespace game
