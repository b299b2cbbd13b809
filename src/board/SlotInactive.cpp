/*
 * Passes saving on to the attached slot system, if there is one, and shows the level that unlocks
 * the slot. The label's object is activated here too.
 */
#include "board/SlotInactive.h"

#include "board/SlotSystem.h"
#include "engine/Wording.h"
#include "engine/render/WorldSign.h"

namespace game {

void SlotInactive::OnSlotSave() {
    if (SlotSystem* slot = GetAttachedSlotSystem()) slot->SetSlotValuesToCurrentLevelData();
}

void SlotInactive::SetUnlockAtTextValue(int level) {
    unlockAtText->Text = TextWith("Unlock at Lvl {level}", std::to_string(level));
    unlockAtText->Object().SetActive(true);
}

}  // namespace game
