#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

class SlotRentable;

/// Rents the rentable slot that it lies on: the first time ever for free, later for a watched video.
class SlotRentableBuyButton : public RewardedAdButtonBase {
public:
    /// The two looks: a free offer and one for a video.
    Ref<GameObject> openPriceText;
    Ref<GameObject> rentRewardButton;

    void OnEnabled() override { ShowPrice(); }
    void OnFirstFrame() override {}
    void HandleInteractionOfButton() override;

    void OnRewardedButtonClicked() override;
    void OnRewardedCompleted() override;
    void HandleRewardClickWithFree() override;
    void HandleRewardClickWithRVAd() override;
    void SendRewardedEvent() override;

private:
    void ShowPrice();
    void Rent(bool rvAdWatched);
};

}  // namespace game
