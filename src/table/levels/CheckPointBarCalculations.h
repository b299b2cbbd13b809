#pragma once

#include "table/levels/CheckPointInfo.h"

namespace game {

/// How far the checkpoint bar is filled between two real checkpoints.
class CheckPointBarCalculations {
public:
    /// Merges that do not concern the highest value only let the bar creep towards the next coin.
    void CalculateAndSetFillBarValue(const CheckPointInfo& nextReal, const CheckPointInfo& previousReal,
                                     int lastOpenedCoinNumber, int lastOpenedCoinCount, bool realUpdate);

    struct Fill {
        float remaining, total, value, cap;
    };
    static Fill Calculate(const CheckPointInfo& nextReal, const CheckPointInfo& previousReal, int lastOpenedCoinNumber,
                          int lastOpenedCoinCount);

private:
    float _additive = 0;
};

}  // namespace game
