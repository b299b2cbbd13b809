/*
 * Chooses a rewarded button's picture by kind; kinds without one leave it as it is.
 */
#include "reports/ads/RewardedButtonType.h"

#include "engine/ui/Image.h"

namespace game {

void RewardedButtonType::SetRewardedButtonSprite(RewardButtonType kind) {
    std::string picture;
    if (kind == RewardButtonType::Free) picture = freeRewardSprite;
    // The bucket's picture is considered only where the ordinary one is set.
    if (kind == RewardButtonType::WatchAd && !rewardedRewardSprite.empty())
        picture = rewardedRewardSpriteForBucket.empty() ? rewardedRewardSprite : rewardedRewardSpriteForBucket;
    if (!picture.empty()) rewardedButton->SetPicture(picture);
}

}  // namespace game
