/*
 * Runs a calendar level from the tap on play to its result, and decides what a play costs. Play
 * marks the level as played, raises the event that starts it and charges a paid play only if the
 * game then is in challenge mode. _played holds the running level until OnLevelComplete or
 * OnLevelFail takes it, so a result without a started level is ignored. A win can also be kept in
 * Preferences, to be counted at the next start if the game ends first.
 */
#include "features/rewards/CalendarManager.h"

#include "core/GameStateManager.h"
#include "core/TimeConverter.h"
#include "engine/Preferences.h"
#include "features/rewards/CalendarSaveLoadController.h"
#include "features/rewards/CalendarUI.h"
#include "features/rewards/GiftBoxController.h"
#include "features/shop/IAPManager.h"

namespace game {

namespace {

using Store = CalendarSaveLoadController;
using CalendarEvent = CustomEventsParameters::EventTypes;

// This key's presence marks a win not yet counted; Complete deletes it.
constexpr const char* kWonDay = "Calendar_Won_Day";
constexpr const char* kWonLevel = "Calendar_Won_Level";
constexpr const char* kPaidPlays = "Calendar_Paid_Plays";

void Report(CustomEventsParameters event, CalendarEvent kind) {
    event.EventType = kind;
    Raise(EventTypesCalendar::CUSTOM_EVENT, event);
}

}  // namespace

void CalendarManager::OnEnabled() {
    Subscribe(MainPageEventTypes::MainPage_FooterItem_Clicked, this, &CalendarManager::OnFooterItemClicked);
}

void CalendarManager::OnDisabled() {
    Unsubscribe(MainPageEventTypes::MainPage_FooterItem_Clicked, this, &CalendarManager::OnFooterItemClicked);
}

// Once everybody listens who has a gift for it.
void CalendarManager::OnFirstFrame() {
    if (Preferences::Has(kWonDay)) CallLater(1, [this] { CountKeptVictory(); });
}

void CalendarManager::KeepVictory() {
    if (!_played) return;
    Preferences::SetText(kWonDay, TimeConverter::DateTimeToString(_played->SelectedDay));
    Preferences::SetInt(kWonLevel, _played->DayLevelIndex);
}

void CalendarManager::CountKeptVictory() {
    // Checked again because the win may have been counted during the second that OnFirstFrame
    // waits.
    if (!Preferences::Has(kWonDay)) return;
    CustomEventsParameters level;
    level.SelectedDay = TimeConverter::Parse(Preferences::GetText(kWonDay), 0);
    level.DayLevelIndex = Preferences::GetInt(kWonLevel);
    // Play has already assigned a level to this day and index, so this reads the same one back.
    level.ChallengeLevelIndex = Store::AssignLevel(level.SelectedDay, level.DayLevelIndex);
    Complete(level);
}

void CalendarManager::OnFooterItemClicked(const MainPageFooterClickedEParams& change) {
    // Going to another tab hides the panel and coming from another one shows it; tapping the
    // calendar's own tab again changes nothing.
    if (change.mainPageState != MainPageStates::CalenderLevels)
        CalendarUI::Instance()->ChangeActivation(false);
    else if (change.mainPagePreviousState != MainPageStates::CalenderLevels)
        CalendarUI::Instance()->ShowPanel();
}

bool CalendarManager::TodayIsPlayed() { return Store::GetLevelIsPlayed(Time::Now(), 0); }

bool CalendarManager::IsDayPlayeable(DateTime date) {
    // The day's midnight is compared with the present moment, so today counts: on March 7 at
    // 15:00, March 7 passes and March 8 doesn't.
    return date.Date() < Time::Now() && !Store::GetAllLevelIsComplete(date);
}

bool CalendarManager::IsUnlockedAllLevels() {
    auto* store = IAPManager::Instance();
    // The saved flag is enough by itself, so the unlock holds even when there is no store
    // instance.
    return Preferences::GetInt("Calendar_Unlocked_All_Levels") == 1 ||
           (store && store->HasPurchasedProduct(IAPProductType::allchallanges));
}

bool CalendarManager::IsFree(DateTime date) {
    // Only level 0 is looked at: once it has been started, a retry or the day's next level takes a
    // paid play.
    return IsUnlockedAllLevels() || (IsToday(date) && !Store::GetLevelIsPlayed(date, 0));
}

bool CalendarManager::CanPlayFree(DateTime date) { return IsFree(date) || PaidPlays() > 0; }

int CalendarManager::PaidPlays() { return Preferences::GetInt(kPaidPlays); }

void CalendarManager::AddPaidPlay() { Preferences::SetInt(kPaidPlays, PaidPlays() + 1); }

void CalendarManager::Play(DateTime day, PlayTypes type) {
    // Must be read before the level is marked as played, since that mark ends today's free play.
    const bool isFree = IsFree(day);
    const int index = Store::GetNextLevel(day);
    // Kept so that a failed start can put back the earlier mark, which is true when the level is
    // being retried.
    const bool wasPlayed = Store::GetLevelIsPlayed(day, index);
    Store::SetLevelIsPlayed(day, index, true);
    _played.emplace();
    _played->SelectedDay = day;
    _played->DayLevelIndex = index;
    _played->ChallengeLevelIndex = Store::AssignLevel(day, index);
    _played->PlayType = type;
    Raise(EventTypesCalendar::PLAY_BUTTON_CLICKED,
          PlayButtonClickedEventParameters{day, index, _played->ChallengeLevelIndex});
    Report(*_played, CalendarEvent::PLAY_BUTTON_CLICKED);
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) {
        // Nothing here checks for zero, so a day that isn't free needs a paid play in stock, as
        // CanPlayFree tells.
        if (!isFree) Preferences::SetInt(kPaidPlays, PaidPlays() - 1);
        return;
    }
    // No level came of it, so neither the day's free play nor a paid one is used up.
    Store::SetLevelIsPlayed(day, index, wasPlayed);
    _played.reset();
}

void CalendarManager::OnLevelComplete() {
    if (!_played) return;
    // _played is emptied before the win is counted, so a second call finds nothing to count.
    Complete(*std::exchange(_played, std::nullopt));
    CalendarUI::Instance()->ReturnFromLevel();
}

// Shared by wins counted at once and those kept from an earlier session. The count and the
// completed mark are stored before the events are raised, so listeners that read the store see the
// new values.
void CalendarManager::Complete(CustomEventsParameters level) const {
    const int count = Store::GetLevelCompleteCountForGift() + 1;
    Store::SetLevelCompleteCountForGift(count);
    Store::SetLevelIsComplete(level.SelectedDay, level.DayLevelIndex, true);
    Preferences::Delete(kWonDay);
    level.IsLastGiftLevel = count == GiftBoxController::kMilestones.back();
    Raise(EventTypesCalendar::ON_LEVEL_COMPLETE);
    Report(level, CalendarEvent::LEVEL_COMPLETED);
}

void CalendarManager::OnLevelFail() {
    if (!_played) return;
    // What was won stays won, however the player left.
    if (Preferences::Has(kWonDay)) return OnLevelComplete();
    CalendarUI::Instance()->ReturnFromLevel();
    Report(*std::exchange(_played, std::nullopt), CalendarEvent::LEVEL_FAILED);
}

}  // namespace game
