#pragma once

namespace game {

/// Lets testers move the tournament's clocks and score.
struct ZazEzuzHackTestController {
    static void IncreaseScore(int value);
    static void IncreaseTime();
    static void StartNewRace();
};

}  // namespace game
