#pragma once

#include "table/board/SlotInterfaces.h"

namespace game {

class SlotOpened;

/// Coins that lie on a slot behind ice: they become the player's for a watched video. Its object is the button over them.
class CoinOfferWithRewardedAd : public Component {
public:
    CoinList coinList;

    /// Lays an offer onto the slot. Nothing happens when it lacks the free places.
    static void Offer(SlotOpened& slot, int coinIndex, int coinCount);
    /// Takes the coins and the button away.
    void Remove();
};

}  // namespace game
