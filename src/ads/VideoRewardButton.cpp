/*
 * Carries a press through to its reward. The press asks AdsController for a video and sends along
 * an economy record of the one item to be earned. When the video has paid, the derived class hands
 * out its thing, the claim is counted against the day's cap, and the reward is announced.
 */
#include "ads/VideoRewardButton.h"

#include <stdexcept>

#include "ads/AdsManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"

namespace game {

VideoRewardButton::VideoRewardButton(AdsController::RewardTypes type, ItemType itemType, ItemName itemName,
                                     const RVCapController::Kind& cap)
    : _type(type), _itemType(itemType), _itemName(itemName), _cap(cap) {
    RewardedPlacementName = EnumName(type);
}

void VideoRewardButton::HandleRewardClickWithFree() { throw std::logic_error("this is never free"); }

void VideoRewardButton::HandleRewardClickWithRVAd() {
    // Both reports come before the test for a ready video, so a press that leads to nothing is
    // reported too.
    SendRewardedPreEvent();
    CheckAndSendRewardedNotReadyEvent();
    auto* ads = AdsManager::Instance();
    if (!ads || !ads->IsAdsReady(AdsManager::AdsTypes::REWARD)) return;
    auto record = std::make_shared<MProductData>();
    record->ProcessType = ProcessType::Earned;
    record->ReceivedList.push_back({_itemType, _itemName, 1, 0, "", "", ""});
    // The callbacks hold a Ref instead of a bare pointer, as the button may be destroyed while the
    // video runs.
    AdsController::Instance()->ShowRewardedVideo(
        RewardedPlacementName, [self = Ref(this)] { self->OnRewardedCompleted(); }, [self = Ref(this)] { self->OnRewardedClosed(); },
        std::move(record));
}

void VideoRewardButton::OnRewardedCompleted() {
    RewardedAdButtonBase::OnRewardedCompleted();
    GiveReward();
    // Throws if the scene has no cap of this kind, so a scene with this button needs one.
    RVCapController::Of(_cap).ClaimReward();
    SendRewardedEvent();
}

void VideoRewardButton::SendRewardedEvent() {
    AdsController::Instance()->RewardType = _type;
    Raise(EventTypes::REWARDED_AD_RECEIVED,
          RewardedAdReceivedEventParameters{std::string(EnumName(_type)), GetSetPlayerDataValues::GetRV_Count()});
}

}  // namespace game
