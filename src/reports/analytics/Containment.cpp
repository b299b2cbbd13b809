/*
 * Logs the first ten analytics failures of a run and drops the later ones.
 */
#include "reports/analytics/Containment.h"

#include "engine/Log.h"

namespace game {

void LogAnalyticsFailure(const std::string& what) {
    constexpr int kMostLines = 10;
    static int count = 0;
    if (++count <= kMostLines) engine::LogError("Analytics failed: " + what);
}

}  // namespace game
