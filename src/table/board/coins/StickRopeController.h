#pragma once

#include "core/Engine.h"

namespace game {

/// The rope around a group of sticked coins.
class StickRopeController : public Component {
public:
    void Destroy() { Object().Destroy(); }
};

}  // namespace game
