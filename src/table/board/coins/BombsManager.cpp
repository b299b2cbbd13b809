/*
 * Handles the two stages of a bomb that goes off. When it is fired, the manager picks a target
 * group, sends the bomb there and replaces the coins it was chained to with plain ones. When it
 * explodes, the target coins are removed and the slots that lost them are closed up and saved.
 * _bombsInFlight links both stages by spreading bombs over different targets.
 */
#include "table/board/coins/BombsManager.h"

#include <algorithm>

#include "core/events/GameEvents.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/SpawnPlainCoins.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

namespace {

// Coins go back to a pool: one that left the table may already lie elsewhere as another coin.
bool LiesOnTable(const Ref<CoinBase>& coin) { return coin && coin->MemberOfSlotPlacePoint; }

// Call only for a coin that passes LiesOnTable, since the place point is dereferenced.
SlotBase* SlotOf(const CoinBase& coin) { return coin.MemberOfSlotPlacePoint->Object().GetInParent<SlotBase>(); }

std::vector<CoinList> AllGroups(const SlotController& slots) {
    std::vector<CoinList> groups;
    for (const auto& slot : slots.SlotSystems)
        if (auto* coins = slot->CurrentActiveSlot ? slot->CurrentActiveSlot->As<ICoinTransfer>() : nullptr)
            std::ranges::move(coins->GetAllCoinBundles(), std::back_inserter(groups));
    return groups;
}

// An empty group gives -1.
int HighestValue(const CoinList& group) {
    int highest = -1;
    for (const auto& coin : group) highest = std::max(highest, coin->coinIndex);
    return highest;
}

}  // namespace

std::vector<CoinList> BombTargets(std::vector<CoinList> groups) {
    // One plain coin is enough to keep a mixed group; groups without any are dropped.
    std::erase_if(groups, [](const CoinList& group) {
        return std::ranges::none_of(group,
                                    [](const auto& coin) { return coin->coinUsageType == CoinUsageType::InGameCoin; });
    });
    std::ranges::stable_sort(groups, [](const CoinList& a, const CoinList& b) {
        // Value decides before size: groups of value 5 with 3 coins, 7 with 2 and 5 with 6 come
        // out as 7 with 2, 5 with 6, 5 with 3.
        return std::pair(HighestValue(a), a.size()) > std::pair(HighestValue(b), b.size());
    });
    return groups;
}

void BombsManager::OnEnabled() {
    Subscribe(EventTypes::BOMB_MOVE_TO_TARGET, this, &BombsManager::OnBombMoveToTarget);
    Subscribe(EventTypes::BOMB_EXPLODE, this, &BombsManager::OnBombExplode);
}

void BombsManager::OnDisabled() {
    Unsubscribe(EventTypes::BOMB_MOVE_TO_TARGET, this, &BombsManager::OnBombMoveToTarget);
    Unsubscribe(EventTypes::BOMB_EXPLODE, this, &BombsManager::OnBombExplode);
}

void BombsManager::OnBombMoveToTarget(const BombCoinMoveToTargetEventParameters& fired) {
    SlotController* slots = TableManager::GetSlotsInPlay();
    if (!slots || !fired.bombIcon) return;
    BombController& bomb = *fired.bombIcon;
    SlotBase& origin = *fired.bombCoinsSlot;
    bomb.ActivationRemainingMoveText(false);
    if (auto* bombs = origin.As<IBombInSlot>()) bombs->RemoveBombFromList(&bomb);
    // The bomb moves under the slots object, so it no longer hangs on the chained coins that are
    // destroyed below.
    bomb.SetParent(&slots->Object());

    const auto targets = BombTargets(AllGroups(*slots));
    if (!targets.empty()) {
        // With 3 targets, successive bombs take 0, 1 and 2, and a fourth wraps round to 0.
        const CoinList& target = targets[_bombsInFlight % targets.size()];
        SlotBase* slot = SlotOf(*target.front());
        // The fate is marked before the save, so the slot is saved with these coins already
        // doomed, although they lie there until the bomb lands.
        for (const auto& coin : target) coin->Fate = CoinFate::Vanishes;
        slot->OnSlotSave();
        StartSteps(bomb.MoveToTarget(&origin, slot, target, bombMoveToTargetTimer));
        bomb.ReleaseChaings();
        ++_bombsInFlight;
    }

    CoinList chained = fired.bombAttachedCoins;
    std::erase_if(chained, [](const auto& coin) { return !LiesOnTable(coin); });
    if (chained.empty()) return;
    // Read before the loop destroys the coins; the first one sets the value for all replacements.
    const int value = chained.front()->coinIndex;
    for (const auto& coin : chained) {
        coin->RemoveFromSlot(false);
        coin->Object().Destroy();
    }
    // Runs after the old coins have left their places. As many plain coins come back as were still
    // on the table.
    SpawnPlainCoins(origin, CoinSpawnReason::RevertByBomb, value, static_cast<int>(chained.size()));
}

void BombsManager::OnBombExplode(const BombExplodeEventParameters& explosion) {
    // The group may have been moved during the flight: every slot that loses coins closes its gaps.
    std::vector<Ref<SlotBase>> hit{explosion.explodedSlot};
    for (const auto& coin : explosion.DestroyableCoinList) {
        // A coin that left the table during the flight is skipped, as it may already be in use
        // elsewhere.
        if (!LiesOnTable(coin)) continue;
        // The slot is found through the place point, so this must come before RemoveFromSlot.
        Ref<SlotBase> slot = SlotOf(*coin);
        if (std::ranges::find(hit, slot) == hit.end()) hit.push_back(slot);
        coin->RemoveFromSlot(false);
        coin->DestroySequence();
    }
    // The slide waits one frame's time. The list is captured by value because it outlives this
    // handler, and each slot is tested again when the call runs.
    Tween::DelayedCall(Time::Delta(), [hit] {
        for (const auto& slot : hit)
            if (auto* coins = slot ? slot->As<ISlideCoinInSlot>() : nullptr) coins->SlideAllCoinsToBack();
    });
    if (auto* merge = explosion.explodedSlot ? explosion.explodedSlot->As<IMerge>() : nullptr) merge->IsMergeableSlot();
    _bombsInFlight = 0;
    if (explosion.bombOriginSlot) explosion.bombOriginSlot->OnSlotSave();
    for (const auto& slot : hit)
        if (slot) slot->OnSlotSave();
    Raise(EventTypes::BOMB_EXPLODED, BombExplodedEventParameters{explosion.explodedSlot});
}

}  // namespace game
