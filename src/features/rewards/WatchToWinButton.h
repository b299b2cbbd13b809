#pragma once

#include "reports/ads/VideoRewardButton.h"

namespace game {

/// Does what its owner says for a watched video. The owner reports what came of it.
class WatchToWinButton : public VideoRewardButton {
public:
    explicit WatchToWinButton(AdsController::RewardTypes type, CapFinder cap = nullptr)
        : VideoRewardButton(type, ItemType::currency, ItemName::none, cap) {}

    Action OnGivingReward;
    std::shared_ptr<MProductData> earned;

    void OnEnabled() override;

protected:
    void GiveReward() override { OnGivingReward(); }
    std::shared_ptr<MProductData> Earned() const override { return earned; }
};

}  // namespace game
