/*
 * Repeats a small scale punch while enabled, after a random delay.
 */
#include "kit/NotificationIndicator.h"

namespace game {

void NotificationIndicator::OnEnabled() {
    _tween.Kill();
    _tween =
        Tween::PunchScale(Transform(), vec3(0.1f), 1, 3, 1).Delay(static_cast<float>(Random::Range(0, 3))).Loops(-1);
}

void NotificationIndicator::OnDisabled() {
    _tween.Kill();
    // A punch stopped halfway would leave the badge at an odd size.
    Transform().SetLocalScale(1);
}

}  // namespace game
