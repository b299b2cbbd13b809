#pragma once

namespace game {

/// Lets testers move a race's clocks.
struct RaceInfoPanels {
    static void ForwardNextRaceOffer();
    static void ForwardRaceTime(int minutes);
};

}  // namespace game
