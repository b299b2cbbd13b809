#pragma once

#include <functional>
#include <vector>

#include "core/records/Target.h"

namespace game {

struct CheckPointInfo;

/// Puts the player at a checkpoint as if he had just come there.
struct LoadCustomCheckpoint {
    /// Replaces the level record; the table has to be built afterwards.
    static void CustomLoadLevel(const CheckPointInfo& checkpoint);

    /// Where a coin number belongs: later tables count on from the last target of the table before.
    struct Place {
        int tableNumber = 1;
        int lastReachedTargetFromPreviousTable = 0;
        std::vector<Target> targets;
        int currentTargetIndex = 0;
    };
    /// `targetsOf` gives the targets of a table, from 1, as its definition has them.
    static Place FindPlace(int coinNumber, const std::function<std::vector<Target>(int)>& targetsOf);
};

}  // namespace game
