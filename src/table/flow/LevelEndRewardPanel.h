#pragma once

#include "core/PendingReward.h"
#include "kit/QueuedPanel.h"

namespace engine {
class Label;
}

namespace game {

/// Pays the reward for a completed table.
class LevelEndRewardPanel : public Singleton<LevelEndRewardPanel, QueuedPanel> {
public:
    LevelEndRewardPanel() : Singleton("LevelEndRewardPanel") {}

    /// Where the paid coins fly from.
    Ref<GameObject> noThanksVirtualMoneySpawnPoint;
    Ref<Label> CoinRewardValueText;

    void OnEnabled() override;

    /// The reward is the player's from now on, whether the panel opens or not.
    void SetCoinRewardAmount(float value);
    /// Pays once for each opening, and closes.
    void OnClickContinueButton();

private:
    float _coinRewardAmount = 0;
    PendingReward _pendingReward;
    bool _isOnContinueButtonClicked = false;
};

}  // namespace game
