/*
 * Gathers the values of the coins that are opened and not closed, lets ChooseDealValue pick one by
 * the slot's position, and returns the coin record of that value.
 */
#include "table/levels/DealGetSpawnableCoinInfo.h"

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/levels/DealRules.h"

namespace game {

CoinInfo DealGetSpawnableCoinInfo::CalculateAndGetSpawnableCoinInfo(int index) const {
    GameDataContainer& coins = *GameDataContainer::Instance();
    std::vector<int> liveValues;
    for (const CoinInfo& coin : coins.GetNotClosedOpenedCoins()) liveValues.push_back(coin.coinIndex);
    return coins.GetCoinByEnum(ChooseDealValue(Level(), liveValues, index));
}

}  // namespace game
