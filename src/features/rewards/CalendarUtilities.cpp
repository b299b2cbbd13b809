/*
 * Does month arithmetic and writes dates in the player's language. The texts come from
 * LanguageManager: a pattern with places for month and number, and the month's name to put into
 * it.
 */
#include "features/rewards/CalendarUtilities.h"

#include "kit/language/LanguageManager.h"

namespace game {

namespace {

std::string MonthKey(engine::DateTime date) {
    static constexpr const char* kNames[] = {"January", "February", "March",     "April",   "May",      "June",
                                             "July",    "August",   "September", "October", "November", "December"};
    // March gives "Calendar_March"; GetDayText adds "_short" to it for the abbreviated name.
    return std::string("Calendar_") + kNames[date.Month() - 1];
}

/// Each language has its own order and signs.
std::string DateText(const std::string& pattern, const std::string& monthKey, const char* numberPlace, int number) {
    const LanguageManager& language = *LanguageManager::Instance();
    std::string text = language.GetText(pattern);
    auto fill = [&text](const std::string& place, const std::string& value) {
        // Each translated pattern must contain both places, because replace throws when find comes
        // back with none.
        text.replace(text.find(place), place.size(), value);
    };
    fill("{month}", language.GetText(monthKey));
    fill(numberPlace, std::to_string(number));
    return text;
}

}  // namespace

engine::DateTime CalendarUtilities::GetMonthStart(DateTime date, int months) {
    // Counts months from year 0, so steps cross years: January 2025 less one is 24299, which gives
    // year 2024 and month 12.
    const int month = date.Year() * 12 + date.Month() - 1 + months;
    return DateTime::Of(month / 12, month % 12 + 1, 1);
}

int CalendarUtilities::GetDaysInMonth(DateTime date) {
    constexpr double kDay = 86400;
    // The half rounds to whole days: 31 days less an hour for a clock change are 30.96, which
    // would otherwise be cut to 30.
    return static_cast<int>((GetMonthStart(date, 1) - GetMonthStart(date)) / kDay + 0.5);
}

std::string CalendarUtilities::GetDayText(DateTime date) {
    return DateText("{month} {day}", MonthKey(date) + "_short", "{day}", date.Day());
}

std::string CalendarUtilities::GetMonthText(DateTime date) {
    return DateText("{month} {year}", MonthKey(date), "{year}", date.Year());
}

}  // namespace game
