#pragma once

#include "core/Engine.h"

namespace game {

/// The race against other players.
class RaceManager : public Singleton<RaceManager> {
public:
    /// Forgets a race that is going on.
    static void ClearRaceData();
};

}  // namespace game
