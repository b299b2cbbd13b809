/*
 * Measures the seconds since the stored session date, with a fallback a century back for
 * unreadable text.
 */
#include "core/PlayerPrefManager.h"

namespace game {

double PlayerPrefManager::GetLastSessionDate() {
    std::string text = engine::Preferences::GetText("LastSessionDate");
    constexpr double kCenturyInHours = 100 * 8760.0;
    return text.empty() ? 0 : engine::Time::Now() - TimeConverter::Parse(text, -kCenturyInHours);
}

}  // namespace game
