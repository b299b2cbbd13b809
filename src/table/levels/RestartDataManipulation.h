#pragma once

namespace game {

/// Rewinds the level record to where the pending restart leads; the steps are called in this order.
struct RestartDataManipulation {
    void ManipulateSlotDataForRestart();
    void SetLastOpenedCoinNumberForMultipleTableAfterRestart();
    void RemoveFromCeilInCoinInfoList();
    /// Retires low coin values again, where that is not stored yet (`smallestValue` 0).
    void CloseCoinFromFloor(int smallestValue);
    void ResetMergeCountInCurrentTable();
};

}  // namespace game
