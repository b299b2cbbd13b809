#pragma once

#include "board/SlotInterfaces.h"

namespace game {

class SlotOpened;

/// Coins that lie on a slot behind ice: they become the player's for a watched video.
class CoinOfferWithRewardedAd : public Component {
public:
    CoinList coinList;

    /// Lays an offer onto the slot. So far nothing offers coins.
    static void Offer(SlotOpened& /*slot*/, int /*coinIndex*/, int /*coinCount*/) {}
};

}  // namespace game
