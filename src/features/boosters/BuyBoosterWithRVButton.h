#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

struct BoosterKind;

/// Gives one booster of the kind that the buy panel sells for a watched video.
class BuyBoosterWithRVButton : public RewardedAdButtonBase {
public:
    BuyBoosterWithRVButton();

    void SetBooster(const BoosterKind& kind);
    /// Whether videos may be watched for that kind today.
    bool IsAllowed() const;
    void OnRewardedButtonClicked() override;

protected:
    std::function<void()> PromisedReward() override;

private:
    const BoosterKind* _kind;
};

}  // namespace game
