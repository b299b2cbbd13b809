/*
 * Runs a button of the booster bar: its texts, its popup and whether it can be pressed. The events
 * to follow come from the booster's kind, so one class serves them all. The started event shows
 * the popup and locks the whole bar, and the ended or canceled event undoes both.
 */
#include "features/boosters/BoosterButton.h"

#include "core/CurrentGame.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Label.h"
#include "table/flow/BoosterMenuUI.h"

namespace game {

template <class Visit>
void BoosterButton::ForEachSubscription(Visit visit) {
    // Subscribing and unsubscribing both walk this list, so an event added here is also let go
    // again.
    const BoosterKind& kind = Kind();
    visit(kind.started, &BoosterButton::OnStarted);
    visit(kind.ended, &BoosterButton::OnEnded);
    visit(kind.canceled, &BoosterButton::OnEnded);
    visit(kind.refused, &BoosterButton::ShakePopup);
    // This hides the hammer's popup early, while the bar stays locked until OnEnded.
    if (kind.type == BoosterTypes::HAMMER)
        visit(EventTypesBooster::BOOSTER_HAMMER_CLICK_SLOT, &BoosterButton::HidePopup);
}

void BoosterButton::OnEnabled() {
    BoosterButtonBase::OnEnabled();
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
    const RemoteConfigData& remote = Remote();
    const BoosterKind& kind = Kind();
    // Kinds that do not open by stage hold a null pointer here, which must not be read through.
    if (kind.activationStage)
        UnlockAtText->SetText(TextWith("Level {level}", std::to_string(remote.*kind.activationStage)));
    PriceText->SetText(std::to_string(Controller().Price(remote.*kind.buyCount)));
}

void BoosterButton::OnDisabled() {
    // Nobody could end the waiting while the bar is hidden.
    if (!IsQuitting() && !Object().IsUnloading()) Controller().Cancel();
    HidePopup();
    BoosterButtonBase::OnDisabled();
    // Done after Cancel, so the button is still listening while the booster stops waiting.
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void BoosterButton::OnFrame() {
    // An unusable booster dims its button at once, but the button comes back only after 61 usable
    // frames in a row, as the count must exceed 60. One unusable frame starts the count anew,
    // which prevents flicker.
    constexpr int kInterval = 60;
    const bool isUsable = Controller().IsUsable();
    if (!isUsable) {
        button->SetInteractable(false);
        canvasGroup->SetAlpha(0.8f);
        _frameCount = 0;
    } else if (++_frameCount > kInterval) {
        _frameCount = 0;
        button->SetInteractable(Controller().IsUnlocked());
        canvasGroup->SetAlpha(1);
    }
}

void BoosterButton::Execute() {
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
    BoosterButtonBase::Execute();
}

void BoosterButton::UpdateButtonUI() {
    Show(Controller().IsUnlocked(), Controller().Count(), IsSoldOnPanel() ? More::Panel : More::Money);
}

// While the booster is at work

void BoosterButton::OnStarted() {
    if (Popup) Popup->SetActive(true);
    BoosterMenuUI::Instance()->ChangeClickable(false);
}

void BoosterButton::OnEnded() {
    HidePopup();
    BoosterMenuUI::Instance()->ChangeClickable(true);
}

void BoosterButton::Cancel() { Controller().Cancel(); }

}  // namespace game
