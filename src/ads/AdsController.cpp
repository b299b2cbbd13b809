#include "ads/AdsController.h"

#include "ads/AdsManager.h"
#include "analytics/EconomyRecord.h"
#include "core/EventTypes.h"
#include "core/events/GameEvents.h"

namespace game {

void AdsController::OnCreated() {
    MouseButtonDownAction = [this] { _idleTimer = 0; };
    IncreaseMergeCounter = [this] { ++_mergeCount; };
}

void AdsController::ShowRewardedVideo(const std::string& placementName, std::function<void()> rewardCompleted,
                                      std::function<void()> rewardClosed, std::shared_ptr<MProductData> record) {
    _rewardedCompletedAction = std::move(rewardCompleted);
    _rewardedClosedAction = std::move(rewardClosed);
    CancelHoldEventParameters drop;
    Raise(EventTypes::CANCEL_HOLD, drop);
    if (auto* ads = AdsManager::Instance())
        ads->ShowAds(AdsManager::AdsTypes::REWARD, placementName, std::move(record));
}

void AdsController::OnGiveRewardedAdReward() {
    // A copy, as the action may ask for the next video.
    if (auto completed = _rewardedCompletedAction) completed();
}

void AdsController::OnRewardedAdDismissed() {
    if (auto closed = _rewardedClosedAction) closed();
}

}  // namespace game
