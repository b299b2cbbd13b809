/*
 * Switches the lost-heart object and picks the description when the component is enabled, and
 * again when endless hearts run out while it is on. Both follow from the remote settings and
 * HeartController at that moment, so nothing is remembered between refreshes.
 */
#include "table/flow/HeartCostText.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"
#include "table/flow/HeartController.h"

namespace game {

void HeartCostText::OnEnabled() {
    Subscribe(EventTypes::HEART_ENDLESS_END, this, &HeartCostText::Refresh);
    Refresh();
}

void HeartCostText::OnDisabled() { Unsubscribe(EventTypes::HEART_ENDLESS_END, this, &HeartCostText::Refresh); }

void HeartCostText::Refresh() {
    const RemoteConfigData& remote = Remote();
    const bool costsHeart = remote.HeartSystemActive && !HeartController::Instance()->isEndlessHeartActive;
    _lostHeart->SetActive(costsHeart);
    // A HeartWarning that costs no heart falls to the checkpoint text even with
    // RestartFromCheckpoint off; a RestartWarning gets it only with that setting on.
    if (_kind == Kind::HeartWarning && costsHeart)
        _description->SetText("You Will Lose a Life!");
    else if (_kind == Kind::HeartWarning || remote.RestartFromCheckpoint)
        _description->SetText("You will return your last checkpoint?");
    else
        _description->SetText("RestartPanel_Description");
}

}  // namespace game
