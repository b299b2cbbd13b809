#pragma once

#include "core/PendingReward.h"
#include "kit/QueuedPanel.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

/// Pays the reward of a real checkpoint, plain or multiplied by a watched video. Until then the reward is only noted as
/// borrowed, and is paid when the game starts next.
class CheckPointPanel : public Singleton<CheckPointPanel, QueuedPanel> {
public:
    Ref<Image> TitleIcon;
    Ref<Label> badgeText;
    Ref<Label> rewardAmountText;
    Ref<Label> piggyBankRewardAmountText;
    Ref<GameObject> rewardTargetIcon;
    Ref<GameObject> piggyBankTargetIcon;
    Ref<GameObject> continueButton;
    Ref<GameObject> get3xButton;
    Ref<GameObject> HomePiggyBank;
    /// Offered once the piggy bank is full.
    Ref<QueuedPanel> PiggyBankPanel;

    void OnEnabled() override;
    void OnDisabled() override;

    /// The reward is the player's from now on, whatever becomes of the panel.
    void PromiseReward(int money, int piggyBankMoney);
    void SetBadgeText(int number);
    void SetRewardValue(int value);
    void SetPiggyBankRewardValue(int value);

    void OnClickClaimButton();
    /// What the watched video gives.
    void GiveMultipliedReward();
    void GivePiggyBankMoney(int multiplier);

private:
    void Pay(int amount, const char* purchaseName, int piggyBankMultiplier);
    void Give(int amount, const char* purchaseName, int piggyBankMultiplier);
    void ShowButtons(bool isShown);
    void OnClosed();
    static Tween CountUp(Ref<Label> label, Ref<GameObject> icon, int amount);
    static bool HasNewSpecialCoin();

    int _rewardAmount = 0;
    int _piggyBankRewardAmount = 0;
    PendingReward _pendingReward;
    bool _isPaid = false;
    Tween _waitForShowButtons, _rewardTween, _piggyBankTween;
};

}  // namespace game
