#pragma once

#include <vector>

namespace game {

struct LevelValuesVirtual;

// What a deal brings, as plain rules over the table's record.

struct DealRange {
    int lowest = 0;
    int highest = 0;
    friend bool operator==(const DealRange&, const DealRange&) = default;
};
/// How many coins a slot with so many free places may get.
DealRange FindDealRange(const LevelValuesVirtual& level, int freePlaces, bool isTutorial);

/// One slot is left out, except in the tutorial's deal or when there is only one.
int CountDealtSlots(int availableSlots, bool isTutorial);

/// The value for the slot at that position of the deal: the live values (lowest first) take turns. The three highest may be
/// withheld by the table's balance; when that leaves none, it is the lowest.
int ChooseDealValue(const LevelValuesVirtual& level, const std::vector<int>& liveValues, int position);

/// The size of a group after the caps for the highest values.
int CapDealCount(const LevelValuesVirtual& level, int value, int count, bool isTutorial);

}  // namespace game
