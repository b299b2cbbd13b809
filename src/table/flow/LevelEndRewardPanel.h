#pragma once

#include "kit/CanvasPanelBase.h"

namespace engine {
class Label;
}

namespace game {

/// Pays the reward for a completed table.
class LevelEndRewardPanel : public Singleton<LevelEndRewardPanel, CanvasPanelBase> {
public:
    /// Where the paid coins fly from.
    Ref<GameObject> noThanksVirtualMoneySpawnPoint;
    Ref<Label> CoinRewardValueText;

    void OnEnabled() override;

    void SetCoinRewardAmount(float value);
    /// Pays once for each opening, and closes.
    void OnClickContinueButton();

private:
    float _coinRewardAmount = 0;
    bool _isOnContinueButtonClicked = false;
};

}  // namespace game
