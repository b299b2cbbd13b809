#pragma once

#include "table/board/coins/CoinBase.h"

namespace game {

/// A see-through coin that shows what the player would get. The place that it lies on stays free for other coins.
class CoinOfferTransparent final : public CoinBase {
public:
    CoinOfferTransparent() : CoinBase(CoinUsageType::TransparentForAdsCoin) {}

    void SetAllValuesOfCoin(int value) override;
    /// Flies from a piece of the user interface into its place.
    void SettleDownSpawnedOfferCoin(Ref<GameObject> targetPoint, float delayToMove, float duration);
    bool HasSettled() const { return _hasSettled; }

    void PullFromPool() override;

    /// The ice over the offered coins lies on one of them. It shows when the coin has settled.
    Ref<GameObject> label;

protected:
    void DropDecorations() override;

private:
    Tween _flight;
    bool _hasSettled = false;
};

}  // namespace game
