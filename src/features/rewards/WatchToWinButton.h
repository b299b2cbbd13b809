#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// Does what its owner says for a watched video. The owner reports what came of it.
class WatchToWinButton : public RewardedAdButtonBase {
public:
    explicit WatchToWinButton(AdsController::RewardTypes type, CapFinder cap = nullptr)
        : RewardedAdButtonBase(type, ItemType::currency, ItemName::none, cap) {}

    /// Remembered with the video, so the button can get another one meanwhile.
    std::function<void()> OnGivingReward;
    std::shared_ptr<MProductData> earned;

    void OnEnabled() override;

protected:
    std::function<void()> PromisedReward() override { return OnGivingReward; }
    std::shared_ptr<MProductData> Earned() const override { return earned; }
};

}  // namespace game
