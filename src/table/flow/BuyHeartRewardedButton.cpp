/*
 * Offers a video for one heart, but doesn't start it when the hearts are full.
 */
#include "table/flow/BuyHeartRewardedButton.h"

#include "table/flow/HeartController.h"
#include "table/flow/HeartRewards.h"

namespace game {

void BuyHeartRewardedButton::OnRewardedButtonClicked() {
    if (!HeartController::Instance()->IsHeartFull()) RewardedAdButtonBase::OnRewardedButtonClicked();
}

std::function<void()> BuyHeartRewardedButton::PromisedReward() {
    // The button may be gone when the reward comes. The heart is still given, and
    // HeartController's position serves as the starting point instead.
    return [self = Ref(this)] {
        const Component& from = self ? static_cast<Component&>(*self) : *HeartController::Instance();
        GivePurchasedHearts(from.Transform(), 1, HeartCountChangeType::Reward, GainedType::RV);
        if (self) self->Object().SetActive(false);
    };
}

}  // namespace game
