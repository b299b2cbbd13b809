#pragma once

#include <string>

#include "engine/Time.h"

namespace game {

struct CalendarUtilities {
    using DateTime = engine::DateTime;

    /// The first day of the month that lies so many months later, or earlier.
    static DateTime GetMonthStart(DateTime date, int months = 0);
    static int GetDaysInMonth(DateTime date);
    // In the player's language
    /// "Mar 7"
    static std::string GetDayText(DateTime date);
    /// "March 2025"
    static std::string GetMonthText(DateTime date);
};

}  // namespace game
