/*
 * Shows one calendar day and animates it when it is selected or newly completed. UpdateDay sets
 * the date, and CheckButtonStatus derives the look from the saved progress and the calendar's
 * rules. All animations share selectButtonTween, and each start kills the one before, so they
 * don't pull at the same scale and angle.
 */
#include "features/rewards/DayButton.h"

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/rewards/CalendarManager.h"
#include "features/rewards/CalendarSaveLoadController.h"
#include "kit/pieces/Style.h"

namespace game {

void DayButton::UpdateDay(DateTime day) {
    CurrentDay = day;
    dayText->SetText(std::to_string(day.Day()));
    Object().SetActive(true);
    CheckButtonStatus();
}

void DayButton::CheckButtonStatus() {
    constexpr float kRadius = 30;
    const bool isComplete = CalendarSaveLoadController::GetAllLevelIsComplete(CurrentDay);
    const bool isPlayable = CalendarManager::IsDayPlayeable(CurrentDay);
    completedUI->SetActive(isComplete);
    dayText->SetAlpha(isComplete || isPlayable ? 1 : 0.45f);
    // The order sets the rank: a completed day is green even if it is today, and today is yellow
    // whether or not it is playable.
    if (isComplete)
        ground->SetShape(kit::ButtonShape(kit::Tone::Green, kRadius));
    else if (CalendarManager::IsToday(CurrentDay))
        ground->SetShape(kit::ButtonShape(kit::Tone::Yellow, kRadius));
    else
        ground->SetShape(isPlayable ? kit::ControlShape(kRadius) : kit::HollowShape(kRadius));
}

void DayButton::Turn(float scale, float angle, float scaleDuration, Ease scaleEase) {
    selectButtonTween.Kill();
    selectButtonTween = Tween::Sequence();
    // Scale and rotation start together. The rotation takes 0.3 seconds, while the scale has its
    // own duration and can go on longer.
    selectButtonTween.Append(Tween::ScaleTo(Transform(), scale, scaleDuration).Ease(scaleEase));
    selectButtonTween.Join(Tween::RotateTo(Transform(), {0, 0, angle}, 0.3f).Ease(Ease::InOutQuart));
}

void DayButton::Select() {
    // Moves the button to the end of its parent's children, so that it lies over its neighbours
    // when enlarged. The order of the children therefore doesn't tell the order of the days.
    Object().SetSiblingIndex(Object().Parent()->Children().size() - 1);
    Turn(1.2f, -10, 1, Ease::OutBounce);
}

void DayButton::UnSelect() { Turn(1, 0, 0.3f, Ease::InOutQuart); }

void DayButton::ReCheckDay(Action afterwards) {
    // completedUI remembers what was last shown: if it is on, the day was celebrated or drawn as
    // complete before. In that case, or if the day isn't complete, this returns without running
    // afterwards.
    if (completedUI->ActiveSelf() || !CalendarSaveLoadController::GetAllLevelIsComplete(CurrentDay)) return;
    selectButtonTween.Kill();
    selectButtonTween = Tween::Sequence().BelongsTo(*this);
    selectButtonTween.AppendInterval(0.1f);
    // The killed tween may have left the button enlarged and tilted by Select, so the celebration
    // starts from the plain pose.
    selectButtonTween.AppendCall([this] {
        Transform().SetLocalScale(1);
        Transform().SetLocalEulerAngles(vec3(0));
    });
    selectButtonTween.Append(Tween::ScaleTo(Transform(), 1.4f, 0.3f));
    selectButtonTween.Append(Tween::ScaleTo(Transform(), 1, 0.3f));
    selectButtonTween.OnComplete([this, next = std::move(afterwards)]() mutable {
        // The green look appears after the pop of 0.7 seconds, and afterwards runs last.
        CheckButtonStatus();
        next();
    });
}

}  // namespace game
