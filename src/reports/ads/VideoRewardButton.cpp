/*
 * Joins one reward to a watched video and an optional daily cap. A press shows the video only
 * while it may be watched; completion gives the reward, counts it against the cap and then
 * announces it.
 */
#include "reports/ads/VideoRewardButton.h"

namespace game {

VideoRewardButton::VideoRewardButton(AdsController::RewardTypes type, ItemType itemType, ItemName itemName,
                                     CapFinder cap)
    : _type(type), _itemType(itemType), _itemName(itemName), _cap(cap) {
    RewardedPlacementName = EnumName(type);
}

void VideoRewardButton::SetReward(AdsController::RewardTypes type, ItemName itemName, CapFinder cap) {
    _type = type;
    _itemName = itemName;
    _cap = cap;
}

bool VideoRewardButton::CanWatchVideo() const {
    return RewardedAdButtonBase::CanWatchVideo() && (!_cap || _cap()->HasVideoLeft());
}

void VideoRewardButton::HandleRewardClickWithRVAd() {
    SendRewardedPreEvent();
    CheckAndSendRewardedNotReadyEvent();
    if (CanWatchVideo()) ShowVideo(Earned());
}

void VideoRewardButton::OnRewardedCompleted() {
    RewardedAdButtonBase::OnRewardedCompleted();
    GiveReward();
    // Without a cap nothing is counted.
    if (_cap) _cap()->ClaimReward();
    SendRewardedEvent();
}

}  // namespace game
