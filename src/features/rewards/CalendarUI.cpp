/*
 * Draws one month as a grid of day buttons, with the gift progress and the unlock button. Every
 * change of month goes through UpdateCalendar, which refills the grid and then picks a day through
 * SetLastDayButton. Play hides the panel and hands the day to CalendarManager; ReturnFromLevel
 * shows the panel again and checks the selected day anew. The selected button and the month shown
 * are kept in between.
 */
#include "features/rewards/CalendarUI.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/rewards/CalendarButtonController.h"
#include "features/rewards/CalendarSaveLoadController.h"
#include "features/rewards/CalendarUtilities.h"
#include "features/rewards/DayButton.h"
#include "features/rewards/GiftBoxController.h"
#include "features/rewards/GiftBubble.h"
#include "features/shop/IAPManager.h"
#include "kit/language/LanguageManager.h"
#include "table/levels/TargetController.h"

namespace game {

namespace {

constexpr int kMonthsBack = 3;

void Report(CustomEventsParameters::EventTypes kind) {
    CustomEventsParameters event;
    event.EventType = kind;
    Raise(EventTypesCalendar::CUSTOM_EVENT, event);
}

}  // namespace

void CalendarUI::OnEnabled() {
    CanvasPanelBase::OnEnabled();
    Subscribe(EventTypesCalendar::UNLOCK_ALL_CHALLENGES_PURCHASED, this, &CalendarUI::UpdateUnlockButton);
    UpdateGifts();
    UpdateUnlockButton();
}

void CalendarUI::OnDisabled() {
    Unsubscribe(EventTypesCalendar::UNLOCK_ALL_CHALLENGES_PURCHASED, this, &CalendarUI::UpdateUnlockButton);
    CanvasPanelBase::OnDisabled();
    // While the game quits or the scene unloads, the objects used below may already be gone.
    if (IsQuitting() || Object().IsUnloading()) return;
    giftBubble->Close();
    if (auto* targets = TargetController::Instance()) targets->CheckAndSetCurrentTargetUISystem(true);
}

// As a tab of the home page it comes in from the side.
void CalendarUI::OpenPopUpSequence(float startScale, float duration) {
    if (!Remote().HomePageActive) return CanvasPanelBase::OpenPopUpSequence(startScale, duration);
    UIRect& content = popUpBackground->Rect();
    const float height = content.AnchoredPosition().y;
    // Only the horizontal place is animated, from -2000 to 0; the height stays as laid out.
    content.SetAnchoredPosition({-2000, height});
    popUpOpenTween = Tween::AnchoredMoveTo(content, {0, height}, 0.3f).Ease(Ease::OutCubic);
}

void CalendarUI::ShowPanel() {
    Object().SetActive(true);
    GoToToday();
    // The call belongs to this panel, to tie the delayed report to the panel's lifetime.
    Tween::DelayedCall(0.2f, [] { Report(CustomEventsParameters::EventTypes::CALENDAR_OPENED); }).BelongsTo(*this);
}

void CalendarUI::ReturnFromLevel() {
    Object().SetActive(true);
    // The selection moves on only when the button calls back, so the check of the old day comes
    // first.
    if (selectedDayButton) selectedDayButton->ReCheckDay([this] { SetLastDayButton(); });
}

DateTime CalendarUI::GetSelectedDay() const { return selectedDayButton ? selectedDayButton->CurrentDay : Time::Now(); }

void CalendarUI::GoToToday() {
    currentDate = CalendarUtilities::GetMonthStart(Time::Now());
    UpdateCalendar();
}

// A level may have been played past midnight.
void CalendarUI::OnFrame() {
    // UpdateCalendar sets _updatedAt, so this runs once for each new day. It also brings the
    // player back to the current month from another one.
    if (!CalendarManager::IsToday(_updatedAt)) GoToToday();
}

void CalendarUI::GoToMonth(int step) {
    currentDate = CalendarUtilities::GetMonthStart(currentDate, step);
    UpdateCalendar();
}

void CalendarUI::UpdateCalendar() {
    _updatedAt = Time::Now();
    UpdateGifts();
    for (const auto& day : dayList) {
        // An empty date marks a button outside the month, which SetLastDayButton skips.
        day->CurrentDay = {};
        day->Object().SetActive(false);
    }
    // The weekday is the number of empty places before the first: a month that begins on Wednesday
    // starts at button 3, and its 31st day is at 33. The longest case, 31 days from a Saturday,
    // reaches index 36, so dayList needs 37 buttons; at() throws if there are fewer.
    const int first = currentDate.DayOfWeek();
    for (int i = 0; i < CalendarUtilities::GetDaysInMonth(currentDate); ++i)
        dayList.at(first + i)->UpdateDay(currentDate.AddDays(i));
    monthTitleText->SetText(TextInCapitals(CalendarUtilities::GetMonthText(currentDate)));
    nextMonthButton->SetActive(currentDate < CalendarUtilities::GetMonthStart(Time::Now()));
    // Strictly later, so the limit itself can still be reached: in June the button shows in April,
    // leads to March and is hidden there.
    previousMonthButton->SetActive(currentDate > CalendarUtilities::GetMonthStart(Time::Now(), -kMonthsBack));
    SetLastDayButton();
}

// The last day that can be played, else the first completed one.
void CalendarUI::SetLastDayButton() {
    Ref<DayButton> chosen;
    // Goes from the end of the grid. With the 7th and 6th completed and the 5th open, it passes
    // over both and stops at the 5th. With no playable day, each completed one replaces the last,
    // which leaves the earliest.
    for (std::size_t i = dayList.size(); i-- > 0;) {
        const Ref<DayButton> day = dayList[i];
        if (day->CurrentDay == DateTime()) continue;
        const bool isPlayable = CalendarManager::IsDayPlayeable(day->CurrentDay);
        if (isPlayable || CalendarSaveLoadController::GetAllLevelIsComplete(day->CurrentDay)) chosen = day;
        if (isPlayable) break;
    }
    if (chosen) SelectDayButton(chosen);
}

void CalendarUI::SelectDayButton(Ref<DayButton> selectedDay) {
    // The old button is cleared first, so choosing the same one again leaves it selected.
    if (selectedDayButton) selectedDayButton->UnSelect();
    selectedDayButton = selectedDay;
    selectedDayButton->Select();
    Raise(EventTypesCalendar::DAY_SELECTED);
}

void CalendarUI::OnClickDay(DayButton& day) {
    // Taps on future and completed days do nothing.
    if (CalendarManager::IsDayPlayeable(day.CurrentDay)) SelectDayButton(&day);
}

void CalendarUI::Play(DateTime day, CalendarManager::PlayTypes playType) {
    // Hidden before the level is tried: a failed start shows the panel again from within Play, and
    // hiding it afterwards would undo that.
    Object().SetActive(false);
    CalendarManager::Instance()->Play(day, playType);
}

void CalendarUI::OnClickUnlockAllChallengesButton() {
    if (auto* store = IAPManager::Instance()) store->Buy(IAPProductType::allchallanges);
    Report(CustomEventsParameters::EventTypes::UNLOCK_ALL_CHALLENGES);
}

void CalendarUI::UpdateUnlockButton() { unlockButton->SetActive(!CalendarManager::IsUnlockedAllLevels()); }

void CalendarUI::OnClickCloseButton() {
    Object().SetActive(false);
    Report(CustomEventsParameters::EventTypes::CALENDAR_CLOSED);
    CalendarButtonController::Instance()->ShowBigButton();
}

void CalendarUI::UpdateGifts() {
    // The same index serves both arrays, so kMilestones can't have more steps than the four
    // entries of milestones.
    const int count = CalendarSaveLoadController::GetLevelCompleteCountForGift();
    const auto& steps = GiftBoxController::kMilestones;
    for (std::size_t i = 0; i < steps.size(); ++i) {
        const bool isReached = count >= steps[i];
        milestones[i].tick->SetActive(isReached);
        milestones[i].number->Object().SetActive(!isReached);
    }
    LevelCompleteCountText->SetText(std::to_string(count));
    // Divided as floats, since whole numbers would give 0 until the last step is reached.
    GiftBar->SetFillAmount(static_cast<float>(count) / static_cast<float>(steps.back()));
}

void CalendarUI::ShowGiftPopup(int giftOrder) {
    giftBubble->ShowAbove(*milestones.at(giftOrder).giftButton,
                          GiftBoxController::GetGifts(GiftBoxController::kMilestones.at(giftOrder)));
}

}  // namespace game
