#pragma once

namespace game {

/// Whether the player is at the tutorial's deal, which is more generous.
bool IsDealTutorial();

/// How many slots a deal serves and how many coins each of them gets.
struct DealCalculations {
    int CalculateSpawnableCoinCount(int freePlaces) const;
    int CalculateAndGetCoinGiveableSlotCount(int availableSlots) const;
};

}  // namespace game
