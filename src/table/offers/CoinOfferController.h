#pragma once

#include "core/Saved.h"

namespace game {

class SlotOpened;
struct CheckAndOfferCoinEventParameters;

/// After a move, now and then offers more of the coins that were moved, for a watched video.
class CoinOfferController : public Singleton<CoinOfferController> {
public:
    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override { LayPaidCoins(nullptr); }

    /// The coins of a watched video. They come to the slot where they were offered, or to where there is room for them; a
    /// player who has left the table, or filled it, gets them when they find a place.
    void GivePaidCoins(int value, int count, const SlotOpened* offeredOn);

private:
    void OnCheckAndOfferCoin(const CheckAndOfferCoinEventParameters& move);
    void OnTableBegun() { _isTableBuilt = false; }
    void OnTableBuilt() { _isTableBuilt = true; }
    void LayPaidCoins(const SlotOpened* offeredOn);

    bool _isTableBuilt = false;
    Saved<int> _paidCount{"PaidCoins_Count"}, _paidValue{"PaidCoins_Value"};
};

}  // namespace game
