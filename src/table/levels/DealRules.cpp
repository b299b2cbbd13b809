/*
 * Turns the table's balance numbers into slot counts, group sizes and coin values, without
 * changing any state. Values count from 0 here, so the highest one is LastOpenedCoinNumber - 1.
 * The same three caps serve twice: ChooseDealValue drops a value whose cap is 0, and CapDealCount
 * limits the group of a value that was chosen.
 */
#include "table/levels/DealRules.h"

#include <algorithm>
#include <array>

#include "core/records/LevelValuesVirtual.h"
#include "engine/Random.h"

namespace game {

namespace {

using engine::Clamp;

// Below this number the caps of the highest values would leave nothing to deal.
constexpr int kFirstCappedNumber = 5;

/// The largest groups of the last opened value and of the two below it.
std::array<int, 3> HighestValueCaps(const LevelValuesVirtual& level) {
    return {level.LastOpenedCoinDealMaxCount, level.SecondToLastOpenedCoinDealMaxCount,
            level.ThirdOpenedCoinDealMaxCount};
}

}  // namespace

DealRange FindDealRange(const LevelValuesVirtual& level, int freePlaces, bool isTutorial) {
    int share = freePlaces / (isTutorial ? 2 : 4);
    int lowest = Clamp(Clamp(share, level.MinLowBoundForDealSystem, level.MaxLowBoundForDealSystem),
                       Clamp(freePlaces, 1, level.MaxLowBoundForDealSystem), freePlaces);
    // Adding 3 before the division rounds up: 10 free places give 33 / 4 = 8.
    int threeQuarters = (3 * freePlaces + 3) / 4;
    return {lowest,
            Clamp(threeQuarters, isTutorial ? 4 : level.MinHighBoundForDealSystem, level.MaxHighBoundForDealSystem)};
}

int CountDealtSlots(int availableSlots, bool isTutorial) {
    return isTutorial || availableSlots <= 1 ? availableSlots : availableSlots - 1;
}

int ChooseDealValue(const LevelValuesVirtual& level, const std::vector<int>& liveValues, int position) {
    std::vector<int> candidates = liveValues;
    if (level.LastOpenedCoinNumber >= kFirstCappedNumber) {
        int highest = level.LastOpenedCoinNumber - 1;
        // With LastOpenedCoinNumber 8 the caps belong to the values 7, 6 and 5, in that order.
        for (int cap : HighestValueCaps(level)) {
            if (cap == 0) std::erase(candidates, highest);
            --highest;
        }
    }
    // Returning here also keeps the modulo below from dividing by zero.
    if (candidates.empty()) return liveValues.empty() ? 0 : liveValues.front();
    // With the candidates 0, 1 and 2, position 4 gets 4 % 3 = 1.
    return candidates[position % candidates.size()];
}

int CapDealCount(const LevelValuesVirtual& level, int value, int count, bool isTutorial) {
    // Distance from the highest value, used as index into the caps: with number 8, value 6 gives
    // 1, the second cap. Values three or more below keep their count.
    int belowHighest = level.LastOpenedCoinNumber - 1 - value;
    if (level.LastOpenedCoinNumber >= kFirstCappedNumber) {
        auto caps = HighestValueCaps(level);
        return belowHighest >= 0 && belowHighest < static_cast<int>(caps.size()) ? std::min(count, caps[belowHighest])
                                                                                 : count;
    }
    if (isTutorial) return Clamp(count, 0, 3);
    return belowHighest == 0 ? std::min(count, 1) : count;
}

}  // namespace game
