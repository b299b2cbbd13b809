#include "features/rewards/WatchToWinButton.h"

#include "core/GameStateManager.h"

namespace game {

void WatchToWinButton::OnRewardedButtonClicked() {
    if (!GameStateManager::Instance()->CheckGameState(GameStates::TABLE_CHANGING))
        VideoRewardButton::OnRewardedButtonClicked();
}

void WatchToWinButton::OnEnabled() {
    VideoRewardButton::OnEnabled();
    Transform().SetLocalScale(1);
    Tween::PunchScale(Transform(), vec3(0.1f), 0.5f, 3);
}

}  // namespace game
