/*
 * Runs an endless six-second loop while enabled: a half turn with growth to 1.15 times the size,
 * then a half turn back to it.
 */
#include "kit/scenery/CircularWaweDecorator.h"

namespace game {

void CircularWaweDecorator::OnEnabled() {
    circularWaveTween.Kill();
    circularWaveTween = Tween::Sequence();
    for (float scale : {localScale * 1.15f, localScale}) {
        circularWaveTween.Append(Tween::RotateBy(Transform(), {0, 0, 180}, 3).Ease(Ease::Linear));
        // Scaling takes half of the turn's three seconds, so the size rests for the other half.
        circularWaveTween.Join(Tween::ScaleTo(Transform(), scale, 1.5f));
    }
    circularWaveTween.Loops(-1);
}

void CircularWaweDecorator::OnDisabled() {
    circularWaveTween.Kill();
    Transform().SetLocalScale(1);
    Transform().SetLocalEulerAngles(vec3(0));
}

}  // namespace game
