#pragma once

#include "core/PendingReward.h"
#include "kit/CanvasPanelBase.h"

namespace engine {
class Label;
}

namespace game {

/// Shown when a challenge level is won. It leads back to the calendar, which has rewards of its own; without a calendar the
/// level pays money.
class ChallengeModeLevelComplete : public Singleton<ChallengeModeLevelComplete, CanvasPanelBase> {
public:
    ChallengeModeLevelComplete() : Singleton("ChallengeModeLevelComplete") {}

    Ref<Label> rewardMoneyAmountText;
    Ref<GameObject> coinRewardTransform;  ///< the reward, from where its coins fly

    void SetRewardMoneyAmountTextValue(int amount);
    /// The money is the player's from now on, whether the panel opens or not.
    void PromiseReward(int amount);
    void OnClickContinueButton();

private:
    void PayReward(int amount);

    PendingReward _pendingReward;
};

}  // namespace game
