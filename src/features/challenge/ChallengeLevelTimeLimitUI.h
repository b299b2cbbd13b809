#pragma once

#include "kit/CanvasPanelBase.h"

namespace engine {
class Label;
}

namespace game {

/// Tells how much time there is for a level. The clock starts when the player goes on.
class ChallengeLevelTimeLimitUI : public Singleton<ChallengeLevelTimeLimitUI, CanvasPanelBase> {
public:
    ChallengeLevelTimeLimitUI() : Singleton("ChallengeLevelTimeLimitUI") {}

    Ref<Label> completeTimerText;
    Ref<GameObject> timerTransformPoint;  ///< from where a clock flies to the counter
    Ref<GameObject> continueButton;       ///< comes when the table is filled

    void SetCompleteTimerText(float seconds);
    void OnClickContinueButton();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnChallengeLevelInitialized();

    Tween _pulse;
};

}  // namespace game
