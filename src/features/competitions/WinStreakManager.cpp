/*
 * Keeps the saved state of the streak and takes it through its cycle. StartWindow sets the end,
 * OnLevelComplete and OnLevelFailed raise or clear the count, and OnFrame watches for the end and
 * has ResetLevel prepare the next streak. Whether a win or loss counts isn't tested here;
 * WinStreakEndlessAdapter asks that before it calls. Claims are stored by step number alone, so
 * streaks share them and they must be cleared for each new one.
 */
#include "features/competitions/WinStreakManager.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/WinStreakTypeProperties.h"
#include "features/competitions/WinStreakUI.h"
#include "kit/language/TimeTexts.h"

namespace game {

namespace {

std::string ClaimedKey(int step) { return "WinStreakEndless_GIFT_CLAIMED_" + std::to_string(step); }

}  // namespace

const WinStreakTypeProperties& WinStreakManager::CurrentWinStrikeLevel() const {
    const auto& streaks = WinStreakTypeProperties::All();
    // Starts over after the last authored streak: with three of them, a LevelIndex of 4 gives the
    // second. The max keeps a negative saved value from becoming a huge index.
    return streaks[static_cast<std::size_t>(std::max(LevelIndex.Get(), 0)) % streaks.size()];
}

bool WinStreakManager::IsRewardClaimed(int step) const { return Preferences::GetInt(ClaimedKey(step)) == 1; }

void WinStreakManager::SetGiftClaimed(int step, bool isClaimed) const {
    Preferences::SetInt(ClaimedKey(step), isClaimed);
}

const WinStreakGiftData* WinStreakManager::GetLastUnClaimedGiftData() const {
    const WinStreakTypeProperties& streak = CurrentWinStrikeLevel();
    // WinCount can grow past the streak's length, so the search stops at LevelCount: with 12 wins
    // in a streak of 10, step 10 is the last one looked at.
    for (int step = 0; step <= std::min(WinCount.Get(), streak.LevelCount); ++step)
        if (const WinStreakGiftData* gifts = streak.GetGifts(step); gifts && !IsRewardClaimed(step)) return gifts;
    return nullptr;
}

// Must use the same key as WinStreakDurationTime, as it asks whether that value was ever saved.
bool WinStreakManager::IsStarted() const { return Preferences::Has("WinStreakEndless_WIN_STREAK_DURATION"); }

bool WinStreakManager::IsTimeOver() const { return IsStarted() && WinStreakDurationTime.Get() <= Time::Now(); }

std::string WinStreakManager::GetDurationTime() const {
    // Stays at zero for an overdue streak that still waits for its gifts.
    return IsStarted() ? WinStreakTimeText(std::max(0.0, WinStreakDurationTime.Get() - Time::Now())) : "";
}

bool WinStreakManager::HasEnded() const {
    // Taking the final gift ends the streak even with time left. Time alone doesn't end it while
    // an earned gift is waiting.
    return IsRewardClaimed(CurrentWinStrikeLevel().LevelCount) || (IsTimeOver() && !GetLastUnClaimedGiftData());
}

void WinStreakManager::OnFrame() {
    // It doesn't change before the player's eyes.
    const auto* window = WinStreakUI::Instance();
    const bool isWatched = window && window->IsEnabled();
    // ResetLevel moves NextStartTime into the future, which makes WinStreakIsActive false, so the
    // next frame doesn't reset again.
    if (!isWatched && WinStreakEndlessAdapter::WinStreakIsActive() && HasEnded()) ResetLevel();
}

void WinStreakManager::RestartClock() {
    // A remote value of zero or less still gives a streak one minute.
    const int minutes = std::max(Remote().WinStreakDurationInMinutes, 1);
    WinStreakDurationTime = Time::Now().AddSeconds(minutes * 60.0);
}

void WinStreakManager::StartWindow() {
    RestartClock();
    NextStartTime = Time::Now();
}

void WinStreakManager::OnLevelComplete() {
    ++WinCount;
    // Sent after the count is raised, so the report includes this win.
    SendMissionEvent();
    WinStreakEndlessAdapter::Instance()->CheckMainMenuButton();
}

void WinStreakManager::SendMissionEvent() const {
    WinstreakCustomParameters report;
    report.LevelIndex = WinCount;
    // In a streak of 10 this is false at 9 wins and true from 10 on.
    report.IsCompleteWinStreak = WinCount >= CurrentWinStrikeLevel().LevelCount;
    if (const WinStreakGiftData* gifts = GetLastUnClaimedGiftData()) report.GiftData = *gifts;
    Raise(EventTypesWinstreak::COMPLETE, report);
}

void WinStreakManager::OnLevelFailed() {
    WinstreakCustomParameters report;
    report.LevelIndex = WinCount;
    Raise(EventTypesWinstreak::FAILED, report);
    // Cleared after the event, so the report still carries the number of wins lost.
    WinCount = 0;
}

void WinStreakManager::ResetLevel() {
    constexpr double kPause = 15 * 60;
    // Must come first: CurrentWinStrikeLevel below then means the next streak, and the claims
    // cleared are those of the steps that it gives gifts for.
    ++LevelIndex;
    RestartClock();
    WinCount = 0;
    for (const WinStreakGiftData& gifts : CurrentWinStrikeLevel().GiftList) SetGiftClaimed(gifts.GiftLevelIndex, false);
    // Wins don't count again until this is set, whatever the new clock says.
    FirstEnter = false;
    LastShownLevel = 0;
    NextStartTime = Time::Now().AddSeconds(kPause);
    WinStreakEndlessAdapter::Instance()->CheckMainMenuButton();
}

}  // namespace game
