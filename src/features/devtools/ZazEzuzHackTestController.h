#pragma once

namespace game {

/// Lets testers move the tournament's clocks.
struct ZazEzuzHackTestController {
    static void IncreaseTime();
    static void StartNewRace();
};

}  // namespace game
