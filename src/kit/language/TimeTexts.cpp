/*
 * Turns seconds into short texts with units in the player's language. Each function splits the
 * time with Span, spells the parts with Short() or TwoDigits(), and leaves out the seconds once
 * there is a full hour. Some of the texts end in a space, which the caller gets too.
 */
#include "kit/language/TimeTexts.h"

#include <cmath>

#include "kit/language/LanguageManager.h"

namespace game {

namespace {

struct Span {
    // Fractions are cut off: 59.9 becomes 59.
    explicit Span(double seconds) : total(static_cast<long>(seconds)) {}
    long Days() const { return total / 86400; }
    // Hours run on past a day, while minutes and seconds wrap: 93784 seconds give 1 day, 26 hours,
    // 3 minutes and 4 seconds.
    long Hours() const { return total / 3600; }
    long Minutes() const { return total / 60 % 60; }
    long Seconds() const { return total % 60; }

    long total;
};

std::string With(std::string number, const char* unit) {
    const auto* language = LanguageManager::Instance();
    // Without a language manager the number stands alone; a unit that the table lacks throws.
    return language ? std::move(number) + language->GetText(unit) : number;
}

std::string Short(long number, const char* unit) { return With(std::to_string(number), unit); }

std::string TwoDigits(long number, const char* unit) {
    // The sign is dropped: -5 gives "05".
    const std::string digits = std::to_string(std::abs(number));
    return With(digits.size() < 2 ? "0" + digits : digits, unit);
}

}  // namespace

std::string RaceTimeText(double seconds, bool showsSeconds) {
    const Span span(seconds);
    if (span.Hours() > 0) {
        const std::string hours = Short(span.Hours(), "Time_Hour");
        return span.Minutes() > 0 ? hours + " " + Short(span.Minutes(), "Time_Minute") : hours;
    }
    if (span.Minutes() == 0) return Short(span.Seconds(), "Time_Second");
    const std::string minutes = Short(span.Minutes(), "Time_Minute");
    return showsSeconds ? minutes + " " + Short(span.Seconds(), "Time_Second") : minutes;
}

std::string WinStreakTimeText(double seconds) {
    const Span span(seconds);
    // The remainder is what the days don't cover: 104400 seconds are 29 hours, which gives "1d
    // 05h".
    const std::string hours = TwoDigits(span.Hours() % 24, "Time_Hour");
    if (span.Days() >= 1) return Short(span.Days(), "Time_Day") + " " + hours;
    const std::string text = hours + " " + TwoDigits(span.Minutes(), "Time_Minute") + " ";
    return span.Hours() > 0 ? text : text + TwoDigits(span.Seconds(), "Time_Second");
}

std::string ZazEzuzTimeText(double seconds) {
    const Span span(seconds);
    const std::string hours = TwoDigits(span.Hours() % 24, "Time_Hour");
    if (span.Days() >= 1) return Short(span.Days(), "Time_Day") + " " + hours;
    const std::string minutes = TwoDigits(span.Minutes(), "Time_Minute");
    return span.Hours() >= 1 ? hours + " " + minutes : minutes + " " + TwoDigits(span.Seconds(), "Time_Second");
}

std::string CountdownText(double seconds) {
    const Span span(seconds);
    std::string text;
    if (span.Hours() > 0) text += TwoDigits(span.Hours(), "Time_Hour") + " ";
    // Zero minutes are left out, even between hours and nothing: 18005 seconds give "05h ".
    if (span.Minutes() > 0) text += TwoDigits(span.Minutes(), "Time_Minute") + " ";
    return span.Hours() > 0 ? text : text + TwoDigits(span.Seconds(), "Time_Second");
}

std::string DailyBonusTimeText(double seconds) {
    const Span span(seconds);
    const std::string text = span.Minutes() > 0 ? Short(span.Minutes(), "Time_Minute") + " " : "";
    // The hours count here only to drop the seconds: 5400 seconds give "30m ".
    return span.Hours() > 0 ? text : text + TwoDigits(span.Seconds(), "Time_Second");
}

std::string SpinTimeText(double seconds) {
    const Span span(seconds);
    // Minutes are kept even at zero: 45 seconds give "0m 45s ".
    const std::string minutes = Short(span.Minutes(), "Time_Minute") + " ";
    return span.Hours() > 0 ? Short(span.Hours(), "Time_Hour") + " " + minutes
                            : minutes + Short(span.Seconds(), "Time_Second") + " ";
}

}  // namespace game
