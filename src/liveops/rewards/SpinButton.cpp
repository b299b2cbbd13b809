#include "liveops/rewards/SpinButton.h"

#include "core/GameStateManager.h"

namespace game {

// The prize is reported when it is known.
void SpinButton::OnRewardedButtonClicked() {
    if (!GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING)) RewardedAdButtonBase::OnRewardedButtonClicked();
}

void SpinButton::OnEnabled() {
    VideoRewardButton::OnEnabled();
    Transform().SetLocalScale(1);
    Tween::PunchScale(Transform(), vec3(0.1f), 0.5f, 3);
}

}  // namespace game
