#pragma once

#include "core/Engine.h"

namespace game {

/// Opens boosters to the player as he reaches their checkpoints.
class BoosterActivationController : public Singleton<BoosterActivationController> {
public:
    void CheckAndActivateBoosters();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override;
};

}  // namespace game
