#pragma once

#include "core/Engine.h"

namespace game {

/// The race against other players.
class RaceManager : public Singleton<RaceManager> {
public:
    /// Forgets a race that is going on.
    static void ClearRaceData();
    static bool GetRaceActive();
    /// The player's rank at the last standings, from 1; 0 before there were any.
    static int GetLastOrder();
};

}  // namespace game
