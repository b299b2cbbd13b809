#pragma once

#include <vector>

#include "core/records/Target.h"

namespace game {

/// Copies a table's targets for a table build.
struct CreateTargetListValues {
    /// Their counters start anew.
    static std::vector<Target> SetMultipleTargetValue(const std::vector<Target>& previous);
    /// After a restart from the checkpoint the progress stays, after any other it is gone.
    static std::vector<Target> SetMultipleTargetValueAfterRestart(const std::vector<Target>& previous);
};

}  // namespace game
