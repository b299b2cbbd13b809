#pragma once

#include <cstdint>
#include <string>

namespace engine {

/// A calendar date and time without a zone, to the second and finer, as text and number. Default: 1 January of the year 1.
struct DateTime {
    double seconds = 0;  ///< since the first second of the year 1

    static DateTime Of(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);
    int Year() const;
    int Month() const;
    int Day() const;
    int Hour() const;
    int Minute() const;
    int Second() const;
    /// 0 is Sunday.
    int DayOfWeek() const;
    DateTime Date() const;
    DateTime AddSeconds(double more) const { return {seconds + more}; }
    DateTime AddHours(double more) const { return {seconds + more * 3600}; }
    DateTime AddDays(double more) const { return {seconds + more * 86400}; }

    friend double operator-(DateTime a, DateTime b) { return a.seconds - b.seconds; }
    friend auto operator<=>(const DateTime&, const DateTime&) = default;
};

/// All clocks of the game. Frame times are those of the current frame.
struct Time {
    static float Delta();
    static float UnscaledDelta();
    static double SinceStart();      ///< scaled seconds of frames
    static double RealSinceStart();  ///< real seconds, advancing while the game is paused
    static uint64_t FrameCount();
    static float Scale();
    static void SetScale(float scale);
    static DateTime Now();  ///< local wall clock
    static DateTime UtcNow();
};

}  // namespace engine
