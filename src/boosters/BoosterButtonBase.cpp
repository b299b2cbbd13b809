/*
 * Pulses the button's scale, first ending a running pulse and restoring full size, so repeated
 * calls don't add up.
 */
#include "boosters/BoosterButtonBase.h"

namespace game {

void BoosterButtonBase::IndicateBooster(int repeat) {
    _pulse.Kill();
    Transform().SetLocalScale(1);
    _pulse = Tween::PunchScale(Transform(), vec3(0.1f), 1, 1, 0.2f);
    _pulse.Loops(repeat).OnComplete([this] { Transform().SetLocalScale(1); });
}

}  // namespace game
