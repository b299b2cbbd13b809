#pragma once

#include "core/Engine.h"

namespace game {

/// The least price to ask for the next interstitial, from what the last one earned.
struct InterstitialBidFloorCPM {
    /// From the boldest to the humblest try.
    static double GetCoefficientValue(int index) {
        constexpr double kMultipliers[] = {3.0, 2.0, 1.8, 1.5, 1.0, 0.8, 0.6, 0.3};
        return kMultipliers[Clamp(index, 0, 7)];
    }
    /// For a thousand views, while `revenue` is that of one.
    static double GetNewCpmFloor(double revenue, int index) { return revenue * 1000 * GetCoefficientValue(index); }
};

}  // namespace game
