/*
 * Declares a rewarded video button whose promised reward is the checkpoint panel's multiplied
 * payout.
 */
#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace engine {
class Label;
}

namespace game {

/// Gives the multiplied checkpoint reward for a watched video.
class CheckPointRewardMultiplierRewardedButton : public RewardedAdButtonBase {
public:
    CheckPointRewardMultiplierRewardedButton()
        : RewardedAdButtonBase(AdsController::RewardTypes::COINOPEN3XREWARD, ItemType::currency, ItemName::money) {}

    Ref<Label> MultipleText;
    // May be left unset, as OnEnabled checks it first. MultipleText has no such check and must be
    // set.
    Ref<GameObject> piggyIcon;

    void OnEnabled() override;
    void OnDisabled() override;
    void HandleRewardClickWithRVAd() override;

protected:
    std::function<void()> PromisedReward() override;
    std::shared_ptr<MProductData> Earned() const override {
        return EarnedRecord(ItemType::currency, ItemName::money, 0);
    }

private:
    // Loops without end, so OnDisabled has to kill it.
    Tween _bounceTween;
};

}  // namespace game
