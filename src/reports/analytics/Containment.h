#pragma once

#include <exception>
#include <string>

namespace game {

/// Logs a failure of the analytics; of many, only the first ones.
void LogAnalyticsFailure(const std::string& what);

/// Does something for the analytics. Its failure ends here, as no report may disturb the game.
template <class Report>
void Contain(Report&& report) {
    try {
        report();
    } catch (const std::exception& failure) {
        LogAnalyticsFailure(failure.what());
    }
}

}  // namespace game
