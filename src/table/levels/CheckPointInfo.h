#pragma once

namespace game {

/// A checkpoint: reached with `PointNumber` plain coins of the face `CoinNumber` on the table, that being the highest face.
struct CheckPointInfo {
    int CoinNumber = 0;
    int PointNumber = 0;
    bool IsRealCheckPoint = false;

    friend bool operator==(const CheckPointInfo&, const CheckPointInfo&) = default;
};

}  // namespace game
