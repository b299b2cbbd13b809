#pragma once

#include "core/Engine.h"

namespace game {

struct CheckAndOfferCoinEventParameters;

/// After a move, now and then offers more of the coins that were moved, for a watched video.
class CoinOfferController : public Component {
public:
    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnCheckAndOfferCoin(const CheckAndOfferCoinEventParameters& move);
};

}  // namespace game
