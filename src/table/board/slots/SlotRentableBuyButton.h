#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// Rents the rentable slot that it lies on: the first time ever for free, later for a watched video.
class SlotRentableBuyButton : public RewardedAdButtonBase {
public:
    SlotRentableBuyButton()
        : RewardedAdButtonBase(AdsController::RewardTypes::RENTSLOT, ItemType::booster, ItemName::rent) {}

    /// The two looks: a free offer and one for a video.
    Ref<GameObject> openPriceText;
    Ref<GameObject> rentRewardButton;

    void OnEnabled() override { ShowPrice(); }
    void OnFirstFrame() override {}
    void HandleInteractionOfButton() override;

    void OnRewardedButtonClicked() override;
    void HandleRewardClickWithFree() override;
    void HandleRewardClickWithRVAd() override;

protected:
    std::function<void()> PromisedReward() override;

private:
    void ShowPrice();
    void Rent(bool rvAdWatched);
};

}  // namespace game
