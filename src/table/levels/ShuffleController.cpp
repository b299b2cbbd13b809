/*
 * Runs a shuffle as a sequence of steps: it collects the coin groups from the slots, empties the
 * board, plans new groups and deals them to the slots in a new order. The deal is settled before
 * the first wait; after that the coins arrive one batch after another. Since the player may leave
 * the table during a wait, references are tested again afterwards. While it runs, a flag in
 * ControlAndCheckManager keeps a second shuffle from starting. A shuffle from another place than
 * the shuffle button also owes a relief of the stuck board, which is given at the end.
 */
#include "table/levels/ShuffleController.h"

#include <algorithm>
#include <iterator>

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
#include "table/board/look/VanishingCoin.h"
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
    // Lives as a local of the sequence, so the flag falls on an early co_return too.
    ShufflingState() : _rules(ControlAndCheckManager::Instance()) { _rules->IsShuffling = true; }
    ~ShufflingState() { End(); }
    ShufflingState(const ShufflingState&) = delete;
    void End() {
        if (_rules) _rules->IsShuffling = false;
        // Dropping the reference makes a second End do nothing. The sequence calls End before it
        // raises its last events, and the destructor must not clear the flag of a shuffle that
        // started in the meantime.
        _rules = {};
    }

private:
    Ref<ControlAndCheckManager> _rules;
};

std::vector<int> ReadIceCounters(const std::vector<Ref<SlotSystem>>& slots) {
    std::vector<int> counters;
    for (const auto& slot : slots)
        std::ranges::copy(slot->GetSlotValues().IcedCoinMoveCounts, std::back_inserter(counters));
    return counters;
}

/// The counters from before a shuffle go to the slots in turn.
int IceCounterFor(int slotIndex, const std::vector<int>& counters) {
    // With counters 3 and 5, slot 4 gets 3 and slot 5 gets 5. The empty case has to be caught
    // first, as the remainder would divide by zero.
    return counters.empty() ? GlobalVariables::InitialMeshMergeCounterValue
                            : counters[static_cast<std::size_t>(slotIndex) % counters.size()];
}

void ClearSlots(const SlotController& controller) {
    for (const auto& slot : controller.SlotSystems) {
        if (slot->GetSlotType() == SlotType::SlotOpened) {
            // The vanishing look is made from the coins themselves, so it must come before they
            // are destroyed.
            for (const auto& coin : slot->SlotOpened->GetAllAttachedCoins()) ShowVanishing(*coin);
            slot->SlotOpened->DestroyAllAttachedCoins();
        }
        slot->SlotOpened->ClearIcedCoinMeshList();
    }
}

// The percentage matters just while boosters are active; otherwise the groups are thinned out. The
// clamp comes last in both cases, so it works on the groups that will be dealt.
Planner::Groups PlanGroups(Planner::Groups groups, int mergeableSlotPercent) {
    const bool hasBoosters = Remote().InGameBoostersActive;
    groups = hasBoosters ? Planner::ReOrganizeCoins(std::move(groups), CurrentTable::GetOpenedSlotCount(),
                                                    {.maxMergeableSlotPercent = mergeableSlotPercent})
                         : Planner::ThinOut(std::move(groups));
    Planner::ClampIngameCoinCount(groups, hasBoosters, GetSetPlayerDataValues::GetLastOpenedCoinNumber());
    return groups;
}

bool HasRoomFor(const SlotOpened& slot, const PlacedCoinsOnSlot& group) {
    const int places = slot.GetSlotPlacePointsCount();
    if (places == 0) return false;
    // Plain and rainbow groups may go to a slot however full it is, as long as it has places at
    // all. Other kinds need two free ones: with 10 places and 9 coins a hidden group is refused,
    // since DealOut puts a cover on top of it.
    bool isSimple = group.coinUsageType == CoinUsageType::InGameCoin || group.coinUsageType == CoinUsageType::Rainbow;
    return isSimple || places - static_cast<int>(slot.GetOpenedSlotInfo().GUUIDList.size()) >= 2;
}

/// Hidden coins never lie on top: a live value, as a deal would bring it, covers them.
int ChooseCoverValue() {
    const auto live = GameDataContainer::Instance()->GetNotClosedOpenedCoins();
    // Without a live coin there is nothing to draw from, so the cover gets value 0.
    if (live.empty()) return 0;
    int index = live[static_cast<std::size_t>(Random::Range(0, static_cast<int>(live.size()) - 1))].coinIndex;
    return DealGetSpawnableCoinInfo().CalculateAndGetSpawnableCoinInfo(index).coinIndex;
}

struct DealtCoins {
    Ref<SlotSystem> slot;
    std::shared_ptr<AwaitedCoins> coins;
};

/// Each group in turn is the next slot's own from now on; the coins may come later.
std::vector<DealtCoins> DealOut(const Planner::Groups& groups, const std::vector<Ref<SlotSystem>>& slots,
                                const SlotController& controller, const std::vector<int>& iceCounters) {
    std::vector<DealtCoins> dealt;
    for (std::size_t i = 0; i < groups.size() && !slots.empty(); ++i) {
        const PlacedCoinsOnSlot& group = groups[i];
        // Five groups on three slots go to 0, 1, 2, 0, 1. A group without room is passed over, and
        // the next group still goes to the next slot.
        const Ref<SlotSystem>& slot = slots[i % slots.size()];
        if (!HasRoomFor(*slot->SlotOpened, group)) continue;
        const auto give = [&](AwaitedCoins coins) {
            // Await registers the coins with the slot at once; the pair is kept so that the
            // sequence can spawn them later.
            dealt.push_back({slot, slot->SlotOpened->Await(std::move(coins))});
        };
        // The controller's index, not the position in the shuffled list: SpawnIngameElemetVisuals
        // looks up the ice counter by the same index, so coin and mesh get the same number.
        const int index = controller.GetSlotSystemIndexByGivenSlotSystem(slot.Get());
        const bool isIced = group.coinUsageType == CoinUsageType::IcedCoin;
        give({group.coinUsageType, group.coinIndex, group.guiid, group.count,
              isIced ? IceCounterFor(index, iceCounters) : 0});
        // Given right after the hidden group and to the same slot, so that the cover is spawned
        // after the coins that it hides.
        if (group.coinUsageType == CoinUsageType::HiddenCoin)
            give({CoinUsageType::InGameCoin, ChooseCoverValue(), "Null", 1});
    }
    return dealt;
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
    // Must be read before ClearSlots, which takes the iced coins off the board.
    const std::vector<int> iceCounters = ReadIceCounters(slots);
    ClearSlots(*controller);
    groups = PlanGroups(std::move(groups), mergeableSlotPercent);
    // The deal follows this list in turn, so its order decides which slot gets which group.
    Shuffle::ShuffleList(slots, 2 * static_cast<int>(slots.size()));

    // No wait lies between emptying the board and this point, so the sequence never pauses on a
    // board without owners for its coins.
    const std::vector<DealtCoins> dealt = DealOut(groups, slots, *controller, iceCounters);
    // The new board is the player's in the frame in which he pays for it.
    if (shuffleLocation != ShuffleLocation::Shuffle) _owesWayOn = true;
    controller->FetchSaveableSlotsList();

    for (const DealtCoins& one : dealt) {
        if (!one.slot) co_return;  // the player has left the table
        // Each batch is awaited before the next begins. Any of these waits can outlast the table,
        // hence the test at the head of the loop and the one after it.
        co_await SpawnManager::Instance()->SpawnAwaited(one.slot, one.coins, CoinSpawnReason::ByShuffle, false);
    }
    if (!controller) co_return;
    // Comes after the last batch, so that marks, ice and ropes are made for coins that have
    // arrived. The list is fetched a second time for the same reason.
    SpawnIngameElemetVisuals(*controller, iceCounters);
    controller->FetchSaveableSlotsList();
    co_await Seconds(0.5f);

    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
    // Ended by hand, not left to the destructor, so that listeners to the events below already
    // find the other actions free.
    shuffling.End();
    Raise(EventTypesBooster::BOOSTER_SHUFFLE_ENDED);
    if (shuffleLocation == ShuffleLocation::Shuffle)
        Raise(EventTypes::SHUFFLE_COMPLETE, ShuffleCompleteEventParameters{rvAdWatched});
    // Does nothing after a shuffle by the button, unless an earlier sequence broke off while it
    // still owed the relief.
    GiveOwedWayOn();
}

void ShuffleController::GiveOwedWayOn() {
    if (!_owesWayOn) return;
    LevelUpPointsController::RelieveStuckBoard();
    // Cleared after the relief is done; if that throws, the debt remains for the next call.
    _owesWayOn = false;
}

void ShuffleController::SpawnIngameElemetVisuals(SlotController& slotController, const std::vector<int>& iceCounters) {
    SpawnManager& spawner = *SpawnManager::Instance();
    for (std::size_t i = 0; i < slotController.SlotSystems.size(); ++i) {
        // Opened and rentable slots alone can get these visuals. The index still counts the
        // skipped slots, as it must match the controller's list.
        if (!slotController.SlotSystems[i]->IsValidSlotType({SlotType::SlotOpened, SlotType::SlotRentable})) continue;
        int index = static_cast<int>(i);
        spawner.SpawnHiddenCoinsQuestionMark->SpawnHiddenCoinsQuestionMarks(slotController, index);
        spawner.SpawnIcedCoinMesh->SpawnIcedMesh(slotController, index, IceCounterFor(index, iceCounters));
        spawner.SpawnStickRope->SpawnRope(slotController, index);
    }
}

}  // namespace game
