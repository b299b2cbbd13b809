#include "table/flow/PulsingButton.h"

namespace game {

// Starts from scale 1 each time, so a pulse cut short doesn't add to the next. An endless one
// stops only through CancelIndicateTween.
void PulsingButton::IndicateBooster(int repeat) {
    CancelIndicateTween();
    _indicateTween = Tween::PunchScale(Transform(), vec3(0.1f), 1, 1, 0.2f);
    _indicateTween.Loops(repeat).OnComplete([this] { Transform().SetLocalScale(1); });
}

void PulsingButton::CancelIndicateTween() {
    _indicateTween.Kill();
    Transform().SetLocalScale(1);
}

}  // namespace game
