#pragma once

#include "core/Engine.h"

namespace game {

/// The player's hearts.
class HeartController : public Singleton<HeartController> {
public:
    int currentHeartAmount = 0;
};

}  // namespace game
