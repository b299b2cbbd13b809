#pragma once

#include "core/Enumerations.h"
#include "reports/ads/VideoRewardButton.h"

namespace game {

class BoosterButtonBase;

/// Uses a booster at once for a watched video. It can be pressed while the booster's own button shows.
class BoosterButton_RewardedBase : public VideoRewardButton {
public:
    explicit BoosterButton_RewardedBase(BoosterTypes type);

protected:
    bool CanWatchVideo() const override { return FindBooster() && VideoRewardButton::CanWatchVideo(); }
    void GiveReward() override;

private:
    BoosterButtonBase* FindBooster() const;

    BoosterTypes _booster;
};

}  // namespace game
