/*
 * Turns the upper part of a tapped slot upside down. GetSlotPlacePoint gathers the places that
 * take part, and ReverseSlot pairs them with their coins in opposite order. Transfer is a
 * coroutine that exchanges the coins at once and animates them afterwards, so bombs and locks are
 * regrouped and the slot saved right after it starts, while their icons move only when the awaited
 * transfer is over.
 */
#include "features/boosters/ReverseBoosterController.h"

#include <algorithm>

#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "kit/VibrationController.h"
#include "table/board/TransferController.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/coins/LockController.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/levels/CoinGroups.h"

namespace game {

namespace {

bool IsChallenge() { return GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE); }

// Hidden coins stop the turn in all modes, kinds that stay together only outside challenge levels.
bool EndsRun(CoinUsageType kind) {
    return kind == CoinUsageType::HiddenCoin || (TraitsOf(kind).staysTogether && !IsChallenge());
}

// False for an empty list too: the lambda is then never called, so front() isn't reached.
bool HasDifferentValues(const CoinList& coins) {
    return std::ranges::any_of(coins, [&](const auto& coin) { return coin->coinIndex != coins.front()->coinIndex; });
}

void Attach(BombController& bomb, const CoinList& group) {
    // The cast to a reference throws if a coin of the group has no bomb interface.
    for (const auto& coin : group) dynamic_cast<IBombedCoin&>(*coin).SetAttachedBombIcon(&bomb);
}

void Attach(LockController& lock, const CoinList& group) {
    lock.SetGUIID(group.front()->guiid);
    for (const auto& coin : group) dynamic_cast<ILockedCoin&>(*coin).SetAttachedLockedIcon(&lock);
}

/// Gives the icons, in their order, to the groups of their kind, from the lowest one up.
template <class Icon>
void Relocate(const std::vector<Ref<Icon>>& icons, const SlotOpened& slot, CoinUsageType kind) {
    // Groups are read anew from the turned slot. With two locks and two groups, the first lock
    // gets the lower group and the second the upper, whichever they held before.
    const std::vector<CoinList> groups = GroupById(slot.GetAllSpesificCoins(kind));
    // Icons or groups beyond the shorter list are left as they are.
    for (std::size_t i = 0; i < std::min(icons.size(), groups.size()); ++i) {
        if (!icons[i]) continue;
        icons[i]->AttachedCoins = groups[i];
        Attach(*icons[i], groups[i]);
    }
}

template <class Icon>
void ShowOnGroups(const std::vector<Ref<Icon>>& icons) {
    for (const Ref<Icon>& icon : icons) {
        if (!icon) continue;
        // Coins may have gone during the flight; a group left empty has no front() to hang the
        // icon on.
        RemoveGoneCoins(icon->AttachedCoins);
        if (icon->AttachedCoins.empty()) continue;
        icon->Object().SetParent(&icon->AttachedCoins.front()->Object());
        Tween::MoveTo(icon->Transform(), PlaceOnGroup(icon->AttachedCoins), 0.3f);
    }
}

}  // namespace

void ReverseBoosterController::OnEnabled() {
    Subscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &ReverseBoosterController::Cancel);
    Subscribe(EventTypes::LEVEL_COMPLETE, this, &ReverseBoosterController::Cancel);
}

void ReverseBoosterController::OnDisabled() {
    Unsubscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &ReverseBoosterController::Cancel);
    Unsubscribe(EventTypes::LEVEL_COMPLETE, this, &ReverseBoosterController::Cancel);
}

void ReverseBoosterController::StartReverse() {
    if (Count() <= 0) return;
    GlobalVariables::IsReverseActive = true;
    Raise(EventTypesBooster::BOOSTER_REVERSE_STARTED);
}

void ReverseBoosterController::Cancel() {
    if (!GlobalVariables::IsReverseActive) return;
    GlobalVariables::IsReverseActive = false;
    Raise(EventTypesBooster::BOOSTER_REVERSE_ENDED);
}

// Raises the same closing event as Cancel, but takes one booster and reports the use.
void ReverseBoosterController::EndReverse() {
    GlobalVariables::IsReverseActive = false;
    ChangeAmount(-1, true);
    Raise(EventTypesBooster::BOOSTER_REVERSE_ENDED);
    ReportUse();
}

void ReverseBoosterController::NoReverseWarning() {
    if (auto* vibration = VibrationController::Instance()) vibration->RigidImpactHaptic();
    Raise(EventTypesBooster::BOOSTER_CAN_NOT_REVERSE);
}

PointList ReverseBoosterController::GetSlotPlacePoint(const SlotOpened& slot) {
    PointList places;
    // The test comes before the decrement, so the unsigned index still reaches place 0 and never
    // wraps inside the loop.
    for (std::size_t i = slot.slots.size(); i-- > 0;) {
        const CoinBase* coin = slot.slots[i]->GetAttachedCoin();
        if (!coin) continue;
        // With hidden, 3, 5, 5 from the bottom up, the walk stops at the hidden coin and places 1
        // to 3 turn.
        if (EndsRun(coin->coinUsageType)) break;
        places.push_back(slot.slots[i]);
    }
    std::ranges::reverse(places);
    return places;
}

bool ReverseBoosterController::TakeTap(CoinSlot& slot) {
    auto* opened = dynamic_cast<SlotOpened*>(&slot);
    if (!GlobalVariables::IsReverseActive || !opened) return false;
    ReverseSlot(*opened);
    return true;
}

void ReverseBoosterController::ReverseSlot(SlotOpened& slot) {
    PointList places = GetSlotPlacePoint(slot);
    CoinList coins;
    for (const auto& place : places) coins.push_back(place->attachedCoin);
    // Refuses a single value and an empty list alike, before the snapshot is raised. Transfer
    // relies on this, as it calls front() on both lists.
    if (!HasDifferentValues(coins)) return NoReverseWarning();

    Raise(IsChallenge() ? EventTypes::SNAP_SHOT : EventTypes::SNAPSHOT_INGAME);
    // Coins 3, 5, 5 become 5, 5, 3 while the places keep their order, so the lowest place gets the
    // former top coin.
    std::ranges::reverse(coins);
    StartSteps(Transfer(std::move(coins), std::move(places), &slot));
    // Must follow the start of Transfer, since the groups are formed from the coins' new places.
    Relocate(slot.GetBombList(), slot, CoinUsageType::BombedCoin);
    Relocate(slot.GetLockList(), slot, CoinUsageType::LockedCoin);
    slot.OnSlotSave();
    EndReverse();
}

StepSequence ReverseBoosterController::Transfer(CoinList coins, PointList places, Ref<SlotOpened> slot) {
    // The coins are reversed by now, so this measures from the top coin to the lowest place.
    // Beyond 2 units the excess is divided by 10 for the transfer: 5 gives 0.3, and 2 or less
    // gives 0.
    const float distance = glm::distance(coins.front()->Transform().Position(), places.front()->Transform().Position());
    const CoinMovementType movement = GlobalVariables::GameData->GameSettingsData.CoinMovementType;
    const FlipType flip =
        movement == CoinMovementType::Spiral ? TransferController::GetFlipType(slot.Get(), slot.Get()) : FlipType::None;
    // The coins change their places inside this call, and fly there afterwards.
    co_await TransferController::Instance()->CoinsTransfering(movement, std::move(coins), std::move(places),
                                                              distance > 2 ? (distance - 2) / 10 : 0, flip, slot, slot);
    // The slot may be destroyed while the coins fly.
    if (!slot) co_return;
    ShowOnGroups(slot->GetBombList());
    ShowOnGroups(slot->GetLockList());
}

}  // namespace game
