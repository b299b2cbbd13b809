#pragma once

namespace game {

/// Answers questions about the table that is being played, beyond what its record says.
struct CurrentTable {
    static int GetOpenedSlotCount();
    /// What the first locked slot costs now; -1 when there is none or nobody plays.
    static float GetNextSlotPrice();
    /// Coin values that are opened and not closed.
    static int GetCoinTypesCount();
    static bool CheckUITargetReached();
};

}  // namespace game
