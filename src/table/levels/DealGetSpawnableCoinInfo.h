#pragma once

#include "core/records/CoinInfo.h"

namespace game {

/// Chooses the coin value of a dealt group.
struct DealGetSpawnableCoinInfo {
    /// By the slot's position in the deal's order.
    CoinInfo CalculateAndGetSpawnableCoinInfo(int index) const;
};

}  // namespace game
