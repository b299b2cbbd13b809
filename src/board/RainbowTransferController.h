#pragma once

#include <vector>

#include "board/CoinBase.h"

namespace game {

class SlotBase;

/// Rainbow coins take the value of the coins they meet.
class RainbowTransferController : public Component {
public:
    /// After a completed move of `group` onto `places` of the slot `to`.
    StepSequence CheckRainbowCoins(CoinList group, std::vector<Ref<SlotPlacePoint>> places, Ref<SlotBase> from, Ref<SlotBase> to);

private:
    StepSequence CheckAndDestroyRainbowCoins(Ref<SlotBase> to, CoinList arrived, int budget);
    StepSequence DestroyAndSpawnCoins(CoinList coins, Ref<SlotBase> to, int value, int count);
    void Announce(SlotBase* to);
};

}  // namespace game
