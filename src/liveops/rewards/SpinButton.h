#pragma once

#include "ads/VideoRewardButton.h"

namespace game {

/// Lets the wheel spin again, or doubles its prize, for a watched video.
class SpinButton : public VideoRewardButton {
public:
    explicit SpinButton(AdsController::RewardTypes type, CapFinder cap = nullptr)
        : VideoRewardButton(type, ItemType::spin, ItemName::spin, cap) {}

    Action OnGivingReward;

    void OnRewardedButtonClicked() override;
    void OnEnabled() override;

protected:
    void GiveReward() override { OnGivingReward(); }
};

}  // namespace game
