#pragma once

#include <vector>

#include "core/remote/RemoteTables.h"

namespace game {

/// Decides which groups of coins a shuffle deals back. The order matters: they go to the slots in turn.
struct CoinsReOrganizationController {
    using Groups = std::vector<PlacedCoinsOnSlot>;

    struct Limits {
        int maxMergeableSlotPercent = 100;
        int maxHiddenCoinGroupCount = 2;
        int maxRainbowCoinCount = 5;
        int maxStickedCoinGroupCount = 2;
        int maxIcedCoinGroupCount = 2;
    };

    /// Builds full stacks of equal coins for that share of the opened slots, so that they can merge at once, and keeps a few of
    /// the special coins.
    static Groups ReOrganizeCoins(Groups groups, int openedSlotCount, const Limits& limits);
    /// The way without boosters: a part of the groups goes, nothing is put together.
    static Groups ThinOut(Groups groups);
    /// Shortens plain groups until the first one of the two highest values. `keepsFullStacks` spares those of ten.
    static void ClampIngameCoinCount(Groups& groups, bool keepsFullStacks, int lastOpenedCoinNumber);
};

}  // namespace game
