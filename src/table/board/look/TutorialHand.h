#pragma once

#include "core/Engine.h"

namespace game {

/// Shows or hides a pointing hand after some unscaled seconds, in place of what `pending` still waits for.
void ActivateTutorialHand(Tween& pending, const Ref<GameObject>& hand, bool value, float delayTime);

}  // namespace game
