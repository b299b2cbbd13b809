/*
 * Saves an inactive slot through its slot system, if it has one.
 */
#include "table/board/slots/SlotInactive.h"

#include "table/board/slots/SlotSystem.h"

namespace game {

void SlotInactive::OnSlotSave() {
    if (SlotSystem* slot = GetAttachedSlotSystem()) slot->SetSlotValuesToCurrentLevelData();
}

}  // namespace game
