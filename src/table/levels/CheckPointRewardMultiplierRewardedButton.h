#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace engine {
class Label;
}

namespace game {

/// Gives the multiplied checkpoint reward for a watched video.
class CheckPointRewardMultiplierRewardedButton : public RewardedAdButtonBase {
public:
    Ref<Label> MultipleText;
    Ref<GameObject> piggyIcon;
    Action OnRewardedCompleteAction;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnRewardedCompleted() override;
    void HandleRewardClickWithRVAd() override;
    void SendRewardedEvent() override;

private:
    Tween _bounceTween;
};

}  // namespace game
