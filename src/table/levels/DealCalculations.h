#pragma once

namespace game {

/// How many slots a deal serves and how many coins each of them gets.
struct DealCalculations {
    /// The tutorial's deal is more generous.
    bool isTutorialDeal = false;

    /// Call it before a deal is announced: the tutorial's step ends with that.
    void Begin();
    int CalculateSpawnableCoinCount(int freePlaces) const;
    int CalculateAndGetCoinGiveableSlotCount(int availableSlots) const;
};

}  // namespace game
