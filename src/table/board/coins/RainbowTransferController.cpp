/*
 * Turns rainbow coins into plain ones of a neighbour's value after a move. CheckRainbowCoins looks
 * at the group that moved: if it is of another kind and landed on rainbow coins, ConvertBelow
 * handles those; if it is a rainbow group on a coin that can give a value, ConvertGroup handles
 * the group. Both take rainbow coins out before they spawn plain ones, then retest the merges and
 * raise the events. As coroutines they take their arguments by value and test the slot again after
 * each wait.
 */
#include "table/board/coins/RainbowTransferController.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/coins/SpawnPlainCoins.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotPlacePoint.h"

namespace game {

namespace {

void TakeRainbowCoin(CoinBase& coin) {
    if (auto* rainbow = dynamic_cast<IRainbowCoin*>(&coin)) rainbow->Destroying();
    coin.RemoveFromSlot(false);
    coin.DestroySequence();
}

void RetestMerges() {
    if (SlotController* slots = TableManager::GetSlotsInPlay()) {
        slots->ReSetAllSlotsIsMergeable();
        slots->HasAnyMergeableSlotSystems();
    }
}

void Announce() {
    Raise(EventTypesInGameElements::RainbowCoinsConverted);
    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

}  // namespace

StepSequence RainbowTransferController::CheckRainbowCoins(CoinList group, PointList places, Ref<SlotBase> to) {
    std::erase_if(group, [](const auto& coin) { return !coin; });
    auto* points = to ? to->As<IPointsInSlot>() : nullptr;
    auto* transfer = to ? to->As<ICoinTransfer>() : nullptr;
    if (!points || !transfer || group.empty()) co_return;

    // Needs at least one place. An index of 0 means that there is no place below the group, so
    // both branches stop at 0 or less.
    const int firstPlace = points->GetIndexOfSlotPlacePoint(places.front().Get());
    if (group.front()->coinUsageType != CoinUsageType::Rainbow) {
        const CoinUsageType rainbow[]{CoinUsageType::Rainbow};
        if (transfer->SpesificCoinCount(rainbow) == 0 || firstPlace <= 0) co_return;
        if (auto top = transfer->GetLastOrderCoinBundle(); top && !top->empty())
            co_await ConvertBelow(to, std::move(*top), firstPlace);
        co_return;
    }

    if (points->IsEmptyAllSlots() || firstPlace <= 0) co_return;
    const CoinBase* below = points->GetSpesificSlotPlacePointByGivenIndex(firstPlace - 1)->GetAttachedCoin();
    if (!below || !TraitsOf(below->coinUsageType).givesValueToRainbows) co_return;
    const int value = below->coinIndex;
    // Coins that no longer lie on one of the places of this move are left alone.
    std::erase_if(group, [&](const auto& coin) {
        return std::ranges::find(places, coin->MemberOfSlotPlacePoint) == places.end();
    });
    co_await ConvertGroup(std::move(group), to, value);
}

// Walks down from the place under the first arrived coin and stops at one that is empty or not
// rainbow. With that coin at place 4 and a budget of 4 it can reach 3, 2, 1 and 0; if 1 holds a
// plain coin, only 3 and 2 are converted. Merges are retested after each coin, the events come
// once at the end.
StepSequence RainbowTransferController::ConvertBelow(Ref<SlotBase> to, CoinList arrived, int budget) {
    const int value = arrived.front()->coinIndex;
    int place = to->As<IPointsInSlot>()->GetIndexOfSlotPlacePoint(arrived.front()->GetMemberOfSlotPlacePoint()) - 1;
    for (; budget > 0 && place >= 0; --budget, --place) {
        CoinBase* coin = to->As<IPointsInSlot>()->GetSpesificSlotPlacePointByGivenIndex(place)->GetAttachedCoin();
        if (!coin || coin->coinUsageType != CoinUsageType::Rainbow) break;
        TakeRainbowCoin(*coin);
        co_await SpawnPlainCoins(*to, CoinSpawnReason::RevertByRainbowCoin, value, 1);
        if (!to) co_return;
        RetestMerges();
    }
    Announce();
}

// Expects no null coins; CheckRainbowCoins drops them beforehand. The whole group is replaced
// together, so the merges are retested only once.
StepSequence RainbowTransferController::ConvertGroup(CoinList coins, Ref<SlotBase> to, int value) {
    const int count = static_cast<int>(coins.size());
    for (const auto& coin : coins) TakeRainbowCoin(*coin);
    co_await SpawnPlainCoins(*to, CoinSpawnReason::RevertByRainbowCoin, value, count);
    if (!to) co_return;
    RetestMerges();
    Announce();
}

}  // namespace game
