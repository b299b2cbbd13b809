#pragma once

#include "table/board/coins/CoinBase.h"

namespace game {

class SlotBase;

/// Rainbow coins take the value of the coins they meet.
class RainbowTransferController : public Component {
public:
    /// After a completed move of `group` onto `places` of the slot `to`.
    StepSequence CheckRainbowCoins(CoinList group, PointList places, Ref<SlotBase> to);
    /// Rainbow coins of one slot become plain ones of that value.
    StepSequence ConvertGroup(CoinList coins, Ref<SlotBase> to, int value);

private:
    /// Rainbow coins right below a group that arrived take its value, one after the other.
    StepSequence ConvertBelow(Ref<SlotBase> to, CoinList arrived, int budget);
};

}  // namespace game
