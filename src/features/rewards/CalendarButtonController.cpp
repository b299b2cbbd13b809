/*
 * Shows at most one of two entry buttons to the calendar, and neither while the home page is
 * active. The big one slides in, waits, slides out and gives way to the small one. Calendar events
 * hide both when a level starts and bring the small one back when a level is completed.
 */
#include "features/rewards/CalendarButtonController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "features/rewards/CalendarManager.h"
#include "features/rewards/CalendarUI.h"

namespace game {

void CalendarButtonController::OnEnabled() {
    Subscribe(EventTypesCalendar::PLAY_BUTTON_CLICKED, this, &CalendarButtonController::CloseButtons);
    Subscribe(EventTypesCalendar::ON_LEVEL_COMPLETE, this, &CalendarButtonController::ShowSmallButton);
}

void CalendarButtonController::OnDisabled() {
    Unsubscribe(EventTypesCalendar::PLAY_BUTTON_CLICKED, this, &CalendarButtonController::CloseButtons);
    Unsubscribe(EventTypesCalendar::ON_LEVEL_COMPLETE, this, &CalendarButtonController::ShowSmallButton);
    // The sequence's end callback uses this object, so it must not run on after this.
    BigButtonTween.Kill();
}

void CalendarButtonController::CloseButtons() {
    BigButtonTween.Kill();
    for (const EntryButton& form : {SmallButton, BigButton}) form.button->SetActive(false);
}

void CalendarButtonController::Show(const EntryButton& shown) {
    CloseButtons();
    if (Remote().HomePageActive) return;
    shown.button->SetActive(true);
    // The count is 1 until the first of today's levels has been played, then 0.
    shown.SetCount(CalendarManager::TodayIsPlayed() ? 0 : 1);
}

void CalendarButtonController::ShowSmallButton() { Show(SmallButton); }

void CalendarButtonController::ShowBigButton() {
    Show(BigButton);
    // Show leaves the button inactive when there is a home page, and then there is nothing to
    // animate.
    if (!BigButton.button->ActiveSelf()) return;
    constexpr float kHidden = -72.4f;
    BigButton.button->Transform().SetLocalPosition({kHidden, 0, 0});
    BigButtonTween = Tween::Sequence();
    BigButtonTween.Append(BigButton.MoveTo(0));
    BigButtonTween.AppendInterval(1);
    BigButtonTween.Append(BigButton.MoveTo(kHidden));
    BigButtonTween.OnComplete([this] { ShowSmallButton(); });
}

void CalendarButtonController::OnClick() {
    // Otherwise the sequence would go on to swap the buttons behind the open panel.
    BigButtonTween.Kill();
    CalendarUI::Instance()->ShowPanel();
}

}  // namespace game
