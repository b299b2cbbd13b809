/*
 * Chains one scaling step per share, each measured from the size that the object has when
 * PlayOpening is called.
 */
#include "table/board/look/Opening.h"

namespace game {

Tween PlayOpening(Pose& pose, std::initializer_list<float> shares, float secondsEach) {
    const vec3 size = pose.LocalScale();
    Tween opening = Tween::Sequence();
    for (float share : shares) opening.Append(Tween::ScaleTo(pose, size * share, secondsEach));
    return opening;
}

}  // namespace game
