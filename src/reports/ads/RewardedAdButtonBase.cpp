#include "reports/ads/RewardedAdButtonBase.h"

#include <stdexcept>

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "engine/ui/Button.h"
#include "reports/ads/AdReports.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"

namespace game {

namespace {

bool IsVideoReady() {
    auto* ads = AdsManager::Instance();
    return ads && ads->IsAdsReady(AdsManager::AdsTypes::REWARD);
}

void Report(const char* type) { ReportAdWatch("RewardedCount", GetSetPlayerDataValues::GetRV_Count(), type); }

}  // namespace

void RewardedAdButtonBase::OnFirstFrame() {
    if (!button) button = Object().Get<Button>();
}

void RewardedAdButtonBase::HandleInteractionOfButton() {
    if (++frameCount <= 60) return;
    frameCount = 0;
    button->SetInteractable(CanWatchVideo());
}

void RewardedAdButtonBase::OnRewardedButtonClicked() {
    if (!GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) HandleRewardClickWithRVAd();
}

void RewardedAdButtonBase::HandleRewardClickWithFree() { throw std::logic_error("this reward is never free"); }

bool RewardedAdButtonBase::CanWatchVideo() const { return IsVideoReady(); }

void RewardedAdButtonBase::ShowVideo(std::shared_ptr<MProductData> record) {
    AdsController::Instance()->ShowRewardedVideo(
        RewardedPlacementName,
        [self = Ref(this), late = LateReward()] {
            if (self)
                self->OnRewardedCompleted();
            else if (late)
                late();
        },
        [self = Ref(this)] {
            if (self) self->OnRewardedClosed();
        },
        std::move(record));
}

void RewardedAdButtonBase::SendRewardedPreEvent() {
    int count = GetSetPlayerDataValues::GetRV_Count();
    _isNewCount = count != lastRewardedCountForEventBase;
    if (!_isNewCount) return;
    lastRewardedCountForEventBase = count;
    Report("RewardedPre");
}

void RewardedAdButtonBase::CheckAndSendRewardedNotReadyEvent() {
    if (_isNewCount && !IsVideoReady()) Report("RewardedNotReady");
}

void RewardedAdButtonBase::Indicate() {
    _indicateTween.Kill();
    Transform().SetLocalScale(1);
    _indicateTween =
        Tween::PunchScale(Transform(), vec3(0.25f), 1, 1, 0.2f).OnComplete([this] { Transform().SetLocalScale(1); });
}

}  // namespace game
