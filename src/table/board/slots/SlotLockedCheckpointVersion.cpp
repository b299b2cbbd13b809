/*
 * Switches the parts of a locked slot's sign between a price and a free opening. Both setters that
 * choose between the two end in Show, which sets the visibility of every part anew, so no earlier
 * state has to be undone. SetUnlockAt only notes the checkpoint; badge and number appear or vanish
 * at the next Show.
 */
#include "table/board/slots/SlotLockedCheckpointVersion.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/WorldSign.h"
#include "table/board/look/BoardLayout.h"

namespace game {

void SlotLockedCheckpointVersion::OnEnabled() { badgeIcon->Name = Remote().HomePageActive ? "shield" : "star"; }

void SlotLockedCheckpointVersion::SetUnlockAt(int checkpoint) {
    _opensAtCheckpoint = checkpoint > 0;
    unlockAtText->Text = std::to_string(checkpoint);
}

void SlotLockedCheckpointVersion::SetWithPrice(const std::string& text, bool isAffordable) {
    priceText->Text = text;
    priceText->Style.color = BoardColor(isAffordable ? "Price" : "PriceTooHigh");
    Show(false, isAffordable);
}

void SlotLockedCheckpointVersion::SetWithChekpoint() { Show(true, true); }

void SlotLockedCheckpointVersion::Show(bool isFree, bool isOpenable) {
    openablePlate->SetActive(isOpenable);
    lockedPlate->SetActive(!isOpenable);
    // With checkpoint 0 there is no number worth showing, so the price stands without badge.
    badgeIcon->Object().SetActive(!isFree && _opensAtCheckpoint);
    unlockAtText->Object().SetActive(!isFree && _opensAtCheckpoint);
    coinTransform->SetActive(!isFree);
    priceText->Object().SetActive(!isFree);
    unlockText->SetActive(isFree);
}

}  // namespace game
