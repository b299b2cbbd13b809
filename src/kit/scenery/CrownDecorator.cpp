/*
 * Swings the object between its starting height and 7.5 units above it, restarting from the bottom
 * on each enabling.
 */
#include "kit/scenery/CrownDecorator.h"

namespace game {

void CrownDecorator::OnEnabled() {
    constexpr float kHeight = 7.5f;
    vec3 position = Transform().LocalPosition();
    Transform().SetLocalPosition({position.x, localYPosition, position.z});
    crownTween.Kill();
    crownTween = Tween::LocalMoveAxisTo(Transform(), 1, localYPosition + kHeight, 0.75f).Loops(-1, true);
}

}  // namespace game
