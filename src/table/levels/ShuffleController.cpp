#include "table/levels/ShuffleController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/Shuffle.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/CurrentTable.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/levels/CoinsReOrganizationController.h"
#include "table/levels/DealGetSpawnableCoinInfo.h"
#include "table/levels/LevelUpPointsController.h"
#include "table/levels/SpawnManager.h"

namespace game {

namespace {

using Planner = CoinsReOrganizationController;

/// However a shuffle ends, the other actions are free again.
class ShufflingState {
public:
    ShufflingState() : _rules(ControlAndCheckManager::Instance()) { _rules->IsShuffling = true; }
    ~ShufflingState() { End(); }
    ShufflingState(const ShufflingState&) = delete;
    void End() {
        if (_rules) _rules->IsShuffling = false;
        _rules = {};
    }

private:
    Ref<ControlAndCheckManager> _rules;
};

std::vector<int> ReadIceCounters(const std::vector<Ref<SlotSystem>>& slots) {
    std::vector<int> counters;
    for (const auto& slot : slots)
        for (const auto& ice : slot->SlotOpened->GetIcedCoinMeshList())
            if (ice) counters.push_back(ice->GetMergeCounter());
    return counters;
}

void ClearSlots(const SlotController& controller) {
    for (const auto& slot : controller.SlotSystems) {
        if (slot->GetSlotType() == SlotType::SlotOpened) slot->SlotOpened->DestroyAllAttachedCoins();
        slot->SlotOpened->ClearIcedCoinMeshList();
    }
}

Planner::Groups PlanGroups(Planner::Groups groups, int mergeableSlotPercent) {
    const bool hasBoosters = Remote().InGameBoostersActive;
    groups = hasBoosters ? Planner::ReOrganizeCoins(std::move(groups), CurrentTable::GetOpenedSlotCount(),
                                                    {.maxMergeableSlotPercent = mergeableSlotPercent})
                         : Planner::ThinOut(std::move(groups));
    Planner::ClampIngameCoinCount(groups, hasBoosters, GetSetPlayerDataValues::GetLastOpenedCoinNumber());
    return groups;
}

bool HasRoomFor(const SlotSystem& slot, const PlacedCoinsOnSlot& group) {
    if (slot.SlotOpened->GetSlotPlacePointsCount() == 0) return false;
    bool isSimple = group.coinUsageType == CoinUsageType::InGameCoin || group.coinUsageType == CoinUsageType::Rainbow;
    return isSimple || slot.SlotOpened->GetEmptySlotPlacePointCount() >= 2;
}

/// Hidden coins never lie on top: a live value, as a deal would bring it, covers them.
int ChooseCoverValue() {
    const auto live = GameDataContainer::Instance()->GetNotClosedOpenedCoins();
    if (live.empty()) return 0;
    int index = live[static_cast<std::size_t>(Random::Range(0, static_cast<int>(live.size()) - 1))].coinIndex;
    return DealGetSpawnableCoinInfo().CalculateAndGetSpawnableCoinInfo(index).coinIndex;
}

}  // namespace

void ShuffleController::ShuffleButtonClicked(int mergeableSlotPercent, ShuffleLocation shuffleLocation,
                                             bool rvAdWatched) {
    // A video may end when the player has left the table.
    if (!ControlAndCheckManager::Instance()->IsShuffling && TableManager::Instance()->GetCurrentActiveTable())
        StartSteps(ShuffleSequence(mergeableSlotPercent, shuffleLocation, rvAdWatched));
}

StepSequence ShuffleController::ShuffleSequence(int mergeableSlotPercent, ShuffleLocation shuffleLocation,
                                                bool rvAdWatched) {
    Raise(EventTypesBooster::BOOSTER_SHUFFLE_STARTED);
    ShufflingState shuffling;
    Ref<SlotController> controller = TableManager::Instance()->GetCurrentActiveTable()->GetSlotController();
    std::vector<Ref<SlotSystem>> slots;
    Planner::Groups groups;
    for (SlotSystem* slot : controller->DetectNotCoinOfferedSlotSystemOnSlotOpened()) {
        slots.emplace_back(slot);
        for (auto& group : slot->SlotOpened->GetAllCoinBundleInfos()) groups.push_back(std::move(group));
    }
    const std::vector<int> iceCounters = ReadIceCounters(slots);
    ClearSlots(*controller);
    groups = PlanGroups(std::move(groups), mergeableSlotPercent);
    Shuffle::ShuffleList(slots, 2 * static_cast<int>(slots.size()));

    for (std::size_t i = 0; i < groups.size() && !slots.empty(); ++i) {
        const Ref<SlotSystem>& slot = slots[i % slots.size()];
        if (!slot) co_return;  // the player has left the table
        if (HasRoomFor(*slot, groups[i])) co_await SpawnGroup(slot, groups[i]);
    }
    if (!controller) co_return;
    SpawnIngameElemetVisuals(*controller, iceCounters);
    controller->FetchSaveableSlotsList();
    co_await Seconds(0.5f);

    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
    shuffling.End();
    Raise(EventTypesBooster::BOOSTER_SHUFFLE_ENDED);
    if (shuffleLocation == ShuffleLocation::Shuffle) {
        Raise(EventTypes::SHUFFLE_COMPLETE, ShuffleCompleteEventParameters{rvAdWatched});
        co_return;
    }
    // Nobody pays for a board that is stuck again.
    LevelUpPointsController::RelieveStuckBoard();
}

StepSequence ShuffleController::SpawnGroup(Ref<SlotSystem> slot, PlacedCoinsOnSlot group) {
    SpawnManager& spawner = *SpawnManager::Instance();
    co_await spawner.COR_Spawn(slot, group.coinUsageType, CoinSpawnReason::ByShuffle, group.coinIndex, group.count,
                               false, group.guiid);
    if (group.coinUsageType != CoinUsageType::HiddenCoin) co_return;
    co_await spawner.COR_Spawn(slot, CoinUsageType::InGameCoin, CoinSpawnReason::ByShuffle, ChooseCoverValue(), 1,
                               false, "Null");
}

void ShuffleController::SpawnIngameElemetVisuals(SlotController& slotController, const std::vector<int>& iceCounters) {
    SpawnManager& spawner = *SpawnManager::Instance();
    for (std::size_t i = 0; i < slotController.SlotSystems.size(); ++i) {
        if (!slotController.SlotSystems[i]->IsValidSlotType({SlotType::SlotOpened, SlotType::SlotRentable})) continue;
        int index = static_cast<int>(i);
        spawner.SpawnHiddenCoinsQuestionMark->SpawnHiddenCoinsQuestionMarks(slotController, index);
        if (!iceCounters.empty())
            spawner.SpawnIcedCoinMesh->SpawnIcedMesh(slotController, index, iceCounters[i % iceCounters.size()]);
        spawner.SpawnStickRope->SpawnRope(slotController, index);
    }
}

}  // namespace game
