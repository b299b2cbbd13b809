#pragma once

#include "core/Enumerations.h"
#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// Uses a booster at once for a watched video. It can be pressed while the booster's own button shows; when that is gone by
/// the time the video comes, the booster is the player's to keep.
class BoosterButton_RewardedBase : public RewardedAdButtonBase {
public:
    explicit BoosterButton_RewardedBase(BoosterTypes type);

protected:
    bool CanWatchVideo() const override;
    std::function<void()> PromisedReward() override;

private:
    BoosterTypes _booster;
};

}  // namespace game
