#pragma once

#include "reports/ads/VideoRewardButton.h"

namespace game {

struct BoosterKind;

/// Gives one booster of the kind that the buy panel sells for a watched video.
class BuyBoosterWithRVButton : public VideoRewardButton {
public:
    BuyBoosterWithRVButton();

    void SetBooster(const BoosterKind& kind);
    /// Whether videos may be watched for that kind today.
    bool IsAllowed() const;
    void OnRewardedButtonClicked() override;

protected:
    void GiveReward() override;
    std::function<void()> LateReward() const override;

private:
    const BoosterKind* _kind;
};

}  // namespace game
