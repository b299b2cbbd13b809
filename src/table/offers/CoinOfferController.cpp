/*
 * Offers extra coins after a move and hands out the ones that were paid for. A move event leads to
 * an offer if the moved coins are among the newest values and the offer timer has run out. Paid
 * coins are first recorded as a debt, and LayPaidCoins tries each frame to settle it. The table
 * events keep it from laying coins while a table is being set up.
 */
#include "table/offers/CoinOfferController.h"

#include <algorithm>
#include <tuple>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/ads/AdsController.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"

namespace game {

namespace {

// Offers begin once number 7 is opened.
constexpr int kLastNumberWithoutOffers = 6;
constexpr int kOfferedCoins = 3;

/// The highest value instead of one that the table doesn't have yet, or no longer.
int ValueOnTable(int value) {
    const LevelValuesVirtual& level = Level();
    // Values count from zero and numbers from one: with 10 opened last, the highest value is 9,
    // and both a closed value 2 and a value 11 become 9. The bound is tested before the list is
    // read.
    const bool isRetired = value < level.GetCoinInfosCount() && level.CoinInfos[value].HasClosed;
    return isRetired || value >= level.LastOpenedCoinNumber ? level.LastOpenedCoinNumber - 1 : value;
}

/// The wanted slot, else one with such coins on top, else the emptiest; null when none has room.
SlotOpened* FindRoom(int value, int count, const SlotOpened* wanted) {
    SlotOpened* best = nullptr;
    auto rank = [&](const SlotOpened& slot) {
        const SlotPlacePoint* top = slot.GetLastFullSlotPlacePoint();
        // Tuples compare from left to right: for three coins, a slot with the same coin on top and
        // 3 free places beats one with 5 free places and another coin. The wanted slot is only
        // compared by address, so null simply matches none.
        return std::tuple(&slot == wanted, top && top->GetAttachedCoin()->GetCoinIndex() == value,
                          slot.GetEmptySlotPlacePointCount());
    };
    for (const SlotSystem* system : TableManager::GetNormalSlots()->GetAllOpenedSlots()) {
        SlotOpened& slot = *system->SlotOpened;
        if (slot.GetEmptySlotPlacePointCount() < count || slot.GetIsMerging()) continue;
        if (!best || rank(slot) > rank(*best)) best = &slot;
    }
    return best;
}

}  // namespace

void CoinOfferController::OnEnabled() {
    Subscribe(EventTypes::CHECK_AND_OFFERCOIN, this, &CoinOfferController::OnCheckAndOfferCoin);
    Subscribe(EventTypes::GAME_INITIALIZATION_START, this, &CoinOfferController::OnTableBegun);
    Subscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &CoinOfferController::OnTableBuilt);
}

void CoinOfferController::OnDisabled() {
    Unsubscribe(EventTypes::CHECK_AND_OFFERCOIN, this, &CoinOfferController::OnCheckAndOfferCoin);
    Unsubscribe(EventTypes::GAME_INITIALIZATION_START, this, &CoinOfferController::OnTableBegun);
    Unsubscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &CoinOfferController::OnTableBuilt);
}

void CoinOfferController::OnCheckAndOfferCoin(const CheckAndOfferCoinEventParameters& move) {
    const int lastOpened = Level().LastOpenedCoinNumber;
    if (lastOpened <= kLastNumberWithoutOffers || !AdsController::Instance()->IsMaxCoinOfferTimerCompleted()) return;
    if (!move.to || move.selectedFromCoinBundle.empty() || !move.selectedFromCoinBundle.front()) return;
    auto* slot = move.to->As<ICoinOffer>();
    auto* places = move.to->As<IPointsInSlot>();
    if (!slot || !places) return;

    const int value = move.selectedFromCoinBundle.front()->GetCoinIndex();
    // With 10 opened last, value 9 is the last one, and value 8 counts only with the extended
    // setting.
    const bool isLastValue = lastOpened == value + 1;
    const bool isSecondValue = lastOpened == value + 2 && Remote().CoinOfferExtended;
    if (!isLastValue && !isSecondValue) return;
    // Comes before the test for room, so it also happens when the slot gets no new offer.
    slot->DeleteVirtualCoinOfferReward();
    if (places->GetEmptySlotPlacePointCount() >= kOfferedCoins)
        slot->CoinOfferActivationAfterXSameCoin(value, kOfferedCoins, isLastValue);
}

void CoinOfferController::GivePaidCoins(int value, int count, const SlotOpened* offeredOn) {
    _paidValue = value;
    // Debts add up but share one value, the latest: three coins of value 7 still owed and three of
    // value 8 become six of value 8.
    _paidCount = _paidCount + count;
    LayPaidCoins(offeredOn);
}

void CoinOfferController::LayPaidCoins(const SlotOpened* offeredOn) {
    if (_paidCount == 0 || !_isTableBuilt || !GameStateManager::Instance()->CheckGameState(GameStates::PLAYING)) return;
    const ControlAndCheckManager& rules = *ControlAndCheckManager::Instance();
    // FindRoom goes through the normal slots without a test of its own, so they must exist here.
    if (rules.IsDealing || rules.IsShuffling || !TableManager::GetNormalSlots()) return;
    const int value = ValueOnTable(_paidValue);
    SlotOpened* slot = FindRoom(value, _paidCount, offeredOn);
    // The whole debt goes to a single slot. Six owed coins wait until one slot has six free
    // places, and the count is cleared only after they are given.
    if (!slot) return;
    slot->GiveClaimedCoinRewardFrozen(value, _paidCount);
    _paidCount = 0;
}

}  // namespace game
