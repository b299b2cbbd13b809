#pragma once

namespace game {

struct CoinInfo;

/// Chooses the coin value of a dealt group.
struct DealGetSpawnableCoinInfo {
    /// The live values take turns from the lowest up; the three highest may be withheld by the table's balance.
    CoinInfo CalculateAndGetSpawnableCoinInfo(int index) const;
    /// The group size after the caps for the highest values.
    static int CapCount(int value, int count);
};

}  // namespace game
