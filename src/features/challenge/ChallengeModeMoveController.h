#pragma once

#include "core/Engine.h"

namespace game {

/// Counts the moves of a challenge level down while it is enabled; the last one fails the level.
class ChallengeModeMoveController : public Singleton<ChallengeModeMoveController> {
public:
    int moveLeft = 0;

    void SetMoveLeft(int value);
    void AddMove(int value) { SetMoveLeft(moveLeft + value); }

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnHandleDropCoins();
    void Resubscribe();
};

}  // namespace game
