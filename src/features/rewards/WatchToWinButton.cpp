/*
 * Punches the button's scale whenever it's enabled, starting from 1 each time.
 */
#include "features/rewards/WatchToWinButton.h"

namespace game {

void WatchToWinButton::OnEnabled() {
    RewardedAdButtonBase::OnEnabled();
    Transform().SetLocalScale(1);
    Tween::PunchScale(Transform(), vec3(0.1f), 0.5f, 3);
}

}  // namespace game
