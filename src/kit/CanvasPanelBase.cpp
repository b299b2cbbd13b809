/*
 * Opens panels with a growing body, announces named ones, and keeps the list behind
 * IsAnyPanelOpen. Panels join the list when enabled but are not taken out when disabled; the next
 * query does that.
 */
#include "kit/CanvasPanelBase.h"

#include <vector>

#include "core/events/GameEvents.h"
#include "kit/OpenPanels.h"

namespace game {

namespace {

// A panel reopened between two queries may stand here twice, which does not alter the answer, as
// only emptiness is asked.
std::vector<Ref<CanvasPanelBase>> openPanels;

}  // namespace

bool IsAnyPanelOpen() {
    // Drops destroyed panels as well as those hidden by an inactive parent.
    std::erase_if(openPanels, [](const auto& panel) { return !panel || !panel->Object().ActiveInHierarchy(); });
    return !openPanels.empty();
}

void CanvasPanelBase::OnEnabled() {
    openPanels.push_back(this);
    if (popUpBackground) OpenPopUpSequence(0.75f, 0.25f);
    if (!_announcedName.empty())
        Raise(EventTypes::UI_ACTIVATION, UIActivationEventParameters(_announcedName, UIActivation::Opened));
}

void CanvasPanelBase::OnDisabled() {
    // While the application quits, neither the closing hook nor the announcement runs.
    if (IsQuitting()) return;
    OnClosing();
    if (!_announcedName.empty())
        Raise(EventTypes::UI_ACTIVATION, UIActivationEventParameters(_announcedName, UIActivation::Closed));
}

void CanvasPanelBase::OpenPopUpSequence(float startScale, float duration) {
    Pose& body = popUpBackground->Transform();
    body.SetLocalScale(startScale);
    popUpOpenTween = Tween::Sequence();
    popUpOpenTween.Append(Tween::ScaleTo(body, 1, duration));
}

void CanvasPanelBase::ClosePopUpSequence(float endScale, float duration, Action closeAction) {
    Pose& body = popUpBackground->Transform();
    body.SetLocalScale(1);
    popUpCloseTween = Tween::Sequence();
    popUpCloseTween.Append(Tween::ScaleTo(body, endScale, duration));
    if (closeAction) popUpCloseTween.OnComplete(std::move(closeAction));
}

}  // namespace game
