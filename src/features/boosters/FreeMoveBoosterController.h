#pragma once

#include "features/boosters/BoosterController.h"

namespace game {

/// Starts the free move from the booster bar. What it does then is the same in all modes: `FreeMoveControllerChallenge`.
class FreeMoveBoosterController : public Singleton<FreeMoveBoosterController, BoosterController> {
public:
    FreeMoveBoosterController() : Singleton(BoosterTypes::FREE_MOVE) {}

    void Use() override { StartFreeMove(); }
    void Cancel() override;

    void StartFreeMove();

    void OnEnabled() override;
    void OnDisabled() override;
};

}  // namespace game
