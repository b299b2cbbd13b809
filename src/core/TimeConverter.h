#pragma once

#include <string>
#include <string_view>

#include "engine/Time.h"

namespace game {

/// Dates as the texts in which they are stored, such as "3/31/2025 12:00:02 AM", and durations for the eye.
struct TimeConverter {
    static std::string DateTimeToString(engine::DateTime dateTime);
    static std::string NowEnUs() { return DateTimeToString(engine::Time::Now()); }
    static std::string NowEnUsUTC() { return DateTimeToString(engine::Time::UtcNow()); }
    /// An unreadable text gives the current local time plus `addHours`: a year ago, so that it is long past.
    static engine::DateTime Parse(std::string_view dateString, double addHours = -8760);

    /// "31.03.2025".
    static std::string DayText(engine::DateTime date);
    /// "2025-03-31".
    static std::string SortableDayText(engine::DateTime date);
    /// "01:30", in minutes and seconds; "00:00" when time is up.
    static std::string ClockText(double seconds);
    /// "05h 03m".
    static std::string HoursAndMinutesText(double seconds);
    /// "Today", "1 day", "3 days".
    static std::string FormatTimeSpan(double seconds);
    static void ConvertSecondsToMinutesAndSeconds(float seconds, int& minutes, int& remainingSeconds);
    static void ConvertSecondsToHourAndMinutesAndSeconds(float seconds, int& minutes, int& hour, int& remainingSeconds);
    /// A year has 365 days and a month 30.
    static void ConvertSecondsToTimeFormat(float seconds, int& year, int& month, int& week, int& day, int& hour,
                                           int& minute, int& second);
};

}  // namespace game
