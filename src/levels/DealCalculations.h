#pragma once

namespace game {

/// How many slots a deal serves and how many coins each of them gets.
struct DealCalculations {
    int CalculateLowerBound(int freePlaces) const;
    int CalculateHigherBound(int freePlaces) const;
    /// Drawn evenly between the two bounds.
    int CalculateSpawnableCoinCount(int freePlaces) const;
    /// One slot is left out, except in the tutorial's first deal or when there is only one.
    int CalculateAndGetCoinGiveableSlotCount(int availableSlots) const;
};

}  // namespace game
