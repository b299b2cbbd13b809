/*
 * Carries the level record over to the next table: coin values and targets are shifted by the last
 * reached target, and the slots are then filled from the shifted data. The struct holds no state;
 * its methods work on the shared record behind Level(), so shifting the same record twice would
 * add the target twice.
 */
#include "table/flow/NextTableTransition.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/board/SlotController.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/levels/SetSlotValuesForTableCreate.h"

namespace game {

float NextTableTransition::CalculateNextTableRewardAmount() const { return Level().LevelEndMinReward; }

// With a last target of 10, a placed coin of 2 becomes 12, and one of -12 is held at 0. Rainbow
// coins are neither shifted nor counted for the smallest value.
int NextTableTransition::ManipulateCurrentLevelDataForNextLevel(int lastReachedTargetValue, int smallestValue,
                                                                bool changeLastValues) const {
    LevelValuesVirtual& level = Level();
    if (changeLastValues) {
        level.InitialLastOpenedCoinValue = lastReachedTargetValue;
        level.SetLastOpenedCoinNumber(lastReachedTargetValue);
    }
    for (std::size_t i = 0; i < level.SlotInitialDatas.size(); ++i) {
        SlotVirtual& initial = level.SlotInitialDatas[i];
        for (std::size_t j = 0; j < initial.PlacedCoinIndexes.size(); ++j) {
            // A rainbow coin has no value of its own.
            if (initial.CoinUsageTypes[j] == CoinUsageType::Rainbow) continue;
            // Tables from elsewhere may count on a higher last target.
            initial.PlacedCoinIndexes[j] = std::max(initial.PlacedCoinIndexes[j] + lastReachedTargetValue, 0);
            smallestValue = std::min(smallestValue, initial.PlacedCoinIndexes[j]);
        }
        // The live slots get copies of the shifted lists. Slots must have at least as many entries
        // as SlotInitialDatas.
        level.Slots[i].PlacedCoinIndexes = initial.PlacedCoinIndexes;
        level.Slots[i].CoinUsageTypes = initial.CoinUsageTypes;
    }
    return smallestValue;
}

void NextTableTransition::CreateTargetListAndTargetSystem(const std::vector<Target>& targets,
                                                          int lastReachedTargetValue) const {
    std::vector<Target> shifted;
    for (const Target& target : targets)
        shifted.emplace_back(target.targetNumberValue + lastReachedTargetValue, false,
                             target.requiredItemCountForTargetReach);
    LevelValuesVirtual& level = Level();
    level.CurrentTargetIndex = 0;
    // Taken before the list is moved away. An empty target list makes at() throw.
    level.CurrentTarget = shifted.at(0);
    level.TargetList = std::move(shifted);
}

void NextTableTransition::SetNewTableAllValuesToSlotSystem(SlotController& controller) const {
    SetSlotValuesForTableCreate().SetSlotValuesFromInitialSlotDatas(controller);
}

void NextTableTransition::RemoveCoinsFromCoinInfoSystem(int smallestValue) const {
    // A smallest value of 0 switches to a window below the last opened coin: with 20 as the last
    // one, values 0 to 13 are closed. A negative end closes nothing.
    int end = smallestValue == 0 ? Level().LastOpenedCoinNumber - 6 : smallestValue;
    end = std::min(end, Level().GetCoinInfosCount());
    for (int value = 0; value < end; ++value) GameDataContainer::Instance()->SetCloseCoin(value, false);
}

void NextTableTransition::RemoveCoinReferencesFromSlots(const CoinList& coins, SlotController& controller) const {
    for (const Ref<CoinBase>& coin : coins)
        if (coin) coin->RemoveFromSlot(false);
    controller.ReSetAllSlotsIsMergeable();
}

}  // namespace game
