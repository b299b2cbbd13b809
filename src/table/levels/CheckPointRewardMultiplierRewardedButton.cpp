/*
 * Pulses while it is shown, displays the remotely configured multiplier and leaves the payout
 * itself to the checkpoint panel.
 */
#include "table/levels/CheckPointRewardMultiplierRewardedButton.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"
#include "table/levels/CheckPointPanel.h"

namespace game {

void CheckPointRewardMultiplierRewardedButton::OnEnabled() {
    RewardedAdButtonBase::OnEnabled();
    const auto& remote = Remote();
    _bounceTween =
        Tween::ScaleTo(Transform(), 1.075f, 0.75f).Delay(0.6f).Loops(-1, true);  // once it has grown to its size
    MultipleText->SetText("x" + std::to_string(remote.CheckPointRewardMultiplier));
    if (piggyIcon) piggyIcon->SetActive(remote.PiggyBankActive);
}

void CheckPointRewardMultiplierRewardedButton::OnDisabled() {
    _bounceTween.Kill();
    // A killed tween leaves the button at whatever size it had reached, up to 1.075, so the next
    // pulse would start from there.
    Transform().SetLocalScale(1);
}

void CheckPointRewardMultiplierRewardedButton::HandleRewardClickWithRVAd() {
    // Decided before the base class handles the click, so that nothing this call changes can alter
    // the answer.
    const bool needsNoVideo = !CanWatchVideo() && Remote().RentAndShuffleWithoutRV;
    RewardedAdButtonBase::HandleRewardClickWithRVAd();
    if (needsNoVideo) PromisedReward()();
}

std::function<void()> CheckPointRewardMultiplierRewardedButton::PromisedReward() {
    return [] { CheckPointPanel::Instance()->GiveMultipliedReward(); };
}

}  // namespace game
