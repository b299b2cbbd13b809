#include "table/board/SlotInactive.h"

#include "engine/Wording.h"
#include "engine/render/WorldSign.h"
#include "table/board/SlotSystem.h"

namespace game {

void SlotInactive::OnSlotSave() {
    if (SlotSystem* slot = GetAttachedSlotSystem()) slot->SetSlotValuesToCurrentLevelData();
}

void SlotInactive::SetUnlockAtTextValue(int level) {
    unlockAtText->Text = TextWith("Unlock at Lvl {level}", std::to_string(level));
    unlockAtText->Object().SetActive(true);
}

}  // namespace game
