#pragma once

#include "engine/Time.h"

namespace game {

/// What is remembered of the calendar. Each day has a number of levels, which are played in turn.
struct CalendarSaveLoadController {
    using DateTime = engine::DateTime;

    static bool GetLevelIsPlayed(DateTime day, int dayLevelIndex);
    static void SetLevelIsPlayed(DateTime day, int dayLevelIndex, bool value);
    static void SetLevelIsComplete(DateTime day, int dayLevelIndex, bool value);
    static int GetCompletedLevelCount(DateTime day);
    static bool GetAllLevelIsComplete(DateTime day);
    /// The day's level to play next; 0 when all are completed.
    static int GetNextLevel(DateTime day);

    /// The challenge level that belongs to it. The first ones to be played get the authored levels in their order; when
    /// those run out, chance decides. It stays for ever.
    static int AssignLevel(DateTime day, int dayLevelIndex);

    /// Completions since the last great gift.
    static int GetLevelCompleteCountForGift();
    static void SetLevelCompleteCountForGift(int value);
};

}  // namespace game
