/*
 * Starts the pulse from the hand's first size each time, since hiding it may have stopped the last
 * pulse at a smaller one.
 */
#include "table/board/look/TutorialHandParent.h"

namespace game {

void TutorialHandParent3D::OnEnabled() {
    idleSequenceTween.Kill();
    Transform().SetLocalScale(initialScale);
    idleSequenceTween = Tween::ScaleTo(Transform(), initialScale * 0.85f, 0.5f).Loops(-1, true);
}

}  // namespace game
