/*
 * Switches one slot position between its variants, passes merges to the active one and turns the
 * slot into a level record. A change of state goes through ChangeSlotType, which sets SlotType,
 * shows the matching variant, plays the opening if asked and then raises the events. Merges go
 * through CurrentActiveSlot, while prices are kept by the locked variant whatever the type is.
 * WriteTo reads the slot as it stands, and both GetSlotValues and SetSlotValuesToCurrentLevelData
 * build on it.
 */
#include "table/board/slots/SlotSystem.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/render/ParticleSystem.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/slots/SlotCompleted.h"
#include "table/board/slots/SlotDecorator.h"
#include "table/board/slots/SlotInactive.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotLockedDecorator.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPrices.h"
#include "table/board/slots/SlotRentable.h"
#include "table/levels/CoinGroups.h"
#include "table/offers/CoinOfferWithRewardedAd.h"

namespace game {

namespace {

/// What is left of each special group's counter, bottom to top.
template <class Decoration>
std::vector<int> ReadCounters(const CoinSlot& slot, CoinUsageType kind, Decoration* (*find)(const CoinBase&),
                              int (Decoration::*count)() const) {
    // Only groups with something left get an entry, so the list can be shorter than the number of
    // groups. With one group at 3 and one at 0 on the slot and another awaited at 2, the result is
    // {3, 2}.
    std::vector<int> counters;
    std::string lastGroup;
    const auto add = [&](const std::string& group, int left) {
        if (left > 0) counters.push_back(left);
        // Noted even when nothing was left, so that a group at 0 isn't taken up again from its
        // awaited coins.
        lastGroup = group;
    };
    for (const CoinList& group : GroupById(slot.GetAllSpesificCoins(kind))) {
        const CoinBase& coin = *group.front();
        const Decoration* decoration = find(coin);
        // The front coin speaks for its whole group. With no decoration attached, its own
        // AwaitedCounter is used.
        add(coin.GetGuiid(), decoration ? (decoration->*count)() : coin.AwaitedCounter);
    }
    // A group can be partly on the slot and partly awaited. Comparing with the group before counts
    // it once, which relies on the coins of a group following each other.
    for (const AwaitedCoins& coins : slot.GetAwaitedCoins())
        if (coins.kind == kind && coins.group != lastGroup) add(coins.group, coins.counter);
    return counters;
}

// A reference cast throws on a coin of another kind, so FindBomb and FindIce may only get coins of
// theirs. ReadCounters sees to that by asking the slot for one kind.
BombController* FindBomb(const CoinBase& coin) { return dynamic_cast<const IBombedCoin&>(coin).GetAttachedBombIcon(); }
IcedCoinMesh* FindIce(const CoinBase& coin) { return dynamic_cast<const IIcedCoin&>(coin).GetAttachedIcedMesh(); }

void WriteCoins(CoinSlot& slot, SlotVirtual& record) {
    SlotCoinInfo coins = slot.GetOpenedSlotInfo();
    record.PlacedCoinIndexes = std::move(coins.PlacedCoinIndexes);
    record.CoinUsageTypes = std::move(coins.CoinUsageTypes);
    record.GUIDList = std::move(coins.GUUIDList);
    record.BombCoinMoveCounts =
        ReadCounters(slot, CoinUsageType::BombedCoin, FindBomb, &BombController::GetRemainingMoveCount);
    record.IcedCoinMoveCounts = ReadCounters(slot, CoinUsageType::IcedCoin, FindIce, &IcedCoinMesh::GetMergeCounter);
}

}  // namespace

SlotBase* SlotSystem::VariantOf(game::SlotType type) const {
    switch (type) {
        case game::SlotType::SlotOpened: return SlotOpened.Get();
        case game::SlotType::SlotLocked: return SlotLocked.Get();
        case game::SlotType::SlotInactive: return SlotInactive.Get();
        case game::SlotType::SlotRentable: return SlotRentable.Get();
        case game::SlotType::SlotCompleted: return SlotCompleted.Get();
        case game::SlotType::None: break;
    }
    return nullptr;
}

void SlotSystem::ChangeSlotType(game::SlotType type, bool playOpenSequence, bool calledFromLoad) {
    // Set before anything else, as PlayOpenSequence reads it. None has no variant: the type
    // changes, but what is shown and CurrentActiveSlot stay as they were.
    SlotType = type;
    SlotBase* shown = VariantOf(type);
    if (!shown) return;
    for (auto other : {game::SlotType::SlotOpened, game::SlotType::SlotLocked, game::SlotType::SlotInactive,
                       game::SlotType::SlotRentable, game::SlotType::SlotCompleted})
        if (SlotBase* variant = VariantOf(other)) variant->Object().SetActive(variant == shown);
    // A cleared slot keeps answering through the variant that was played.
    if (type != game::SlotType::SlotCompleted) CurrentActiveSlot = shown;

    if (type == game::SlotType::SlotOpened) SlotLocked->TutorialHandActivation(false, 0);
    if (playOpenSequence) PlayOpenSequence();
    // The number is that of the table's list. While loading, SLOT_OPEN_ACTIVATE and SLOT_LOCKED
    // are left out, but SLOT_LOCKED_ACTIVATE is raised in both cases.
    if (type == game::SlotType::SlotOpened && !calledFromLoad)
        Raise(EventTypes::SLOT_OPEN_ACTIVATE, SlotOpenActivateEventParameters{NumberInTable()});
    if (type == game::SlotType::SlotLocked) {
        if (!calledFromLoad) Raise(EventTypes::SLOT_LOCKED, SlotLockedEventParameters{NumberInTable()});
        Raise(EventTypes::SLOT_LOCKED_ACTIVATE, SlotLockedActivateEventParameters{NumberInTable()});
    }
}

void SlotSystem::PlayOpenSequence() {
    // Can't be null here: ChangeSlotType has already returned for a type without a variant.
    GameObject& shown = VariantOf(SlotType)->Object();
    if (auto* decorator = shown.Get<SlotDecorator>()) decorator->OnPlayOpenSequence();
    if (auto* decorator = shown.Get<SlotLockedDecorator>()) decorator->OnPlayOpenSequence();
    if (SlotType != game::SlotType::SlotOpened) return;
    if (auto* slots = TableManager::GetSlotsInPlay()) slots->FetchAndSetClosedSlotPriceAfterSlotOpened();
}

// Counts from 1, so index 0 becomes 1. Without slots in play the answer is 0.
int SlotSystem::NumberInTable() const {
    const auto* slots = TableManager::GetSlotsInPlay();
    return slots ? slots->GetSlotSystemIndexByGivenSlotSystem(this) + 1 : 0;
}

bool SlotSystem::IsValidSlotType(std::initializer_list<game::SlotType> slotTypes) const {
    return std::ranges::find(slotTypes, SlotType) != slotTypes.end();
}

// A variant that doesn't implement IMerge counts as not mergeable, and so does a slot that has no
// active variant yet.
bool SlotSystem::IsMergeable() {
    auto* slot = CurrentActiveSlot ? CurrentActiveSlot->As<IMerge>() : nullptr;
    return slot && slot->IsMergeableSlot();
}

bool SlotSystem::MergeIfMergeable(float rewardCoinAmountForMerge, bool IsCombo, bool canMerge) {
    if (!IsMergeable()) return false;
    if (canMerge) Merge(rewardCoinAmountForMerge, IsCombo);
    return true;
}

// CurrentActiveSlot must be set. MergeIfMergeable makes sure of it through IsMergeable; direct
// callers have to do so themselves.
void SlotSystem::Merge(float rewardCoinAmountForMerge, bool IsCombo) {
    if (auto* slot = CurrentActiveSlot->As<IMerge>()) slot->Merge(rewardCoinAmountForMerge, IsCombo);
}

void SlotSystem::SetAttachedCoinOffer(CoinOfferWithRewardedAd* offer) { attachedCoinOfferWithRewardedAd = offer; }

void SlotSystem::ActivateSlotParticle() {
    if (particlePlayer) particlePlayer->Play();
}

// Prices

float SlotSystem::GetSlotCurrentPrice() const { return static_cast<float>(SlotLocked->SlotAdaptedPrice()); }

float SlotSystem::GetSlotOpenPrice() const { return static_cast<float>(SlotLocked->GetSlotOpenPrice()); }

void SlotSystem::SetInitialSlotOpenPrice(float value) { SlotLocked->SetInitialSlotOpenPrice(value); }

void SlotSystem::SetSlotCurrentPrice(float value) { SlotLocked->SetSlotCurrentPrice(value); }

void SlotSystem::SetNormalPriceToClosedSlot() { SetSlotCurrentPrice(GetSlotOpenPrice()); }

void SlotSystem::DecreaseSlotPriceToCurrentMoneyAmount() {
    SetSlotCurrentPrice(static_cast<float>(RoundedToTens(Level().CurrentMoneyAmount)));
}

// Starts from the open price and not from the current one, so a second call doesn't halve again:
// with an open price of 200, HalvedPrice gets 200 both times. With AdaptiveDiscount the price
// follows the player's money instead.
void SlotSystem::HalveThePriceOfClosedSlot() {
    if (Level().AdaptiveDiscount)
        DecreaseSlotPriceToCurrentMoneyAmount();
    else
        SetSlotCurrentPrice(static_cast<float>(HalvedPrice(GetSlotOpenPrice())));
}

// The level record

void SlotSystem::WriteTo(SlotVirtual& record) const {
    // These four are written for every type. Coins follow only for opened and rentable slots, wood
    // only for opened ones and the rent time only for rentable ones.
    record.slotType = SlotType;
    record.rentableSlotState = SlotRentable->RentableState;
    record.SlotOpenPrice = GetSlotOpenPrice();
    record.SlotCurrentPrice = GetSlotCurrentPrice();
    if (SlotType == game::SlotType::SlotOpened) {
        WriteCoins(*SlotOpened, record);
        record.SlotWoodList = SlotOpened->SlotWoodList;
    } else if (SlotType == game::SlotType::SlotRentable) {
        WriteCoins(*SlotRentable, record);
        record.RentRemainingTimeToClose = SlotRentable->GetCloseTimer();
    }
}

// Starts from a default record, so fields that WriteTo skips for this type keep their defaults
// instead of older values.
SlotVirtual SlotSystem::GetSlotValues() const {
    SlotVirtual record;
    WriteTo(record);
    return record;
}

void SlotSystem::SetSlotValuesToCurrentLevelData() {
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) return;
    const auto* slots = TableManager::GetSlotsInPlay();
    // Without slots in play the index is -1 and the level record stays untouched. Otherwise the
    // level must have an element for this index, as at() throws beyond the end.
    int index = slots ? slots->GetSlotSystemIndexByGivenSlotSystem(this) : -1;
    if (index >= 0) Level().Slots.at(index) = GetSlotValues();
}

void SlotSystem::OnRentableSlotTimerCompleteForDisable() {
    // The type has to change first: CurrentActiveSlot is then the inactive variant, and the save
    // below goes through that one instead of the rentable slot that has run out.
    ChangeSlotType(game::SlotType::SlotInactive, true, false);
    if (auto* slots = TableManager::GetSlotsInPlay()) slots->ShowAvailableRentableSlotEvent();
    CurrentActiveSlot->OnSlotSave();
}

}  // namespace game
