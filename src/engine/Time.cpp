/*
 * Converts between calendar parts and one count of seconds since the start of the year 1, and
 * answers the clock queries. DateTime stores only that count; each getter works its part out again
 * through DateOf or SecondOfDay. Frame times come straight from the shared state, while wall clock
 * and real time come from the machine unless the state has a manual clock.
 */
#include "engine/Time.h"

#include <chrono>
#include <cmath>
#include <ctime>

#include "engine/WorldState.h"

namespace engine {

namespace {

constexpr double kDay = 86400;

// Days since 1 January of the year 1, by the Gregorian rules.
int64_t DaysBefore(int year, int month, int day) {
    // Years are counted from March here, so that a leap day falls at the end of its year. January
    // and February belong to the year before.
    year -= month <= 2;
    int64_t era = year / 400;
    int64_t yearOfEra = year - era * 400;
    // March to July have 153 days, and the pattern repeats every five months. 1 January has month
    // index 10: (153 * 10 + 2) / 5 = 306.
    int64_t dayOfYear = (153 * (month + (month > 2 ? -3 : 9)) + 2) / 5 + day - 1;
    return era * 146097 + yearOfEra * 365 + yearOfEra / 4 - yearOfEra / 100 + dayOfYear - 306;
}

struct YearMonthDay {
    int year, month, day;
};

// Undoes DaysBefore. For 0 seconds, days is 306, yearOfEra 0 and shifted 10, which gives month 1,
// year 0 + 1 and day 306 - 306 + 1 = 1.
YearMonthDay DateOf(double seconds) {
    int64_t days = static_cast<int64_t>(std::floor(seconds / kDay)) + 306;
    int64_t era = days / 146097;
    int64_t dayOfEra = days - era * 146097;
    // Takes the leap days out before dividing by 365. Without this the last day of an era, 146096,
    // would fall into year 400 instead of 399.
    int64_t yearOfEra = (dayOfEra - dayOfEra / 1460 + dayOfEra / 36524 - dayOfEra / 146096) / 365;
    int64_t dayOfYear = dayOfEra - (365 * yearOfEra + yearOfEra / 4 - yearOfEra / 100);
    int64_t shifted = (5 * dayOfYear + 2) / 153;
    int month = static_cast<int>(shifted < 10 ? shifted + 3 : shifted - 9);
    return {static_cast<int>(yearOfEra + era * 400 + (month <= 2)), month,
            static_cast<int>(dayOfYear - (153 * shifted + 2) / 5 + 1)};
}

// Rounds down, not toward zero, so a time before the year 1 still gives a positive second: -1
// becomes 86399.
int SecondOfDay(double seconds) { return static_cast<int>(seconds - std::floor(seconds / kDay) * kDay); }

DateTime FromMachine(bool isLocal) {
    auto now = std::chrono::system_clock::now().time_since_epoch();
    double fraction = std::chrono::duration<double>(now).count();
    std::time_t whole = static_cast<std::time_t>(fraction);
    std::tm parts{};
    if (isLocal)
        localtime_r(&whole, &parts);
    else
        gmtime_r(&whole, &parts);
    // The tm parts hold whole seconds only, so the fraction is added back afterwards.
    return DateTime::Of(parts.tm_year + 1900, parts.tm_mon + 1, parts.tm_mday, parts.tm_hour, parts.tm_min,
                        parts.tm_sec)
        .AddSeconds(fraction - static_cast<double>(whole));
}

}  // namespace

// Hours, minutes and seconds beyond their range carry over: hour 25 on 1 January reads back as
// 01:00 on 2 January.
DateTime DateTime::Of(int year, int month, int day, int hour, int minute, int second) {
    return {static_cast<double>(DaysBefore(year, month, day)) * kDay + hour * 3600 + minute * 60 + second};
}

int DateTime::Year() const { return DateOf(seconds).year; }
int DateTime::Month() const { return DateOf(seconds).month; }
int DateTime::Day() const { return DateOf(seconds).day; }
int DateTime::Hour() const { return SecondOfDay(seconds) / 3600; }
int DateTime::Minute() const { return SecondOfDay(seconds) / 60 % 60; }
int DateTime::Second() const { return SecondOfDay(seconds) % 60; }

// Day 0 was a Monday, hence the 1 that is added.
int DateTime::DayOfWeek() const { return static_cast<int>((static_cast<int64_t>(std::floor(seconds / kDay)) + 1) % 7); }

DateTime DateTime::Date() const { return {std::floor(seconds / kDay) * kDay}; }

float Time::Delta() { return State().delta; }
float Time::UnscaledDelta() { return State().unscaledDelta; }
double Time::SinceStart() { return State().sinceStart; }
uint64_t Time::FrameCount() { return State().frame; }
float Time::Scale() { return State().timeScale; }
void Time::SetScale(float scale) { State().timeScale = scale; }

double Time::RealSinceStart() {
    // Set by the first call, even under a manual clock; real time counts from there.
    static const auto start = std::chrono::steady_clock::now();
    if (State().hasManualClock) return State().realSinceStart;
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
}

DateTime Time::Now() { return State().hasManualClock ? State().manualNow : FromMachine(true); }

DateTime Time::UtcNow() {
    // The manual clock holds local time: 12:00 with an offset of 2 hours is 10:00 here.
    return State().hasManualClock ? State().manualNow.AddHours(-State().utcOffsetHours) : FromMachine(false);
}

}  // namespace engine
