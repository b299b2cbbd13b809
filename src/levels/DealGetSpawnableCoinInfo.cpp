/*
 * Picks the coin value for a dealt group and limits the group's size. Both steps read the current
 * level's caps for its three highest values, so a cap of 0 withholds a value from the choice and
 * also brings its count down to 0.
 */
#include "levels/DealGetSpawnableCoinInfo.h"

#include <algorithm>
#include <array>

#include "board/GameDataContainer.h"
#include "core/GlobalVariables.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Random.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

namespace {

// Below this number the caps of the highest values would leave nothing to deal.
constexpr int kFirstCappedNumber = 5;

/// The largest groups of the last opened value and of the two below it.
std::array<int, 3> HighestValueCaps(const LevelValuesVirtual& level) {
    // Both users rely on this order, from the highest value downwards.
    return {level.LastOpenedCoinDealMaxCount, level.SecondToLastOpenedCoinDealMaxCount, level.ThirdOpenedCoinDealMaxCount};
}

}  // namespace

CoinInfo DealGetSpawnableCoinInfo::CalculateAndGetSpawnableCoinInfo(int index) const {
    const auto& level = *GlobalVariables::CurrentLevelData;
    GameDataContainer& coins = *GameDataContainer::Instance();
    auto candidates = coins.GetNotClosedOpenedCoins();
    if (level.LastOpenedCoinNumber >= kFirstCappedNumber) {
        // Coin indexes start at 0, numbers at 1: with last number 8 the caps apply to indexes 7, 6
        // and 5.
        int highest = level.LastOpenedCoinNumber - 1;
        for (int cap : HighestValueCaps(level)) {
            if (cap == 0) std::erase_if(candidates, [highest](const CoinInfo& coin) { return coin.coinIndex == highest; });
            --highest;
        }
    }
    if (candidates.empty()) return coins.GetNotClosedOpenedFirstCoin();
    // The remainder lets a growing index start over after the last candidate; the empty case has
    // to be handled before it.
    return coins.GetCoinByEnum(candidates[index % candidates.size()].coinIndex);
}

int DealGetSpawnableCoinInfo::CapCount(int value, int count) {
    const auto& level = *GlobalVariables::CurrentLevelData;
    // The distance from the highest value picks the cap: with last number 8, value 6 gives 1, the
    // second cap, while value 4 gives 3 and stays uncapped.
    int belowHighest = level.LastOpenedCoinNumber - 1 - value;
    if (level.LastOpenedCoinNumber >= kFirstCappedNumber) {
        auto caps = HighestValueCaps(level);
        return belowHighest >= 0 && belowHighest < static_cast<int>(caps.size()) ? std::min(count, caps[belowHighest]) : count;
    }
    auto* tutorial = TutorialController::Instance();
    if (tutorial && tutorial->IsCurrentStateValid({TutorialSectionType::TutorialSectionDeal})) return engine::Clamp(count, 0, 3);
    return belowHighest == 0 ? std::min(count, 1) : count;
}

}  // namespace game
