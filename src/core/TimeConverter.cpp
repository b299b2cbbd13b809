/*
 * Turns dates into text and back, and cuts durations into units. Parsing tries the American form
 * that DateTimeToString writes, then the year-first form, and both readers pass their numbers
 * through one range check. If neither accepts the text, the caller still gets a date, reckoned
 * from now. The duration splitters share a helper that takes whole units out of a running rest, so
 * they must go from the largest unit to the smallest.
 */
#include "core/TimeConverter.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <optional>

namespace game {

namespace {

std::optional<engine::DateTime> Checked(int year, int month, int day, int hour, int minute, int second) {
    if (year < 1 || year > 9999 || month < 1 || month > 12 || day < 1 || hour < 0 || hour > 23 || minute < 0 ||
        minute > 59 || second < 0 || second > 59)
        return std::nullopt;
    auto date = engine::DateTime::Of(year, month, day, hour, minute, second);
    // A day past the end of its month, such as 31 April, gets through the range test above. It is
    // refused here when the built date comes back with another day or month.
    if (date.Day() != day || date.Month() != month) return std::nullopt;
    return date;
}

std::optional<engine::DateTime> ParseAmerican(const std::string& text) {
    int year, month, day, hour = 0, minute = 0, second = 0, length = 0;
    char half = 0, m = 0;
    // `%n` stores how many characters were consumed and doesn't add to the count, so a full match
    // counts 8. Comparing `length` with the size of the text then refuses anything that trails
    // after "AM" or "PM".
    int count = std::sscanf(text.c_str(), "%d/%d/%d %d:%d:%d %c%c%n", &month, &day, &year, &hour, &minute, &second,
                            &half, &m, &length);
    // A date without a time counts as midnight.
    if (count == 3) return Checked(year, month, day, 0, 0, 0);
    if (count != 8 || (half != 'A' && half != 'P') || m != 'M' || length != static_cast<int>(text.size()) || hour < 1 ||
        hour > 12)
        return std::nullopt;
    // From the 12-hour clock to 24 hours: 12 AM gives 12 % 12 = 0, 12 PM gives 0 + 12 = 12 and 3
    // PM gives 15.
    return Checked(year, month, day, hour % 12 + (half == 'P' ? 12 : 0), minute, second);
}

std::optional<engine::DateTime> ParseSorted(const std::string& text) {
    int year, month, day, hour = 0, minute = 0, second = 0;
    // `%*[ T]` skips the blank or the T without counting it, so a date alone counts 3 and one with
    // a full time 6; a time cut short is refused. Whatever follows the seconds is ignored.
    int count = std::sscanf(text.c_str(), "%d-%d-%d%*[ T]%d:%d:%d", &year, &month, &day, &hour, &minute, &second);
    return count == 3 || count == 6 ? Checked(year, month, day, hour, minute, second) : std::nullopt;
}

/// Takes as many whole units as fit out of `rest`.
int TakeWhole(double& rest, double unit) {
    double count = std::floor(rest / unit);
    rest -= count * unit;
    return static_cast<int>(count);
}

}  // namespace

std::string TimeConverter::DateTimeToString(engine::DateTime dateTime) {
    char text[48];
    int hour = dateTime.Hour();
    // Hours 0 and 12 both show as 12 and differ only by AM and PM; 13 shows as 1 PM. ParseAmerican
    // must be able to read this form back.
    std::snprintf(text, sizeof text, "%d/%d/%d %d:%02d:%02d %s", dateTime.Month(), dateTime.Day(), dateTime.Year(),
                  hour % 12 == 0 ? 12 : hour % 12, dateTime.Minute(), dateTime.Second(), hour < 12 ? "AM" : "PM");
    return text;
}

std::string TimeConverter::DayText(engine::DateTime date) {
    char text[40];
    std::snprintf(text, sizeof text, "%02d.%02d.%04d", date.Day(), date.Month(), date.Year());
    return text;
}

std::string TimeConverter::SortableDayText(engine::DateTime date) {
    char text[40];
    std::snprintf(text, sizeof text, "%04d-%02d-%02d", date.Year(), date.Month(), date.Day());
    return text;
}

std::string TimeConverter::ClockText(double seconds) {
    // Drops the fraction and holds negative time at zero. Minutes don't roll over into hours: 3600
    // seconds give "60:00".
    const int whole = std::max(0, static_cast<int>(seconds));
    char text[32];
    std::snprintf(text, sizeof text, "%02d:%02d", whole / 60, whole % 60);
    return text;
}

std::string TimeConverter::HoursAndMinutesText(double seconds) {
    // Drops the odd seconds: 18200 / 60 gives 303 minutes, shown as "05h 03m". Hours go on past
    // 24.
    const int minutes = static_cast<int>(seconds / 60);
    char text[32];
    std::snprintf(text, sizeof text, "%02dh %02dm", minutes / 60, minutes % 60);
    return text;
}

engine::DateTime TimeConverter::Parse(std::string_view dateString, double addHours) {
    std::string text(dateString);
    if (auto date = ParseAmerican(text)) return *date;
    if (auto date = ParseSorted(text)) return *date;
    return engine::Time::Now().AddHours(addHours);
}

std::string TimeConverter::FormatTimeSpan(double seconds) {
    // Counts full spans of 86400 seconds, not calendar dates, so 86399 seconds are still "Today".
    int days = static_cast<int>(seconds / 86400);
    if (days < 1) return "Today";
    return std::to_string(days) + (days == 1 ? " day" : " days");
}

void TimeConverter::ConvertSecondsToMinutesAndSeconds(float seconds, int& minutes, int& remainingSeconds) {
    // For 125.7 seconds, 2 minutes are taken and 5.7 is left, which gives 5 seconds; the last
    // fraction is dropped.
    double rest = seconds;
    minutes = TakeWhole(rest, 60);
    remainingSeconds = TakeWhole(rest, 1);
}

// Mind the order of the results: the minutes come before the hour.
void TimeConverter::ConvertSecondsToHourAndMinutesAndSeconds(float seconds, int& minutes, int& hour,
                                                             int& remainingSeconds) {
    double rest = seconds;
    hour = TakeWhole(rest, 3600);
    minutes = TakeWhole(rest, 60);
    remainingSeconds = TakeWhole(rest, 1);
}

void TimeConverter::ConvertSecondsToTimeFormat(float seconds, int& year, int& month, int& week, int& day, int& hour,
                                               int& minute, int& second) {
    double rest = seconds;
    // Months work on what the years left, weeks on what the months left, and so on. 400 days give
    // 1 year, 1 month out of the remaining 35 days, 0 weeks and 5 days. For durations from zero
    // up, the month can reach 12 and the week 4.
    year = TakeWhole(rest, 365 * 86400.0);
    month = TakeWhole(rest, 30 * 86400.0);
    week = TakeWhole(rest, 7 * 86400.0);
    day = TakeWhole(rest, 86400);
    hour = TakeWhole(rest, 3600);
    minute = TakeWhole(rest, 60);
    second = TakeWhole(rest, 1);
}

}  // namespace game
