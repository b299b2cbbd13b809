/*
 * Offers one heart for a video: clicks are passed on only while the hearts aren't full, and the
 * button hides once the heart is given.
 */
#include "flow/BuyHeartRewardedButton.h"

#include "flow/HeartController.h"
#include "flow/HeartRewards.h"

namespace game {

void BuyHeartRewardedButton::OnRewardedButtonClicked() {
    if (!HeartController::Instance()->IsHeartFull()) VideoRewardButton::OnRewardedButtonClicked();
}

void BuyHeartRewardedButton::GiveReward() {
    GivePurchasedHearts(Transform(), 1, HeartCountChangeType::Reward, GainedType::RV);
    Object().SetActive(false);
}

}  // namespace game
