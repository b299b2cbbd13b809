#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Image;
}

namespace game {

enum class RewardButtonType { Free, WatchAd, SkipIts, None, Money };

/// The picture on a rewarded button. Pictures are given by name; an empty one changes nothing.
class RewardedButtonType : public Component {
public:
    Ref<Image> rewardedButton;
    std::string rewardedRewardSprite;
    std::string rewardedRewardSpriteForBucket;  ///< instead of the former, where there is one
    std::string freeRewardSprite;

    void OnEnabled() override { SetRewardedButtonSprite(RewardButtonType::WatchAd); }
    void SetRewardedButtonSprite(RewardButtonType kind);
};

}  // namespace game
