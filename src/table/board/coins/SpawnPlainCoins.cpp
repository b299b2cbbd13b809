/*
 * Spawns plain coins through the SpawnManager and saves the slot once the spawning is done.
 */
#include "table/board/coins/SpawnPlainCoins.h"

#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotSystem.h"
#include "table/levels/SpawnManager.h"

namespace game {

namespace {

StepSequence SpawnThenSave(Ref<SpawnManager> spawner, Ref<SlotBase> slot, CoinSpawnReason reason, int value,
                           int count) {
    co_await spawner->COR_Spawn(slot->GetAttachedSlotSystem(), CoinUsageType::InGameCoin, reason, value, count, true,
                                "Null");
    // The steps run on the spawner, not on the slot, so the slot may be gone after the wait.
    if (slot) slot->OnSlotSave();
}

}  // namespace

Steps SpawnPlainCoins(SlotBase& slot, CoinSpawnReason reason, int value, int count) {
    SpawnManager* spawner = SpawnManager::Instance();
    return spawner->StartSteps(SpawnThenSave(spawner, &slot, reason, value, count));
}

}  // namespace game
