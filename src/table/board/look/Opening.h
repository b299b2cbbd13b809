#pragma once

#include <initializer_list>

#include "core/Engine.h"

namespace game {

/// Scales an object through shares of its present size; it ends in that size when the last share is 1.
Tween PlayOpening(Pose& pose, std::initializer_list<float> shares, float secondsEach = 0.25f);

}  // namespace game
