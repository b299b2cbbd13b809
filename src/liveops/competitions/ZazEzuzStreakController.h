#pragma once

#include "core/Engine.h"

namespace game {

/// Counts the tournament's streaks of wins and of failures.
class ZazEzuzStreakController : public Singleton<ZazEzuzStreakController> {
public:
    int WinstreakId = 0;
    int WinstreakLevel = 0;
    int FailstreakId = 0;
    int FailstreakLevel = 0;
};

}  // namespace game
