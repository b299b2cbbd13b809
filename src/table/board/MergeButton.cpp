/*
 * Pulses the merge button as a hint once a merge has been possible for a while without a touch.
 * Events drive it: one reports whether a merge is possible, the other comes with each touch and
 * starts the wait again. The frame update only counts time between them. The tutorial methods
 * switch the button's usability and its helper objects from outside.
 */
#include "table/board/MergeButton.h"

#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "engine/ui/CanvasGroup.h"

namespace game {

void MergeButton::OnCreated() {
    Subscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &MergeButton::CheckButtonIndicate);
    Subscribe(EventTypes::TOUCH_SCREEN_EVENT, this, &MergeButton::StopButtonIndicate);
}

void MergeButton::OnDestroyed() {
    Unsubscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &MergeButton::CheckButtonIndicate);
    Unsubscribe(EventTypes::TOUCH_SCREEN_EVENT, this, &MergeButton::StopButtonIndicate);
}

void MergeButton::OnDisabled() { _pulse.Kill(); }

void MergeButton::ChangeInteractable(bool value) {
    if (mergeCanvasGroup) mergeCanvasGroup->SetInteractable(value);
}

void MergeButton::ChangeInteractableForTutorial(bool value) {
    ChangeInteractable(value);
    // Ignoring the parent groups lets the button work while a group above it is locked; false puts
    // it back under their rule.
    if (mergeCanvasGroup) mergeCanvasGroup->SetIgnoreParentGroups(value);
}

void MergeButton::ActivationTutorialHandParentCanvas(bool value, float delayTime) {
    CallLater(delayTime, [this, value] {
        if (tutorialHandParentCanvas) tutorialHandParentCanvas->SetActive(value);
    });
}

void MergeButton::ActivationTutorialTransparentBackgroundImage(bool value, float delayTime) {
    // A newer request replaces one still pending, so a late callback can't undo it.
    _backgroundCall.Kill();
    _backgroundCall = Tween::DelayedCall(delayTime, [this, value] {
        if (tutorialTransparentBackgroundImage) tutorialTransparentBackgroundImage->SetActive(value);
    });
    // The callback holds a pointer to this button, so the call is tied to it.
    _backgroundCall.BelongsTo(*this);
}

void MergeButton::OnFrame() {
    // At the limit the counting ends, and the hint is started once, not every frame. Only a reset
    // of the time makes another possible.
    if (!_hasAnyMergeable || _intervalTime >= timer) return;
    if (GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) return;
    _intervalTime += Time::Delta();
    if (_intervalTime >= timer) IndicateButton();
}

void MergeButton::IndicateButton() {
    if (_pulse.IsActive()) return;
    _pulse = Tween::Sequence();
    // Two swells of four half-second steps, so a round takes two seconds and ends at the normal
    // size, where the next begins without a jump.
    for (float scale : {1.1f, 1.f, 1.1f, 1.f})
        _pulse.Append(Tween::ScaleTo(Transform(), scale, 0.5f).Ease(Ease::Linear));
    _pulse.Loops(-1);
}

void MergeButton::CheckButtonIndicate(const HasMergeableSlotParemeters& report) {
    // A repeated report that a merge is possible doesn't restart the wait; only a negative one or
    // a touch does.
    if (!report.IsMergeable) StopButtonIndicate();
    _hasAnyMergeable = report.IsMergeable;
}

void MergeButton::StopButtonIndicate() {
    _pulse.Kill();
    // The pulse may be cut off at any size between 1 and 1.1, so the normal one is set by hand.
    Transform().SetLocalScale(1);
    _intervalTime = 0;
}

}  // namespace game
