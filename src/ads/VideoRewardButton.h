#pragma once

#include "ads/AdsController.h"
#include "ads/RVCapController.h"
#include "ads/RewardedAdButtonBase.h"
#include "analytics/EconomyRecord.h"

namespace game {

/// A button that gives one thing for a watched video, some times a day.
class VideoRewardButton : public RewardedAdButtonBase {
public:
    VideoRewardButton(AdsController::RewardTypes type, ItemType itemType, ItemName itemName, const RVCapController::Kind& cap);

    void OnEnabled() override { frameCount = 60; }  // so that the first frame looks whether a video is ready
    void OnRewardedButtonClicked() override { HandleRewardClickWithRVAd(); }
    void OnRewardedCompleted() override;
    void HandleRewardClickWithFree() override;
    void HandleRewardClickWithRVAd() override;
    void SendRewardedEvent() override;

protected:
    virtual void GiveReward() = 0;

private:
    AdsController::RewardTypes _type;
    ItemType _itemType;
    ItemName _itemName;
    const RVCapController::Kind& _cap;
};

}  // namespace game
