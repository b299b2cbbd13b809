/*
 * Handles what happens in a slot the player has open: taps, its locks and keys, and coins offered
 * for a video. Most of it is driven by events, for which the slot is subscribed only between
 * OnEnabled and OnDisabled. A tap either drops the held coins here or lifts the top group, and
 * removes a pending offer. A claimed offer runs as a step sequence whose closing event comes back
 * to this slot as a merge test and a save.
 */
#include "table/board/slots/SlotOpened.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/ArmedBooster.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/LockController.h"
#include "table/board/look/TutorialHand.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"
#include "table/levels/SpawnManager.h"
#include "table/offers/CoinOfferWithRewardedAd.h"

namespace game {

void SlotOpened::OnEnabled() {
    CoinSlot::OnEnabled();
    Subscribe(EventTypes::EXTRA_COIN_ADDED, this, &SlotOpened::OnMergeTest);
    Subscribe(EventTypes::EXTRA_COIN_ADDED, this, &SlotOpened::OnSlotSave);
    Subscribe(EventTypes::TRANSFER_COMPLETE, this, &SlotOpened::OnCheckKeyCoin);
    Subscribe(EventTypes::SHUFFLE_COMPLETE, this, &SlotOpened::OnCheckKeyCoinFromShuffle);
    Subscribe(EventTypes::KEY_OPEN_TO_LOCK, this, &SlotOpened::OnKeyOpenToLock);
    Subscribe(EventTypesBooster::BOOSTER_FREE_MOVE_STARTED, this, &SlotOpened::FreeMoveStarted);
    Subscribe(EventTypesBooster::BOOSTER_FREE_MOVE_ENDED, this, &SlotOpened::FreeMoveEnded);
    // A cancelled free move ends like a used one, so the larger tap area is switched off either
    // way.
    Subscribe(EventTypesBooster::BOOSTER_FREE_MOVE_CANCELED, this, &SlotOpened::FreeMoveEnded);
}

// Mirrors OnEnabled pair by pair. A subscription added there needs its counterpart here, or a
// disabled slot would go on receiving that event.
void SlotOpened::OnDisabled() {
    CoinSlot::OnDisabled();
    Unsubscribe(EventTypes::EXTRA_COIN_ADDED, this, &SlotOpened::OnMergeTest);
    Unsubscribe(EventTypes::EXTRA_COIN_ADDED, this, &SlotOpened::OnSlotSave);
    Unsubscribe(EventTypes::TRANSFER_COMPLETE, this, &SlotOpened::OnCheckKeyCoin);
    Unsubscribe(EventTypes::SHUFFLE_COMPLETE, this, &SlotOpened::OnCheckKeyCoinFromShuffle);
    Unsubscribe(EventTypes::KEY_OPEN_TO_LOCK, this, &SlotOpened::OnKeyOpenToLock);
    Unsubscribe(EventTypesBooster::BOOSTER_FREE_MOVE_STARTED, this, &SlotOpened::FreeMoveStarted);
    Unsubscribe(EventTypesBooster::BOOSTER_FREE_MOVE_ENDED, this, &SlotOpened::FreeMoveEnded);
    Unsubscribe(EventTypesBooster::BOOSTER_FREE_MOVE_CANCELED, this, &SlotOpened::FreeMoveEnded);
}

void SlotOpened::ClickOnSlot() {
    if (GetIsMerging()) return;
    bool takesTaps = !GetIsFullWoodSlot() && IsClickable;
    // Held coins come first: DropHeldCoins is called even if this slot takes no taps, and is told
    // so by the flag. Otherwise an armed booster gets the tap before the coins are raised.
    if (GlobalVariables::HoldedSlotBase)
        DropHeldCoins(takesTaps);
    else if (takesTaps && !IsEmptyAllSlots() && !ArmedBooster::GiveTap(*this))
        RaiseLastBundleCoinsPositions();
    // Any tap that gets past the merging check withdraws the offer, even one that moved nothing.
    DeleteVirtualCoinOfferReward();
}

void SlotOpened::AddNewSlot(SlotPlacePoint* point, bool InsertFirst) {
    // The order of the list is the order of the stack, so InsertFirst puts the place at the
    // bottom.
    slots.insert(InsertFirst ? slots.begin() : slots.end(), point);
}

void SlotOpened::RemoveSlot(SlotPlacePoint* point) { std::erase(slots, point); }

void SlotOpened::TutorialHandActivation(bool value, float delayTime) {
    ActivateTutorialHand(_tutorialHand, TutorialHandParent, value, delayTime);
}

void SlotOpened::FreeMoveStarted() { ExtraColliderForFreeMove->SetEnabled(true); }

void SlotOpened::FreeMoveEnded() { ExtraColliderForFreeMove->SetEnabled(false); }

// Locks and keys

void SlotOpened::AddLockToList(LockController* lockIcon) {
    // Compares the raw pointers within the references, so a lock that is added twice is listed
    // once and a single removal is enough.
    if (std::ranges::find(_locks, lockIcon, &Ref<LockController>::Get) == _locks.end()) _locks.emplace_back(lockIcon);
}

void SlotOpened::RemoveLockFromList(LockController* lockIcon) { std::erase(_locks, lockIcon); }

LockController* SlotOpened::GetLastLock() const { return _locks.empty() ? nullptr : _locks.back().Get(); }

void SlotOpened::OnCheckKeyCoin(const TransferCompletedParameters* parameters) {
    // The event reaches each opened slot; only the one the coins came from may have uncovered a
    // key.
    if (parameters && parameters->fromSlotIndex == GetClickedSlotIndex()) OpenKey();
}

void SlotOpened::OnCheckKeyCoinFromShuffle(const EventParameters* parameters) {
    // Waits half a second after the shuffle before it looks at the top group.
    if (parameters) CallLater(0.5f, [this] { OpenKey(); });
}

void SlotOpened::OnKeyOpenToLock() { StartSteps(CheckHiddenCoins()); }

void SlotOpened::OpenKey() {
    // Only the front coin of the top group is looked at. Without a group, a key or a target lock
    // nothing is raised.
    auto group = GetLastOrderCoinBundle();
    if (!group || group->empty()) return;
    CoinBase& coin = *group->front();
    auto* key = dynamic_cast<ICoinKey*>(&coin);
    LockController* lock = key ? key->GetTargetLock() : nullptr;
    if (!lock) return;
    // The lock may hang in another slot, so that slot is looked up by the lock's id and passed
    // along with the key.
    SlotBase* lockedSlot = TableManager::GetSlotsInPlay()->GetSlotOpenedByGivenLockControllerGUIID(lock->GetGUIID());
    Raise(EventTypes::KEY_OPENED, KeyOpenedEventParameters{&coin, this, lockedSlot});
}

// Offered coins

void SlotOpened::CoinOfferActivationAfterXSameCoin(int coinIndex, int coinCount, bool lastOpenedCoinOffer) {
    auto group = GetLastOrderCoinBundle();
    // Only a top group of exactly 6 or 7 coins leads to an offer; with 5 or 8 the call does
    // nothing. Beyond that, the slot must be the last opened one or the remote setting must extend
    // offers to the others.
    if (!group || (group->size() != 6 && group->size() != 7)) return;
    if (lastOpenedCoinOffer || Remote().CoinOfferExtended) CoinOfferWithRewardedAd::Offer(*this, coinIndex, coinCount);
}

void SlotOpened::DeleteVirtualCoinOfferReward() {
    CoinOfferWithRewardedAd* offer = parentSlotSystem ? parentSlotSystem->GetCoinOfferWithRewardedAd() : nullptr;
    if (!offer) return;
    offer->Remove();
    // Clears the system's reference once the offer is removed, so a second call finds none and
    // raises no second event.
    parentSlotSystem->SetAttachedCoinOffer(nullptr);
    Raise(EventTypes::EXTRA_COIN_OFFER_REMOVED, ExtraCoinOfferRemovedEventParameters{});
}

void SlotOpened::GiveClaimedCoinRewardFrozen(int value, int count) {
    // Starts the spawning as steps, then saves. The EXTRA_COIN_ADDED at the end of those steps
    // saves the slot once more, with the coins in place.
    StartSteps(ClaimOfferedCoins(value, count));
    OnSlotSave();
}

StepSequence SlotOpened::ClaimOfferedCoins(int value, int count) {
    // The events must wait for the spawning: EXTRA_COIN_ADDED starts this slot's merge test, which
    // would otherwise miss the claimed coins. The offer goes last.
    co_await SpawnManager::Instance()->COR_SpawnClaimedCoinsFromFrozenOffer(this, value, count);
    Raise(EventTypes::SLOTCONTROLLER_RESUBSCRIBE);
    Raise(EventTypes::EXTRA_COIN_ADDED);
    DeleteVirtualCoinOfferReward();
}

}  // namespace game
