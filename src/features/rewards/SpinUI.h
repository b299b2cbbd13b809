#pragma once

#include "kit/QueuedPanel.h"

namespace engine {
class Label;
}

namespace game {

class WatchToWinButton;
class SpinWheel;
struct RVCapEParams;
struct SpinItemInject;

/// The spin wheel's screen: spins, shows the prize, and offers to double it.
class SpinUI : public Singleton<SpinUI, QueuedPanel> {
public:
    SpinUI() : Singleton("SpinUI") {}

    Ref<SpinWheel> Wheel;
    Ref<GameObject> spinAvilableImages;  ///< a row with one sign for each of the day's spins
    Ref<GameObject> freeButton;
    Ref<WatchToWinButton> RewardedButton;
    Ref<Label> RewardedButtonText;
    Ref<Label> RewardedDescriptionText;
    Ref<GameObject> NoThanksButton;

    Ref<GameObject> RewardPanel;
    Ref<GameObject> RewardsParent;  ///< holds the prize
    Ref<WatchToWinButton> spin2XMultiplierButton;
    Ref<GameObject> claimButton;

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    void OnClickFreeSpinButton() { Spin(true); }
    void OnClickClaimButton();

private:
    void Spin(bool isFree);
    void SpinForVideo();
    void OnNewDay();
    void ShowPrize();
    /// Lets it fly to where such things are counted.
    void FlyPrize(const SpinItemInject& prize) const;
    void DoublePrize(const SpinItemInject& prize);
    void ShowButtons();
    void HideButtons();
    void OnRVCapCountChanged(const RVCapEParams* count);
    void ShowSpins(int available, int max);

    int spinnedCount = 0;  // prizes claimed since the screen opened
    Tween claimButtonTween;
};

}  // namespace game
