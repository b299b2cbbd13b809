#include "features/rewards/CalendarUtilities.h"

#include "kit/language/LanguageManager.h"

namespace game {

std::string CalendarUtilities::GetMonthName(DateTime date) {
    static constexpr const char* kNames[] = {"January", "February", "March",     "April",   "May",      "June",
                                             "July",    "August",   "September", "October", "November", "December"};
    return kNames[date.Month() - 1];
}

engine::DateTime CalendarUtilities::GetMonthStart(DateTime date, int months) {
    const int month = date.Year() * 12 + date.Month() - 1 + months;
    return DateTime::Of(month / 12, month % 12 + 1, 1);
}

int CalendarUtilities::GetDaysInMonth(DateTime date) {
    constexpr double kDay = 86400;
    return static_cast<int>((GetMonthStart(date, 1) - GetMonthStart(date)) / kDay + 0.5);
}

std::string CalendarUtilities::GetShortMonth(DateTime date) {
    const std::string name = GetMonthName(date);
    auto* language = LanguageManager::Instance();
    return language ? language->GetText("Calendar_" + name + "_short") : name;
}

}  // namespace game
