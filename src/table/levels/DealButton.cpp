/*
 * Runs the deal button's idle hint and its tutorial helpers. Fullness events switch the hint's
 * condition, OnFrame adds up the time while it holds, and once the wait is over the button pulses.
 * A touch, a table change or a fuller board stops the pulse and starts the wait again. Handlers
 * are registered on creation and removed on destruction.
 */
#include "table/levels/DealButton.h"

#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "engine/ui/CanvasGroup.h"
#include "table/flow/PlayerActions.h"

namespace game {

namespace {

// Slots filled no further than this ask for a deal.
constexpr float kLowFullness = 30;

// Killing the pending call lets the latest request win, so an earlier "show" can't arrive after a
// later "hide". The object is checked again when the delay ends, as it may be gone by then.
void ShowLater(Tween& pending, const Ref<GameObject>& object, bool isShown, float delay) {
    pending.Kill();
    pending = Tween::DelayedCall(delay, [object, isShown] {
        if (object) object->SetActive(isShown);
    });
}

}  // namespace

void DealButton::OnCreated() {
    Subscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &DealButton::OpenedSlotsFullnessHandler);
    Subscribe(EventTypes::TOUCH_SCREEN_EVENT, this, &DealButton::StopButtonIndicate);
    Subscribe(EventTypes::TABLE_CHANGED, this, &DealButton::StopButtonIndicate);
}

void DealButton::OnDestroyed() {
    Unsubscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &DealButton::OpenedSlotsFullnessHandler);
    Unsubscribe(EventTypes::TOUCH_SCREEN_EVENT, this, &DealButton::StopButtonIndicate);
    Unsubscribe(EventTypes::TABLE_CHANGED, this, &DealButton::StopButtonIndicate);
}

void DealButton::OnDisabled() { _indicateButton.Kill(); }

void DealButton::OnFrame() {
    // Once the time reaches the timer it stays there, so the pulse is tried once per wait. If the
    // deal isn't allowed at that moment, the next try comes only after StopButtonIndicate has
    // reset the time.
    if (!_highlightCondition || _intervalTime >= timer) return;
    // Time spent changing tables doesn't count towards the wait.
    if (GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) return;
    _intervalTime += Time::Delta();
    if (_intervalTime >= timer) IndicateButton();
}

void DealButton::ChangeInteractable(bool value) { dealButtonCanvasGroup->SetInteractable(value); }

void DealButton::ChangeInteractableForTutorial(bool value) {
    ChangeInteractable(value);
    dealButtonCanvasGroup->SetIgnoreParentGroups(value);
}

void DealButton::ActivationTutorialHandParentCanvas(bool value, float delayTime) {
    ShowLater(_handActivation, tutorialHandParentCanvas, value, delayTime);
}

void DealButton::ActivationTutorialTransparentBackgroundImage(bool value, float delayTime) {
    ShowLater(_backgroundActivation, tutorialTransparentBackgroundImage, value, delayTime);
}

void DealButton::OpenedSlotsFullnessHandler(const OpenedSlotsFullnessEventParameters& fullness) {
    // Exactly 30 still counts as low.
    _highlightCondition = fullness.fullnessPercentage <= kLowFullness;
    if (!_highlightCondition) StopButtonIndicate();
}

void DealButton::StopButtonIndicate() {
    _indicateButton.Kill();
    _intervalTime = 0;
    // Killing the pulse would leave the button at its size of that moment.
    Transform().SetLocalScale(1);
}

void DealButton::IndicateButton() {
    if (_indicateButton.IsActive() || !MayPlayer(PlayerAction::Deal)) return;
    _indicateButton = Tween::ScaleTo(Transform(), 1.1f, 0.5f).Ease(Ease::Linear).Loops(-1, true);
}

}  // namespace game
