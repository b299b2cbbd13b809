#pragma once

#include "core/Engine.h"

namespace game {

/// Flies an object in an arc to just above another one, wherever that moves meanwhile.
Tween FlyInArc(GameObject& flyer, GameObject& target, float seconds);

}  // namespace game
