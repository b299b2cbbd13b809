/*
 * Stores the calendar's progress in Preferences, one entry for each kind of fact, day and level
 * index. A day's state is worked out from these entries each time it is asked for, against the
 * daily level count from the remote config. Challenge levels are assigned on first request and
 * read back from then on.
 */
#include "features/rewards/CalendarSaveLoadController.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/Random.h"

namespace game {

namespace {

using engine::DateTime;
using engine::Preferences;

constexpr int kRealLevelCount = 38;
constexpr const char* kLastAssignedLevel = "Calendar_LastAssaignLevelIndex";
constexpr const char* kCompleteCount = "Calendar_Level_Complete_Count";

// Level 0 of March 7, 2025 gives "Calendar_IS_PLAYED_7_3_2025_0". Saved progress is found by this
// exact text, so changing its form would lose it.
std::string Key(const char* type, DateTime day, int index) {
    std::string key = std::string("Calendar_") + type;
    for (int part : {day.Day(), day.Month(), day.Year(), index}) key += "_" + std::to_string(part);
    return key;
}

bool IsComplete(DateTime day, int index) { return Preferences::GetInt(Key("IS_COMPLETED", day, index), -1) > 0; }

int DailyLevelCount() { return Remote().CalendarDailyLevelCount; }

}  // namespace

bool CalendarSaveLoadController::GetLevelIsPlayed(DateTime day, int index) {
    return Preferences::GetInt(Key("IS_PLAYED", day, index), -1) == 1;
}

void CalendarSaveLoadController::SetLevelIsPlayed(DateTime day, int index, bool value) {
    Preferences::SetInt(Key("IS_PLAYED", day, index), value);
}

void CalendarSaveLoadController::SetLevelIsComplete(DateTime day, int index, bool value) {
    Preferences::SetInt(Key("IS_COMPLETED", day, index), value);
}

int CalendarSaveLoadController::GetCompletedLevelCount(DateTime day) {
    int count = 0;
    for (int i = 0; i < DailyLevelCount(); ++i) count += IsComplete(day, i);
    return count;
}

bool CalendarSaveLoadController::GetAllLevelIsComplete(DateTime day) {
    // At least, not exactly: a day stays complete if the remote count goes down, and opens again
    // if it goes up.
    return GetCompletedLevelCount(day) >= DailyLevelCount();
}

int CalendarSaveLoadController::GetNextLevel(DateTime day) {
    // The lowest level not completed, so a failed one comes up again before those after it.
    for (int i = 0; i < DailyLevelCount(); ++i)
        if (!IsComplete(day, i)) return i;
    return 0;
}

int CalendarSaveLoadController::AssignLevel(DateTime day, int index) {
    const std::string key = Key("ASSAIGN_LEVEL", day, index);
    if (int level = Preferences::GetInt(key, -1); level >= 0) return level;
    const int next = Preferences::GetInt(kLastAssignedLevel, -1) + 1;
    // With 38 levels the first 38 requests get 0 to 37 in turn; the next one, with next at 38, is
    // the first to draw at random.
    const int level = next < kRealLevelCount ? next : engine::Random::Range(0, kRealLevelCount);
    Preferences::SetInt(key, level);
    // The running number is saved, not the level drawn: saving a random 5 would start the sequence
    // again at 6.
    Preferences::SetInt(kLastAssignedLevel, next);
    return level;
}

int CalendarSaveLoadController::GetLevelCompleteCountForGift() { return Preferences::GetInt(kCompleteCount); }

void CalendarSaveLoadController::SetLevelCompleteCountForGift(int value) { Preferences::SetInt(kCompleteCount, value); }

}  // namespace game
