#pragma once

#include <string>

// How long something still runs, as its screens spell it, with the player's words for the units.
namespace game {

/// "9h 59m", "10h", "29m 5s" (or "29m" without `showsSeconds`), "42s".
std::string RaceTimeText(double seconds, bool showsSeconds);
/// "1d 05h", "05h 03m ", "00h 03m 12s".
std::string WinStreakTimeText(double seconds);
/// "1d 03h", "03h 05m", "59m 05s".
std::string ZazEzuzTimeText(double seconds);
/// "05h 03m ", "59m 05s", "05s".
std::string CountdownText(double seconds);
/// "29m 05s", "05s"; of more than an hour only its minutes.
std::string DailyBonusTimeText(double seconds);
/// "5h 3m ", "59m 5s ".
std::string SpinTimeText(double seconds);

}  // namespace game
