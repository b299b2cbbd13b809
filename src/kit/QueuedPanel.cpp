/*
 * Runs the offerer's two actions as the panel shows and leaves.
 */
#include "kit/QueuedPanel.h"

#include "kit/UIShowController.h"

namespace game {

void QueuedPanel::ShowOffer() {
    Object().SetActive(true);
    if (OnShowAction) OnShowAction();
}

void QueuedPanel::RemoveOffer() {
    if (auto* queue = UIShowController::Instance()) queue->RemoveOffer(this);
    // Cleared before the call, so that the action can set new ones.
    Action removed = std::move(OnRemoveAction);
    OnRemoveAction = nullptr;
    OnShowAction = nullptr;
    if (removed) removed();
}

}  // namespace game
