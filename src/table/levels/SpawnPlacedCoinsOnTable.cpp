/*
 * Fills the slots of a table one after another: start the coins, wait for them, decorate the slot,
 * then make it clickable. Fresh start, restart and checkpoint share Spawn and differ in the slots
 * they read and in whether values are looked up again. The challenge variant has its own loop,
 * because its slots hold stacks with counts and it must gather the counters itself. The coins are
 * made by SpawnManager, and both loops end each slot with Decorate.
 */
#include "table/levels/SpawnPlacedCoinsOnTable.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteTables.h"
#include "table/board/SlotController.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"
#include "table/levels/SpawnManager.h"

namespace game {

namespace {
// Asked again for each coin and once more before decorating, since a slot may change its type
// during the waits.
bool TakesCoins(const SlotSystem& slot) { return slot.IsValidSlotType({SlotType::SlotOpened, SlotType::SlotRentable}); }
}  // namespace

StepSequence SpawnPlacedCoinsOnTable::COR_SpawnPlacedCoins(Ref<SlotController> controller) {
    return Spawn(Level().Slots, controller, false);
}

StepSequence SpawnPlacedCoinsOnTable::COR_SpawnPlacedCoinsFromRestart(Ref<SlotController> controller) {
    return Spawn(Level().SlotInitialDatas, controller, true);
}

StepSequence SpawnPlacedCoinsOnTable::COR_SpawPlacedCoinsFromCheckpoint(Ref<SlotController> controller) {
    return Spawn(Level().SlotInitialDatasForCheckpoint, controller, true);
}

StepSequence SpawnPlacedCoinsOnTable::Spawn(std::vector<SlotVirtual> slots, Ref<SlotController> controller,
                                            bool isRestart) {
    // The shorter list decides: 10 saved slots on a table of 15 fill the first 10.
    std::size_t count = std::min(slots.size(), controller->SlotSystems.size());
    for (std::size_t i = 0; i < count && controller; ++i) {
        const SlotVirtual& source = slots[i];
        Ref<SlotSystem> slot = controller->SlotSystems[i];
        for (std::size_t j = 0; j < source.PlacedCoinIndexes.size() && TakesCoins(*slot); ++j) {
            // A negative value, as rainbow coins have, is passed on without a lookup.
            int value = source.PlacedCoinIndexes[j];
            // A restart has taken the records of the highest values away; asking for the value brings them back.
            if (isRestart && value >= 0) value = GameDataContainer::Instance()->GetCoinByEnum(value).coinIndex;
            // The coins of a slot are started in a row, each with its own steps. cor_SlotOpen
            // keeps the last of them, and the wait below is for that one; a slot without coins
            // leaves the earlier steps there.
            cor_SlotOpen = StartSteps(SpawnManager::Instance()->COR_Spawn(
                slot, source.CoinUsageTypes[j], CoinSpawnReason::ByCreatingLevel, value, 1, false, source.GUIDList[j]));
        }
        co_await cor_SlotOpen;
        // The slot may be gone after the wait; then the whole filling ends.
        if (!slot) co_return;
        if (TakesCoins(*slot))
            Decorate(*controller, static_cast<int>(i), source.BombCoinMoveCounts, source.IcedCoinMoveCounts);
        slot->SlotOpened->SetIsClickable(true);
    }
}

StepSequence SpawnPlacedCoinsOnTable::COR_SpawnChallengeModeCoins(std::vector<SlotScriptable> slots, int slotCount,
                                                                  Ref<SlotController> controller) {
    std::size_t count = std::min({static_cast<std::size_t>(slotCount), slots.size(), controller->SlotSystems.size()});
    for (std::size_t i = 0; i < count; ++i) {
        Ref<SlotSystem> slot = controller->SlotSystems[i];
        std::vector<int> bombCounters, iceCounters;
        for (const PlacedCoinsOnSlot& placed : slots[i].PlacedCoinsOnSlot) {
            if (!TakesCoins(*slot)) break;
            // One counter for each stack, in the order of the stacks, as the spawners expect:
            // bombed with 5, plain, bombed with 8 gives {5, 8}.
            if (placed.coinUsageType == CoinUsageType::BombedCoin) bombCounters.push_back(placed.bombCoinMoveCount);
            if (placed.coinUsageType == CoinUsageType::IcedCoin) iceCounters.push_back(placed.iceCoinMoveCount);
            // The coins of a hidden stack share a fresh id; other kinds get an empty one.
            std::string groupId = placed.coinUsageType == CoinUsageType::HiddenCoin ? Random::Guid() : "";
            cor_SlotOpen = StartSteps(
                SpawnManager::Instance()->COR_Spawn(slot, placed.coinUsageType, CoinSpawnReason::ByCreatingLevel,
                                                    placed.coinIndex, placed.count, false, groupId));
            // Waits after each stack, not once for each slot, so a stack is done before the next
            // one starts.
            co_await cor_SlotOpen;
        }
        if (TakesCoins(*slot)) Decorate(*controller, static_cast<int>(i), bombCounters, iceCounters);
        slot->SlotOpened->SetIsClickable(true);
    }
}

// Needs the coins in their places, because the spawners collect their groups during the call, even
// those that decorate later. Each looks for its own kind and does nothing if the slot has none.
void SpawnPlacedCoinsOnTable::Decorate(SlotController& controller, int slotIndex, const std::vector<int>& bombCounters,
                                       const std::vector<int>& iceCounters) {
    SpawnManager& spawner = *SpawnManager::Instance();
    spawner.SpawnHiddenCoinsQuestionMark->SpawnHiddenCoinsQuestionMarks(controller, slotIndex);
    if (!bombCounters.empty())
        spawner.SpawnBombedCoinsBombIcon->SpawnBombedCoinsBombIcons(controller, slotIndex, bombCounters);
    // Also without counters: an iced group without a cover could never be freed.
    spawner.SpawnIcedCoinMesh->SpawnIcedMesh(controller, slotIndex, iceCounters);
    spawner.SpawnLockedCoinLockIcon->SpawnLockedCoinLockIcons(controller, slotIndex);
    spawner.SpawnStickRope->SpawnRope(controller, slotIndex);
}

}  // namespace game
