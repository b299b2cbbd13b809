#pragma once

#include "reports/ads/VideoRewardButton.h"

namespace game {

/// One heart for a watched video.
class BuyHeartRewardedButton : public VideoRewardButton {
public:
    BuyHeartRewardedButton()
        : VideoRewardButton(AdsController::RewardTypes::BUYHEART, ItemType::heart, ItemName::heart,
                            &FindCap<RVCapControllerForHeart>) {}

    void OnRewardedButtonClicked() override;

protected:
    void GiveReward() override;
};

}  // namespace game
