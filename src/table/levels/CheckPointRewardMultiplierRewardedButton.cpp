#include "table/levels/CheckPointRewardMultiplierRewardedButton.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"
#include "reports/ads/AdsController.h"
#include "reports/analytics/EconomyRecord.h"

namespace game {

void CheckPointRewardMultiplierRewardedButton::OnEnabled() {
    const auto& remote = Remote();
    _bounceTween =
        Tween::ScaleTo(Transform(), 1.075f, 0.75f).Delay(0.6f).Loops(-1, true);  // once it has grown to its size
    MultipleText->SetText("x" + std::to_string(remote.CheckPointRewardMultiplier));
    if (piggyIcon) piggyIcon->SetActive(remote.PiggyBankActive);
}

void CheckPointRewardMultiplierRewardedButton::OnDisabled() {
    _bounceTween.Kill();
    Transform().SetLocalScale(1);
}

void CheckPointRewardMultiplierRewardedButton::HandleRewardClickWithRVAd() {
    SendRewardedPreEvent();
    CheckAndSendRewardedNotReadyEvent();
    if (!CanWatchVideo()) {
        if (Remote().RentAndShuffleWithoutRV) OnRewardedCompleteAction();
        return;
    }
    ShowVideo(std::make_shared<MProductData>(MoneyRecord(ProcessType::Earned, 0)));
}

void CheckPointRewardMultiplierRewardedButton::OnRewardedCompleted() {
    isRewardedCompleted = true;
    SendRewardedEvent();
    OnRewardedCompleteAction();
}

void CheckPointRewardMultiplierRewardedButton::SendRewardedEvent() {
    AdsController::Instance()->AnnounceReward(AdsController::RewardTypes::COINOPEN3XREWARD);
}

}  // namespace game
