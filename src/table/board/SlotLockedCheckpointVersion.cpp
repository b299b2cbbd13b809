/*
 * Switches the sign between a price and the free text. Both setters go through Show, which sets
 * the price, its coin and the free text together, so the two never appear at once.
 */
#include "table/board/SlotLockedCheckpointVersion.h"

#include "engine/render/MeshRenderer.h"
#include "engine/render/WorldSign.h"
#include "table/board/BoardLayout.h"

namespace game {

void SlotLockedCheckpointVersion::SetWithPrice(const std::string& text, bool isAffordable) {
    priceText->Text = text;
    Show(false, isAffordable);
}

// A free slot also counts as openable, so it gets the "OpenableSlot" colour.
void SlotLockedCheckpointVersion::SetWithChekpoint() { Show(true, true); }

void SlotLockedCheckpointVersion::Show(bool isFree, bool isOpenable) {
    body->Material.Color = BoardColor(isOpenable ? "OpenableSlot" : "LockedSlot");
    coinTransform->SetActive(!isFree);
    priceText->Object().SetActive(!isFree);
    unlockText->SetActive(isFree);
}

}  // namespace game
