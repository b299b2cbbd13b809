/*
 * Manages the row of slots on a table: it starts merges, locks or offers the next slot, empties
 * the rented one, deletes coins of a value, adjusts prices and answers questions about the row.
 * Nearly everything walks SlotSystems, whose order gives the slots their indices and decides which
 * is first or last. The other shared state is rentedSlot, which keeps a second rentable slot from
 * being offered. A purchase leads through LockNextSlot and FindNextSlot to a locked slot, and for
 * a rentable one through LockRentableSlot to the next rent offer.
 */
#include "table/board/SlotController.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "core/remote/RemoteTables.h"
#include "table/board/BonusMergeController.h"
#include "table/board/TransferController.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/coins/LockController.h"
#include "table/board/coins/RainbowTransferController.h"
#include "table/board/coins/SpawnPlainCoins.h"
#include "table/board/slots/SlotActivateController.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotPriceManipulation.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/PlayerActions.h"
#include "table/levels/CoinGroups.h"

namespace game {

using Player = GetSetPlayerDataValues;

namespace {

// After these a slot may have become ready to merge.
constexpr EventTypes kBoardChanges[]{EventTypes::DEAL, EventTypes::TRANSFER_COMPLETE, EventTypes::MERGE,
                                     EventTypes::EXTRA_COIN_ADDED};

}  // namespace

// Looks only at the types, so the choice can be made without a board. A rentable slot directly
// behind the opened one wins; otherwise it is the first inactive slot of the whole row.
NextSlot FindNextSlot(const std::vector<SlotType>& types, int openedIndex) {
    const int last = static_cast<int>(types.size()) - 1;
    const int next = openedIndex + 1;
    // The last slot is never chosen. With six slots, opening index 3 can still lead to 4, but
    // opening index 4 gives no change.
    if (next >= last) return {};
    if (types[next] == SlotType::SlotRentable) return {NextSlot::Change::LockRentable, next};
    const int inactive = static_cast<int>(std::ranges::find(types, SlotType::SlotInactive) - types.begin());
    // If nothing is inactive, the search yields the size of the list, which is above `last` and
    // ends here too.
    if (inactive >= last) return {};
    return {NextSlot::Change::LockInactive, inactive};
}

void SlotController::OnEnabled() {
    for (EventTypes event : kBoardChanges) Subscribe(event, this, &SlotController::CheckMergeable);
    Subscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &SlotController::LevelInitializationComplete);
    Subscribe(EventTypes::SLOTCONTROLLER_RESUBSCRIBE, this, &SlotController::Resubscribe);
    Subscribe(EventTypes::RENT_SLOT_THROWN, this, &SlotController::OnRentSlotThrown);
}

// Mirrors OnEnabled; an event added there has to be removed here as well.
void SlotController::OnDisabled() {
    for (EventTypes event : kBoardChanges) Unsubscribe(event, this, &SlotController::CheckMergeable);
    Unsubscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &SlotController::LevelInitializationComplete);
    Unsubscribe(EventTypes::SLOTCONTROLLER_RESUBSCRIBE, this, &SlotController::Resubscribe);
    Unsubscribe(EventTypes::RENT_SLOT_THROWN, this, &SlotController::OnRentSlotThrown);
}

// Takes each handler off before putting it on again, so that repeated calls do not stack up
// subscriptions.
void SlotController::Resubscribe() {
    for (EventTypes event : kBoardChanges) {
        Unsubscribe(event, this, &SlotController::CheckMergeable);
        Subscribe(event, this, &SlotController::CheckMergeable);
    }
    if (auto* control = ControlAndCheckManager::Instance()) control->ReSubscribe();
}

void SlotController::OnRentSlotThrown() {
    // The flags have to be refreshed first, because the next call only reads what is stored in the
    // slots.
    ReSetAllSlotsIsMergeable();
    HasAnyMergeableSlotSystems();
}

bool SlotController::IsNormalTable() const {
    return !GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE);
}

// Merging

bool SlotController::HasAnyMergeableSlotSystems() {
    bool canMerge = std::ranges::any_of(
        SlotSystems, [](const auto& slot) { return slot->CurrentActiveSlot && slot->CurrentActiveSlot->IsMergeable; });
    // Raised for both outcomes, so listeners also learn that nothing can be merged any more.
    Raise(EventTypes::HAS_MERGEABLE_SLOT, HasMergeableSlotParemeters{canMerge});
    return canMerge;
}

void SlotController::ReSetAllSlotsIsMergeable() {
    // Called for its effect on the slots; the results are dropped.
    for (const auto& slot : SlotSystems) slot->IsMergeable();
}

// Goes over the slots twice, because each merge must be told whether it belongs to a combo, and
// that is known only once a second mergeable slot has been found.
void SlotController::MergeAllMergeableSlots() {
    const float reward = GlobalVariables::EarningMoneyMultiplierValue * Level().MergeRewardMoney;
    int mergeable = 0;
    // Two are enough to make a combo, so the count stops there and is no total.
    for (const auto& slot : SlotSystems)
        if (slot->MergeIfMergeable(reward, false, false) && ++mergeable == 2) break;
    const bool isCombo = mergeable == 2;
    // Grows by one per combo, however many slots take part.
    if (isCombo) Player::SetComboCount(Player::GetComboCount() + 1);

    int merged = 0;
    for (const auto& slot : SlotSystems)
        if (slot->MergeIfMergeable(reward, isCombo, true)) ++merged;

    if (auto* bonus = BonusMergeController::Instance(); bonus && IsNormalTable())
        bonus->OnSpawnBonusTextIndicator(merged);
    // The move counters are reported before they are reset below. With three merged slots the
    // event carries 1 and 3, with a single one 0 and 1.
    Raise(EventTypes::MERGE_BUTTON_CLICKED_EVENT,
          MergeButtonClickedEventParameters{merged > 1 ? 1 : 0, merged, Player::GetCoinMovedEveryMerge(),
                                            Player::GetCoinWrongMovedEveryMerge()});
    // Counts presses of the button, not merged slots.
    Player::SetMergeCount(Player::GetMergeCount() + 1);
    Player::SetCoinMovedEveryMerge(0);
    Player::SetCoinWrongMovedEveryMerge(0);
}

// The rentable slot

void SlotController::SetRentedSlot(SlotRentable* slot) { rentedSlot = slot; }

// Entries of the rentable list may be null, and only a slot that is still inactive can be offered.
SlotSystem* SlotController::GetAvailableRentableSlot() const {
    for (const auto& slot : RentableSlotSystems)
        if (slot && slot->SlotType == SlotType::SlotInactive) return slot.Get();
    return nullptr;
}

void SlotController::ShowAvailableRentableSlotEvent() {
    SlotSystem* slot = GetAvailableRentableSlot();
    // One rentable slot at a time: while rentedSlot is set, no other is offered.
    if (!slot || rentedSlot) return;
    slot->SlotRentable->ChangeState(RentableSlotState::Buy, true);
    slot->ChangeSlotType(SlotType::SlotRentable, true, false);
    // Set before the event, so listeners that ask the controller already find the offered slot.
    rentedSlot = slot->SlotRentable;
    rentedSlot->OnSlotSave();
    Raise(EventTypes::RENT_SLOT_AVAILABLE, RentSlotAvailableEventParameters{rentedSlot->SlotIndex});
}

// Looks for an opened slot that can take the top group of the rented slot. The first one with a
// matching top coin wins, then the first empty one. Returns the slot the coins go to, or null when
// there is nothing to move or no place for it.
SlotOpened* SlotController::OnThrowOutCoinsFromRentSlotIfPossible() {
    if (!rentedSlot || rentedSlot->IsEmptyAllSlots()) return nullptr;
    const auto group = rentedSlot->GetLastOrderCoinBundle();
    const SlotPlacePoint* highest = rentedSlot->GetLastFullSlotPlacePoint();
    if (!group || !highest) return nullptr;
    const CoinBase& top = *highest->attachedCoin;

    // Rainbow coins go only onto a slot filled with nothing but rainbow coins; others need the
    // same value on top. An empty slot is turned down here, as it is handled separately below.
    const auto accepts = [&](const SlotOpened& slot) {
        const SlotPlacePoint* point = slot.GetLastFullSlotPlacePoint();
        if (!point) return false;
        const CoinUsageType rainbow[]{CoinUsageType::Rainbow};
        if (top.coinUsageType == CoinUsageType::Rainbow)
            return slot.SpesificCoinCount(rainbow) == slot.GetFullSlotPlacePointsCount();
        return point->attachedCoin->coinIndex == top.coinIndex;
    };
    SlotOpened* empty = nullptr;
    for (SlotSystem* system : GetAllOpenedSlots()) {
        SlotOpened& slot = *system->SlotOpened;
        // The group moves as a whole: four coins pass over a slot with three free places.
        if (slot.GetEmptySlotPlacePointCount() < static_cast<int>(group->size())) continue;
        if (accepts(slot)) return ThrowOutCoinsFromRentSlot(slot);
        // Only remembered, because a slot further along may still match.
        if (!empty && !slot.GetLastFullSlotPlacePoint()) empty = &slot;
    }
    return empty ? ThrowOutCoinsFromRentSlot(*empty) : nullptr;
}

// Needs rentedSlot to be set, which its caller has checked.
SlotOpened* SlotController::ThrowOutCoinsFromRentSlot(SlotOpened& target) {
    TransferController::Instance()->CheckAndStartTransfer(rentedSlot.Get(), &target);
    // If the rented slot is the one being held, the hold is cancelled, since its coins are now on
    // their way elsewhere.
    if (GlobalVariables::HoldedSlotBase == rentedSlot.Get())
        Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
    ControlAndCheckManager::Instance()->IsCoinThrowing = true;
    return &target;
}

// The next slot

void SlotController::HandleNextSlotAfterPurchase(SlotSystem* clickedSlotSystem) {
    const int opened = GetSlotSystemIndexByGivenSlotSystem(clickedSlotSystem);
    if (auto* secondBlock = SlotActivateController::Instance()) secondBlock->OnSlotChangedEvent(opened);
    LockNextSlot(opened);
}

// Copies the types of the row, lets FindNextSlot choose and carries out the change. An inactive
// slot is locked and saved at once; a rentable one may still hold coins and takes the longer way.
void SlotController::LockNextSlot(int openedIndex) {
    std::vector<SlotType> types;
    for (const auto& slot : SlotSystems) types.push_back(slot->SlotType);
    const NextSlot next = FindNextSlot(types, openedIndex);
    if (next.change == NextSlot::Change::None) return;

    // A Ref rather than a raw pointer, because the delayed call below keeps it beyond this
    // function.
    Ref<SlotSystem> slot = SlotSystems[next.index];
    if (next.change == NextSlot::Change::LockInactive) {
        slot->ChangeSlotType(SlotType::SlotLocked, true, false);
        slot->CurrentActiveSlot->OnSlotSave();
        return;
    }
    // An opened rental gets the chance to throw its coins out before the locking steps begin.
    if (slot->SlotRentable->CheckRentableSlotState(RentableSlotState::Opened))
        slot->SlotRentable->ThrowOutIfPossibleAndSet();
    // Runs on unscaled time, so a slowed or stopped game clock does not hold it up. The call
    // captures `this` and is therefore tied to the controller.
    Tween::DelayedCall(Time::UnscaledDelta(), [this, slot] { StartSteps(LockRentableSlot(slot)); })
        .Unscaled()
        .BelongsTo(*this);
}

StepSequence SlotController::LockRentableSlot(Ref<SlotSystem> slot) {
    // Coins that found no place yet stay; the rent ends at once, and the slot is locked as soon as they are out.
    const auto holdsCoins = [&] {
        // Also turns false when the slot stops being rentable during the wait, so the loop below
        // cannot hang on a slot that has changed its type.
        return slot->SlotType == SlotType::SlotRentable && !slot->SlotRentable->IsEmptyAllSlots();
    };
    if (holdsCoins()) slot->SlotRentable->EndRentTime();
    while (holdsCoins()) co_await NextFrame();

    slot->ChangeSlotType(SlotType::SlotLocked, false, false);
    // Has to be cleared before the next line, which offers nothing while a rented slot is set. A
    // different slot rented in the meantime is kept.
    if (!rentedSlot || rentedSlot == slot->SlotRentable) rentedSlot = nullptr;
    ShowAvailableRentableSlotEvent();
    slot->CurrentActiveSlot->OnSlotSave();
}

// Removing coins

namespace {

// Must run before the coin is destroyed, as the icons to unlist are reached through the coin. An
// icon is unlisted only if the coin has one and the slot keeps such a list.
void TakeDecorationsOff(CoinBase& coin, SlotBase& slot) {
    auto* bombed = dynamic_cast<IBombedCoin*>(&coin);
    if (auto* bombs = slot.As<IBombInSlot>(); bombed && bombs && bombed->HasAttachedBombCoinIcon())
        bombs->RemoveBombFromList(bombed->GetAttachedBombIcon());
    auto* locked = dynamic_cast<ILockedCoin*>(&coin);
    if (auto* locks = slot.As<ILockInSlot>(); locked && locks && locked->HasAttachedLockedCoinIcon())
        locks->RemoveLockFromList(locked->GetAttachedLockedIcon());
    // Only the cover of this coin goes: other iced groups of the slot need theirs to thaw.
    if (auto* iced = dynamic_cast<IIcedCoin*>(&coin)) {
        iced->DeleteAttachedIcedMesh();
        iced->SetAttachedIcedMesh(nullptr);
    }
}

// Swaps a hidden group for plain coins of the same value and number: three hidden coins of index 4
// become three plain ones of index 4. The slot must offer ICoinTransfer, which the caller checks.
void RevealHiddenGroup(SlotBase& slot, const std::string& groupId) {
    const CoinList group = slot.As<ICoinTransfer>()->GetCoinBundleByGuid(groupId, CoinUsageType::HiddenCoin);
    if (group.empty()) return;
    // Read before the loop destroys the coins it comes from.
    const int value = group.front()->coinIndex;
    for (const auto& coin : group)
        if (auto* point = coin->GetMemberOfSlotPlacePoint()) point->DestroyCoinForMerge();
    SpawnPlainCoins(slot, CoinSpawnReason::ConvertFromHiddenCoin, value, static_cast<int>(group.size()));
}

void RemoveKeyGroup(SlotBase& slot, const std::string& groupId) {
    for (const auto& coin : slot.As<ICoinTransfer>()->GetCoinBundleByGuid(groupId, CoinUsageType::KeyCoin)) {
        // Gives up its place before the destroy steps begin, so the place does not wait for them.
        coin->RemoveFromSlot(false);
        coin->DestroySequence();
    }
}

}  // namespace

// What a game that was ended half-way left undone

namespace {

/// Rainbow coins that fill up a slot of equal coins were about to become such coins.
void FinishRainbows(CoinSlot& slot) {
    CoinList rainbows = slot.GetAllSpesificCoins(CoinUsageType::Rainbow);
    const CoinList plain = slot.GetAllSpesificCoins(CoinUsageType::InGameCoin);
    if (rainbows.empty() || plain.empty()) return;
    const int value = plain.front()->coinIndex;
    // In a slot of ten places, three rainbows and seven plain coins of one value make ten and are
    // converted; with six plain coins it stays at nine and nothing happens. Coins of other kinds
    // or values do not count.
    const int ready = static_cast<int>(rainbows.size()) + slot.SpesificCoinCount(CoinUsageType::InGameCoin, value);
    if (ready < slot.GetSlotPlacePointsCount()) return;
    // The steps are started on the converter, which also supplies them. `rainbows` is moved away
    // here, so its size had to be read before.
    RainbowTransferController& converter = *TransferController::Instance()->rainbowTransferController;
    converter.StartSteps(converter.ConvertGroup(std::move(rainbows), &slot, value));
}

}  // namespace

void SlotController::LevelInitializationComplete() {
    Resubscribe();
    // A challenge table only gets its subscriptions back; the repairs below are for normal tables.
    if (!IsNormalTable()) return;
    for (const auto& system : SlotSystems)
        if (auto* slot = dynamic_cast<CoinSlot*>(system->GetCurrentActiveSlot())) {
            slot->StartSteps(slot->CheckHiddenCoins());  // what covers hidden coins may not have come any more
            FinishRainbows(*slot);
        }
    // A key was on its way. It needs its lock, which comes a moment after the coins.
    CallLater(DecorationDelay(), [this] {
        for (SlotSystem* slot : GetAllOpenedSlots()) slot->SlotOpened->OpenKey();
    });
    // The slot behind a bought one was about to be offered.
    if (!GetFirstLockedSlot() && GetLastOpenedSlotSystem())
        LockNextSlot(GetSlotSystemIndexByGivenSlotSystem(GetLastOpenedSlotSystem()));
}

// Deletes the coins of one value from a slot, then deals with hidden and key groups they were
// lying on. Returns false only if there is no slot or it has no places; true does not mean that a
// coin was found.
bool SlotController::DeleteCoinsOfValue(SlotBase* slot, int value) {
    auto* places = slot ? slot->As<IPointsInSlot>() : nullptr;
    if (!places || places->GetSlotPlacePointsCount() == 0) return false;

    // Groups are only noted during the walk and handled after it, so that no coins are replaced
    // while the places are being read. Each id is kept once, as several coins may lead to the same
    // group.
    std::vector<std::string> hiddenGroups, keyGroups;
    const auto note = [](std::vector<std::string>& groups, const std::string& id) {
        if (std::ranges::find(groups, id) == groups.end()) groups.push_back(id);
    };
    const PointList points = places->GetSlotPlacePoints();
    for (std::size_t i = 0; i < points.size(); ++i) {
        CoinBase* coin = points[i]->GetAttachedCoin();
        // Compares the value alone, whatever kind the coin is.
        if (!coin || coin->coinIndex != value) continue;
        TakeDecorationsOff(*coin, *slot);
        points[i]->DestroyCoinForMerge();
        // Places are numbered from the bottom, so the one below has the smaller index and place 0
        // has none.
        const CoinBase* below = i > 0 ? points[i - 1]->GetAttachedCoin() : nullptr;
        if (below && below->coinUsageType == CoinUsageType::HiddenCoin) note(hiddenGroups, below->guiid);
        if (below && below->coinUsageType == CoinUsageType::KeyCoin) note(keyGroups, below->guiid);
    }
    if (slot->As<ICoinTransfer>()) {
        for (const std::string& id : hiddenGroups) RevealHiddenGroup(*slot, id);
        for (const std::string& id : keyGroups) RemoveKeyGroup(*slot, id);
    }
    // Sliding comes after the groups are handled, so the gaps they leave are closed as well, and
    // the save last, so that it records the final arrangement.
    if (auto* slide = slot->As<ISlideCoinInSlot>()) slide->SlideAllCoinsToBack();
    slot->OnSlotSave();
    return true;
}

void SlotController::DeleteAllGivenCoinTypeEvent(int deleteableCoinIndex) {
    for (const auto& slot : SlotSystems) DeleteCoinsOfValue(slot->GetCurrentActiveSlot(), deleteableCoinIndex);
    // Once for the whole table, after the last slot has been worked through.
    if (Remote().InGameBoostersActive) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

void SlotController::OnDeleteGivenCoinTypeInGivenSlot(SlotBase* slot, int deleteableCoinIndex) {
    if (DeleteCoinsOfValue(slot, deleteableCoinIndex) && Remote().InGameBoostersActive)
        Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

// Finds the slot with the fewest coins of this value, leaving out slots that have none. Counts of
// 0, 4, 2 and 2 give the third slot, because a tie keeps the earlier one. Null if the value is
// nowhere.
SlotBase* SlotController::GetSlotBySpesificCoinIndexSum(int deleteableCoinIndex) const {
    SlotBase* fewest = nullptr;
    int fewestCount = 0;
    for (const auto& slot : SlotSystems) {
        auto* points = slot->CurrentActiveSlot ? slot->CurrentActiveSlot->As<IPointsInSlot>() : nullptr;
        const int count = points ? points->GetSpesificCoinCountByGivenIndex(deleteableCoinIndex) : 0;
        if (count == 0 || (fewest && count >= fewestCount)) continue;
        fewest = slot->GetCurrentActiveSlot();
        fewestCount = count;
    }
    return fewest;
}

void SlotController::DeleteAllCoinOffers() {
    // Slots without an active part, or whose active part makes no offers, are passed over.
    for (const auto& slot : SlotSystems)
        if (auto* offer = slot->CurrentActiveSlot ? slot->CurrentActiveSlot->As<ICoinOffer>() : nullptr)
            offer->DeleteVirtualCoinOfferReward();
}

// Prices

void SlotController::SetClosedSlotPriceAfterCoinOpened() {
    // Compares available values with opened slots. With five values and six opened slots the
    // locked slot gets its normal price; with six values or more a discount is considered, if the
    // control manager's condition allows it.
    const int opened = GetGivenSpesificTypeSlotCount({SlotType::SlotOpened});
    if (GameDataContainer::Instance()->GetNotClosedOpenedCoinsCount() < opened) {
        if (SlotSystem* locked = GetFirstLockedSlot()) locked->SetNormalPriceToClosedSlot();
    } else if (ControlAndCheckManager::Instance()->DiscountCondition()) {
        DiscountingSlotPrice();
    }
}

// Same comparison as after a coin was opened, but the normal price goes to the first inactive slot
// instead of the locked one.
void SlotController::FetchAndSetClosedSlotPriceAfterSlotOpened() {
    SlotSystem* locked = GetFirstLockedSlot();
    SlotSystem* inactive = GetFirstInactiveSlot();
    const int opened = GetGivenSpesificTypeSlotCount({SlotType::SlotOpened});
    if (GameDataContainer::Instance()->GetNotClosedOpenedCoinsCount() < opened) {
        if (inactive) inactive->SetNormalPriceToClosedSlot();
    } else if (ControlAndCheckManager::Instance()->DiscountCondition()) {
        DiscountingSlotPrice();
    }
    // Both are saved whichever branch ran, and either may be missing.
    for (SlotSystem* slot : {locked, inactive})
        if (slot) slot->CurrentActiveSlot->OnSlotSave();
}

void SlotController::DiscountAndIndicateGivenFirstLockedSlotEvent(int slotIndex) {
    SlotSystem* slot = GetFirstLockedSlot();
    // Acts only if the index names the slot that is currently the first locked one. An index
    // outside the row yields null and ends here as well.
    if (!slot || slot != GetSlotSystemByGivenIndex(slotIndex)) return;
    // The price is lowered only for a player who cannot pay it, down to the money at hand.
    if (!ControlAndCheckManager::Instance()->HasAmountMoney(slot->GetSlotCurrentPrice()))
        slot->DecreaseSlotPriceToCurrentMoneyAmount();
    // The indicators are refreshed after the price change and before CanOpen is asked.
    slot->SlotLocked->OnCheckAndFetchLockedSlotOpenableIndicators();
    if (!slot->SlotLocked->CanOpen()) return;
    const auto& hand = slot->SlotLocked->TutorialHandParent;
    // The hand is left alone if it is already showing.
    if (MayPlayer(PlayerAction::PlayFreely) && !(hand && hand->ActiveSelf()))
        slot->SlotLocked->TutorialHandActivation(true, 0);
}

void SlotController::DiscountingSlotPrice() { SlotPriceManipulation().DiscountingSlotPrice(*this); }

void SlotController::AdaptiveSetFirstLockedSlotPrice(float giveableMoneyAmount) {
    SlotPriceManipulation().AdaptiveSetFirstLockedSlotPrice(*this, giveableMoneyAmount);
}

void SlotController::AdaptiveIncreaseSecondSlotPrice(float priceIncreaseAmount) {
    SlotPriceManipulation().AdaptiveIncreaseSecondSlotPrice(*this, priceIncreaseAmount);
}

// The level record

void SlotController::FetchSaveableSlotsList() {
    // Challenge tables do not write into the level record.
    if (!IsNormalTable()) return;
    auto& records = Level().Slots;
    // Slots and records are paired by position; if one list is longer, its surplus is left
    // untouched.
    for (std::size_t i = 0; i < SlotSystems.size() && i < records.size(); ++i) SlotSystems[i]->WriteTo(records[i]);
}

void SlotController::SendTutorialCompletedEvent() { Raise(EventTypes::TUTORIAL_COMPLETED); }

// Questions

SlotSystem* SlotController::FirstOfType(SlotType type) const {
    for (const auto& slot : SlotSystems)
        if (slot->SlotType == type) return slot.Get();
    return nullptr;
}

SlotSystem* SlotController::GetFirstLockedSlot() const { return FirstOfType(SlotType::SlotLocked); }

SlotSystem* SlotController::GetFirstInactiveSlot() const { return FirstOfType(SlotType::SlotInactive); }

// Last by position in the row, not by time of opening.
SlotSystem* SlotController::GetLastOpenedSlotSystem() const {
    const auto opened = GetAllOpenedSlots();
    return opened.empty() ? nullptr : opened.back();
}

SlotSystem* SlotController::GetTwoNextSlot() const {
    const SlotSystem* last = GetLastOpenedSlotSystem();
    // Skips the direct neighbour: if the last opened slot is at 3, this gives the one at 5, or
    // null when the row ends before that.
    return last ? GetSlotSystemByGivenIndex(GetSlotSystemIndexByGivenSlotSystem(last) + 2) : nullptr;
}

// Gives -1 for a slot outside the row or for null, which GetSlotSystemByGivenIndex turns back into
// null.
int SlotController::GetSlotSystemIndexByGivenSlotSystem(const SlotSystem* slotSystem) const {
    const auto found = std::ranges::find_if(SlotSystems, [&](const auto& slot) { return slot.Get() == slotSystem; });
    return found == SlotSystems.end() ? -1 : static_cast<int>(found - SlotSystems.begin());
}

bool SlotController::IsGivenSlotLastSlotOnSystem(const SlotSystem* slotSystem) const {
    return !SlotSystems.empty() && SlotSystems.back().Get() == slotSystem;
}

SlotSystem* SlotController::GetSlotSystemByGivenIndex(int slotIndex) const {
    return slotIndex >= 0 && slotIndex < static_cast<int>(SlotSystems.size()) ? SlotSystems[slotIndex].Get() : nullptr;
}

int SlotController::GetGivenSpesificTypeSlotCount(std::initializer_list<SlotType> slotTypes) const {
    return static_cast<int>(
        std::ranges::count_if(SlotSystems, [&](const auto& slot) { return slot->IsValidSlotType(slotTypes); }));
}

bool SlotController::HasAnyEmptySlotByGivenSlotType(std::initializer_list<SlotType> slotTypes) const {
    // Asks the SlotOpened part of every slot whose type matches, so the types passed in must be
    // ones for which that part exists.
    return std::ranges::any_of(SlotSystems, [&](const auto& slot) {
        return slot->IsValidSlotType(slotTypes) && !slot->SlotOpened->IsFullAllSlots();
    });
}

// Going by the code, true means that no other opened slot has a free place. It is also true when
// there is no other opened slot.
bool SlotController::HasAnyEmptyPointOnOpenedSlotExceptThis(int index) const {
    return std::ranges::none_of(GetAllOpenedSlots(), [&](SlotSystem* slot) {
        return slot != GetSlotSystemByGivenIndex(index) && !slot->SlotOpened->IsFullAllSlots();
    });
}

bool SlotController::IsThisIndexNotFullAndAnotherOpenedSlotsAreFull(int index) const {
    const SlotSystem* slot = GetSlotSystemByGivenIndex(index);
    // An index outside the row gives false. Otherwise the slot itself needs a free place while all
    // other opened ones are full.
    return slot && !slot->SlotOpened->IsFullAllSlots() && HasAnyEmptyPointOnOpenedSlotExceptThis(index);
}

// Keeps the order of the row, which GetLastOpenedSlotSystem relies on when it takes the last
// entry.
std::vector<SlotSystem*> SlotController::GetAllOpenedSlots() const {
    std::vector<SlotSystem*> opened;
    for (const auto& slot : SlotSystems)
        if (slot->SlotType == SlotType::SlotOpened) opened.push_back(slot.Get());
    return opened;
}

std::vector<SlotSystem*> SlotController::DetectEmptySlotPointsOnSlotOpened() const {
    auto slots = GetAllOpenedSlots();
    // The list is a copy made for this call, so erasing from it leaves SlotSystems as it is.
    std::erase_if(slots, [](SlotSystem* slot) { return slot->SlotOpened->IsFullAllSlots(); });
    return slots;
}

std::vector<SlotSystem*> SlotController::DetectEmptyAndNotCoinOfferedSlotSystemOnSlotOpened() const {
    auto slots = DetectEmptySlotPointsOnSlotOpened();
    std::erase_if(slots, [](SlotSystem* slot) { return slot->GetIsOfferActive(); });
    return slots;
}

std::vector<SlotSystem*> SlotController::DetectNotCoinOfferedSlotSystemOnSlotOpened() const {
    auto slots = GetAllOpenedSlots();
    std::erase_if(slots, [](SlotSystem* slot) { return slot->GetIsOfferActive(); });
    return slots;
}

CoinOfferWithRewardedAd* SlotController::CheckAndGetActiveCoinOffer() const {
    for (const auto& slot : SlotSystems)
        if (slot->GetIsOfferActive()) return slot->GetCoinOfferWithRewardedAd();
    return nullptr;
}

// Calls `visit` for the active part of each slot that offers the interface and passes over the
// others. It has no way to stop early, so visitors that search must keep their first hit
// themselves.
template <class Interface, class Visit>
void SlotController::ForEach(Visit visit) const {
    for (const auto& slot : SlotSystems)
        if (auto* offered = slot->CurrentActiveSlot ? slot->CurrentActiveSlot->As<Interface>() : nullptr)
            visit(*offered);
}

CoinList SlotController::GetAllCoinsInTheGame() const {
    CoinList all;
    ForEach<IPointsInSlot>([&](const IPointsInSlot& slot) {
        const CoinList coins = slot.GetAllAttachedCoins();
        all.insert(all.end(), coins.begin(), coins.end());
    });
    return all;
}

int SlotController::GetSpesificCoinCountInTable(CoinUsageType kind, int coinNumber) const {
    int count = 0;
    // `coinNumber` counts from one and the stored index from zero: asking for number 5 counts
    // coins of index 4.
    ForEach<ICoinTransfer>([&](const ICoinTransfer& slot) { count += slot.SpesificCoinCount(kind, coinNumber - 1); });
    return count;
}

std::vector<PlacedCoinsOnSlot> SlotController::GetCoinBundleValuesOnAllSlots() const {
    std::vector<PlacedCoinsOnSlot> all;
    // The infos are moved out of each slot's result and appended in row order.
    ForEach<IPointsInSlot>(
        [&](const IPointsInSlot& slot) { std::ranges::move(slot.GetAllCoinBundleInfos(), std::back_inserter(all)); });
    return all;
}

LockController* SlotController::GetLockControllerByGivenGUIID(const std::string& id) const {
    // Once set it is not overwritten, so the first lock with this id wins.
    LockController* found = nullptr;
    ForEach<ILockInSlot>([&](ILockInSlot& slot) {
        for (const auto& lock : slot.GetLockList())
            if (!found && lock && lock->Guiid == id) found = lock.Get();
    });
    return found;
}

SlotOpened* SlotController::GetSlotOpenedByGivenLockControllerGUIID(const std::string& id) const {
    // Stays null if the lock is in a slot that is not a SlotOpened, because the cast then fails.
    SlotOpened* found = nullptr;
    ForEach<ILockInSlot>([&](ILockInSlot& slot) {
        for (const auto& lock : slot.GetLockList())
            if (!found && lock && lock->Guiid == id) found = dynamic_cast<SlotOpened*>(&slot);
    });
    return found;
}

}  // namespace game
