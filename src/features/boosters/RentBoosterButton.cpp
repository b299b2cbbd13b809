/*
 * Shows the count, or a plus when none is left, and passes clicks to the base class unless the
 * tutorial's forced slot opening is active.
 */
#include "features/boosters/RentBoosterButton.h"

#include "engine/render/MeshRenderer.h"
#include "features/tutorial/TutorialController.h"

namespace game {

void RentBoosterButton::OnClick() {
    if (TutorialController::Instance()->IsOpenSlot6ForcedActive()) return;
    CancelIndicateTween();
    BoosterButtonBase::OnClick();
}

void RentBoosterButton::UpdateButtonUI() {
    const int count = Controller().Count();
    CountImage->SetFace(count > 0 ? std::to_string(count) : "+");
}

}  // namespace game
