#pragma once

#include "reports/ads/AdsController.h"
#include "reports/ads/RVCapControllers.h"
#include "reports/ads/RewardedAdButtonBase.h"
#include "reports/analytics/EconomyRecord.h"

namespace game {

/// A button that gives one thing for a watched video, as often a day as its cap allows (always without a cap).
class VideoRewardButton : public RewardedAdButtonBase {
public:
    VideoRewardButton(AdsController::RewardTypes type, ItemType itemType, ItemName itemName, CapFinder cap = nullptr);

    void OnEnabled() override { frameCount = 60; }  // so that the first frame looks whether a video is ready
    void OnRewardedCompleted() override;
    void HandleRewardClickWithRVAd() override;
    void SendRewardedEvent() override { AdsController::Instance()->AnnounceReward(_type); }

protected:
    virtual void GiveReward() = 0;
    /// Another thing of the same type is given from now on.
    void SetReward(AdsController::RewardTypes type, ItemName itemName, CapFinder cap);
    bool CanWatchVideo() const override;
    /// What the reports of the video say that it earns; none for a mere chance.
    virtual std::shared_ptr<MProductData> Earned() const { return EarnedRecord(_itemType, _itemName); }

private:
    AdsController::RewardTypes _type;
    ItemType _itemType;
    ItemName _itemName;
    CapFinder _cap;
};

}  // namespace game
