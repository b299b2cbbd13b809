#pragma once

#include <string>

#include "engine/Time.h"

namespace game {

struct CalendarUtilities {
    using DateTime = engine::DateTime;

    /// "March", in English, as the keys of the texts have it.
    static std::string GetMonthName(DateTime date);
    /// The first day of the month that lies so many months later, or earlier.
    static DateTime GetMonthStart(DateTime date, int months = 0);
    static int GetDaysInMonth(DateTime date);
    /// "Mar", in the player's language.
    static std::string GetShortMonth(DateTime date);
};

}  // namespace game
