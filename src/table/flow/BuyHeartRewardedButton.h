/*
 * Ties the rewarded video button to the heart reward and its own cap, while the click test and the
 * gift are overridden here.
 */
#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// One heart for a watched video.
class BuyHeartRewardedButton : public RewardedAdButtonBase {
public:
    BuyHeartRewardedButton()
        : RewardedAdButtonBase(AdsController::RewardTypes::BUYHEART, ItemType::heart, ItemName::heart,
                               &FindCap<RVCapControllerForHeart>) {}

    void OnRewardedButtonClicked() override;

protected:
    std::function<void()> PromisedReward() override;
};

}  // namespace game
