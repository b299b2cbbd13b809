#include "table/levels/DealCalculations.h"

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Random.h"
#include "table/flow/PlayerActions.h"
#include "table/levels/DealRules.h"

namespace game {

void DealCalculations::Begin() {
    // Only the tutorial asks for a deal before it lets the player merge.
    isTutorialDeal = MayPlayer(PlayerAction::Deal) && !MayPlayer(PlayerAction::Merge);
}

int DealCalculations::CalculateSpawnableCoinCount(int freePlaces) const {
    DealRange range = FindDealRange(Level(), freePlaces, isTutorialDeal);
    return engine::Random::Range(range.lowest, range.highest + 1);
}

int DealCalculations::CalculateAndGetCoinGiveableSlotCount(int availableSlots) const {
    return CountDealtSlots(availableSlots, isTutorialDeal);
}

}  // namespace game
