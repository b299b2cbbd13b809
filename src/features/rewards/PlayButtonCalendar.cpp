/*
 * Makes the calendar's play button start the selected day, free of charge where `CalendarManager`
 * allows it and otherwise for a watched video. Free plays go straight to `CalendarUI`; paid ones
 * go through the base class, which takes what to do afterwards from `PromisedReward`.
 * `FetchAdIcon` redraws the button when another day is selected or all challenges are bought. A
 * day with all levels completed can't be played by either way.
 */
#include "features/rewards/PlayButtonCalendar.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "features/rewards/CalendarManager.h"
#include "features/rewards/CalendarSaveLoadController.h"
#include "features/rewards/CalendarUI.h"
#include "features/rewards/CalendarUtilities.h"
#include "kit/language/LanguageManager.h"

namespace game {

namespace {

DateTime SelectedDay() { return CalendarUI::Instance()->GetSelectedDay(); }

bool IsAllLevelsCompleted() { return CalendarSaveLoadController::GetAllLevelIsComplete(SelectedDay()); }

}  // namespace

void PlayButtonCalendar::OnEnabled() {
    WatchToWinButton::OnEnabled();
    Subscribe(EventTypesCalendar::DAY_SELECTED, this, &PlayButtonCalendar::FetchAdIcon);
    Subscribe(EventTypesCalendar::UNLOCK_ALL_CHALLENGES_PURCHASED, this, &PlayButtonCalendar::FetchAdIcon);
    FetchAdIcon();
}

void PlayButtonCalendar::OnDisabled() {
    Unsubscribe(EventTypesCalendar::DAY_SELECTED, this, &PlayButtonCalendar::FetchAdIcon);
    Unsubscribe(EventTypesCalendar::UNLOCK_ALL_CHALLENGES_PURCHASED, this, &PlayButtonCalendar::FetchAdIcon);
    shakeTween.Kill();
}

void PlayButtonCalendar::OnRewardedButtonClicked() {
    if (IsAllLevelsCompleted()) return;
    if (CalendarManager::CanPlayFree(SelectedDay()))
        HandleRewardClickWithFree();
    else
        WatchToWinButton::OnRewardedButtonClicked();
}

void PlayButtonCalendar::HandleRewardClickWithFree() {
    CalendarUI::Instance()->Play(SelectedDay(), CalendarManager::PlayTypes::FREE);
}

std::function<void()> PlayButtonCalendar::PromisedReward() {
    // The day is copied now, because another may be selected by the time the reward is due.
    return [day = SelectedDay()] {
        // Counted before the calendar is looked at, so that the watched video still earns its play
        // when the calendar is no longer open.
        CalendarManager::AddPaidPlay();
        // Whoever plays something else by now isn't torn out of it.
        CalendarUI& calendar = *CalendarUI::Instance();
        if (calendar.Object().ActiveInHierarchy()) calendar.Play(day, CalendarManager::PlayTypes::REWARDED);
    };
}

// A free day needs no video, so the button also works while none is available.
bool PlayButtonCalendar::CanWatchVideo() const {
    return !IsAllLevelsCompleted() &&
           (CalendarManager::CanPlayFree(SelectedDay()) || WatchToWinButton::CanWatchVideo());
}

void PlayButtonCalendar::FetchAdIcon() {
    const DateTime day = SelectedDay();
    const int levelCount = Remote().CalendarDailyLevelCount;
    // With one level a day a count such as "0/1" would say nothing.
    PlayeableLevelCountText->Object().SetActive(levelCount > 1);
    PlayeableLevelCountText->SetText(std::to_string(CalendarSaveLoadController::GetCompletedLevelCount(day)) + "/" +
                                     std::to_string(levelCount));
    PlayedIcon->SetActive(IsAllLevelsCompleted());
    // The video sign is only for days that still cost one: neither completed nor free.
    RewardIcon->SetActive(!IsAllLevelsCompleted() && !CalendarManager::CanPlayFree(day));
    frameCount = 60;

    const std::string text = TextInCapitals(LanguageManager::Instance()->GetText("Calendar_Play") + " " +
                                            CalendarUtilities::GetDayText(day));
    // The purchase event comes here too, with the day unchanged. The icons above are then renewed,
    // but the button bounces only for a new text.
    if (text == PlayText->Text()) return;
    PlayText->SetText(text);
    // A bounce may still be running when the next day is tapped. The new one starts from whatever
    // scale is left and ends at 1 all the same.
    shakeTween.Kill();
    shakeTween = Tween::Sequence();
    shakeTween.Append(Tween::ScaleTo(Transform(), 1.1f, 0.5f).Ease(Ease::OutBounce));
    shakeTween.Append(Tween::ScaleTo(Transform(), 1, 0.3f));
}

}  // namespace game
