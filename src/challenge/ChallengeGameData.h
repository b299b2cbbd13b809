#pragma once

#include "engine/Record.h"

namespace game {

/// What the challenge mode remembers of the player.
struct ChallengeGameData {
    bool FreeMoveUnLocked = false;
    bool ReverseUnLocked = false;
    FIELDS(FreeMoveUnLocked, ReverseUnLocked)
};

}  // namespace game
