#include "table/flow/BuyHeartRewardedButton.h"

#include "table/flow/HeartController.h"
#include "table/flow/HeartRewards.h"

namespace game {

void BuyHeartRewardedButton::OnRewardedButtonClicked() {
    if (!HeartController::Instance()->IsHeartFull()) VideoRewardButton::OnRewardedButtonClicked();
}

void BuyHeartRewardedButton::GiveReward() {
    GivePurchasedHearts(Transform(), 1, HeartCountChangeType::Reward, GainedType::RV);
    Object().SetActive(false);
}

}  // namespace game
