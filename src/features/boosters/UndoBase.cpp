/*
 * Records the table as a list of slot values and rebuilds it from the newest record. GoBack takes
 * that record off the history and goes through the slots by index: a slot that was open becomes so
 * again, then come its wooden cover, its coins and last their decorations. Coins that already
 * match stay, others are removed or spawned anew. GoBack needs a table in play and at least one
 * saved step.
 */
#include "features/boosters/UndoBase.h"

#include <algorithm>

#include "core/GameStateManager.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/board/slots/SlotWood.h"
#include "table/levels/SpawnManager.h"

namespace game {

void UndoBase::SaveLastStep() {
    Steps.push_back(GetLastStep());
    // One step is added per call, so dropping one is enough: with a capacity of 10, the eleventh
    // step pushes out the first.
    if (Steps.size() > _capacity) Steps.erase(Steps.begin());
}

StepData UndoBase::GetLastStep() {
    StepData step;
    if (const SlotController* slots = TableManager::GetSlotsInPlay())
        for (const auto& slot : slots->SlotSystems) step.SlotDatas.push_back(slot->GetSlotValues());
    return step;
}

namespace {

struct SavedCoin {
    CoinUsageType kind;
    int value;
    std::string group;
};

bool IsRetired(const SavedCoin& coin) {
    // Challenges have values of their own.
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) return false;
    return coin.kind == CoinUsageType::InGameCoin && GameDataContainer::Instance()->IsRetired(coin.value);
}

// Values that were retired since stay away: nothing could merge them any more.
std::vector<SavedCoin> ReadCoins(const SlotVirtual& slot) {
    std::vector<SavedCoin> coins;
    // The three lists run in parallel, with entry i of each describing the same coin.
    for (std::size_t i = 0; i < slot.PlacedCoinIndexes.size(); ++i)
        coins.push_back({slot.CoinUsageTypes[i], slot.PlacedCoinIndexes[i], slot.GUIDList[i]});
    // Coins above a retired one move down: 4, 5, 6 with 5 retired is read as 4, 6. The positions
    // in RestoreCoins count only the coins that are left.
    std::erase_if(coins, IsRetired);
    return coins;
}

bool IsSame(const CoinBase& coin, const SavedCoin& saved) {
    if (coin.coinIndex != saved.value || coin.coinUsageType != saved.kind) return false;
    // For in-game coins value and kind are enough. Other kinds must also belong to the same group,
    // or the coin is replaced.
    return saved.kind == CoinUsageType::InGameCoin || coin.guiid == saved.group;
}

void RemoveCoin(CoinSlot& slot, SlotPlacePoint& place) {
    CoinBase* coin = place.GetAttachedCoin();
    // Bomb and lock icons are taken off the slot's lists while the coin is still there to name
    // them; afterwards the lists would keep icons of a coin that is gone.
    if (auto* bombed = dynamic_cast<IBombedCoin*>(coin)) slot.RemoveBombFromList(bombed->GetAttachedBombIcon());
    auto* locked = dynamic_cast<ILockedCoin*>(coin);
    if (auto* locks = locked ? slot.As<ILockInSlot>() : nullptr)
        locks->RemoveLockFromList(locked->GetAttachedLockedIcon());
    place.DestroyCoinForMerge();
}

void RestoreCoins(SlotSystem& system, CoinSlot& slot, const SlotVirtual& before) {
    const std::vector<SavedCoin> coins = ReadCoins(before);
    const PointList places = slot.GetSlotPlacePoints();
    SpawnManager& spawner = *SpawnManager::Instance();
    // Goes from the lowest place up, so that the places below are filled before the next coin is
    // spawned. With 3, 5 on the table and 3, 3, 7 saved, the first coin stays, the 5 gives way to
    // a 3 and the 7 is added. Places beyond the saved coins are emptied.
    for (std::size_t k = 0; k < places.size(); ++k) {
        CoinBase* coin = places[k]->GetAttachedCoin();
        const bool hadCoin = k < coins.size();
        if (coin && hadCoin && IsSame(*coin, coins[k])) continue;
        if (coin) RemoveCoin(slot, *places[k]);
        // A single coin comes at once, and takes the lowest free place, which is this one.
        if (hadCoin)
            spawner.StartSteps(spawner.COR_Spawn(&system, coins[k].kind, CoinSpawnReason::ByCreatingLevel,
                                                 coins[k].value, 1, true, coins[k].group));
    }
}

void Decorate(SlotController& table, int index, const SlotVirtual& before) {
    SpawnManager& spawner = *SpawnManager::Instance();
    spawner.SpawnHiddenCoinsQuestionMark->SpawnHiddenCoinsQuestionMarks(table, index);
    if (!before.BombCoinMoveCounts.empty())
        spawner.SpawnBombedCoinsBombIcon->SpawnBombedCoinsBombIcons(table, index, before.BombCoinMoveCounts);
    spawner.SpawnLockedCoinLockIcon->SpawnLockedCoinLockIcons(table, index);
    spawner.SpawnStickRope->SpawnRope(table, index);
    spawner.SpawnIcedCoinMesh->SpawnIcedMesh(table, index, before.IcedCoinMoveCounts);
}

void RestoreSlot(SlotController& table, int index, const SlotVirtual& before) {
    SlotSystem& system = *table.SlotSystems[static_cast<std::size_t>(index)];
    if (before.slotType == SlotType::SlotOpened && system.GetSlotType() != SlotType::SlotOpened) {
        // In a challenge nobody bought the slot: it was cleared.
        system.ChangeSlotType(SlotType::SlotOpened, true,
                              GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE));
        system.SlotOpened->SetIsClickable(true);
    }
    // Asked for only now, because the change of type above can give the slot another active part.
    auto* slot = dynamic_cast<CoinSlot*>(system.GetCurrentActiveSlot());
    // Types that still differ mean that the slot wasn't open in the saved step; its coins are then
    // left as they are.
    if (!slot || before.slotType != system.GetSlotType()) return;
    if (!before.SlotWoodList.empty()) {
        // The coins go before the wood is put back. RestoreCoins then finds empty places and fills
        // them only with what was saved.
        for (const auto& place : PointList(slot->GetSlotPlacePoints()))
            if (place->GetAttachedCoin()) RemoveCoin(*slot, *place);
        system.SlotOpened->SlotWood->UpdateWoodList(*system.SlotOpened, before.SlotWoodList);
    }
    RestoreCoins(system, *slot, before);
    Decorate(table, index, before);
}

}  // namespace

void UndoBase::GoBack() {
    // Moved out before the pop, as the step is still needed for the whole loop below.
    const StepData step = std::move(Steps.back());
    Steps.pop_back();
    SlotController& table = *TableManager::GetSlotsInPlay();
    // Only slots that both sides have are restored: a step of 10 slots on a table of 15 leaves the
    // last five alone.
    const std::size_t count = std::min(step.SlotDatas.size(), table.SlotSystems.size());
    for (std::size_t i = 0; i < count; ++i) RestoreSlot(table, static_cast<int>(i), step.SlotDatas[i]);
    // Waits for the end of the loop, so that the merge state follows from the restored coins of
    // all slots.
    table.ReSetAllSlotsIsMergeable();
    table.HasAnyMergeableSlotSystems();
    // Slots save themselves when something happens to them; a mixture of old and new ones would double coins or lose them.
    table.FetchSaveableSlotsList();
}

}  // namespace game
