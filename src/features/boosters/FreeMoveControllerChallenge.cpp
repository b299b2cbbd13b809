/*
 * Carries out the free move from tap to transfer. A tap casts a ray at the coins and stores the
 * hit coin's value, kind, group and place in GlobalVariables. HeldRun rebuilds the run from these
 * each time, so CanTransfer and StartTransfer work on the slot's present coins and not on a saved
 * list. EndFreeMove then leaves the mode and takes one booster from the stock that
 * FreeMoveBoosterController keeps.
 */
#include "features/boosters/FreeMoveControllerChallenge.h"

#include <algorithm>

#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "engine/Input.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "features/boosters/FreeMoveBoosterController.h"
#include "kit/VibrationController.h"
#include "table/board/BoardLayers.h"
#include "table/board/InputManager.h"
#include "table/board/TransferController.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/slots/CoinSlot.h"
#include "table/board/slots/SlotPlacePoint.h"

namespace game {

// Subscribing and unsubscribing go through this one list, so an event added here is also removed
// again.
template <class Visit>
void FreeMoveControllerChallenge::ForEachSubscription(Visit visit) {
    using enum EventTypesChallengeMode;
    for (auto event : {CHALLENGE_LEVEL_INITIALIZED, CHALLENGE_LEVEL_CLOSED, CHALLENGE_LEVEL_COMPLETED})
        visit(event, &FreeMoveControllerChallenge::ResetMoveCount);
}

void FreeMoveControllerChallenge::OnEnabled() {
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
}

void FreeMoveControllerChallenge::OnDisabled() {
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void FreeMoveControllerChallenge::StartFreeMove() {
    // Comes before the start, which overwrites the held coin's index and order with -1.
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
    FreeMoveBoosterController::Instance()->StartFreeMove();
}

void FreeMoveControllerChallenge::ResetMoveCount() { FreeMoveBoosterController::Instance()->Cancel(); }

void FreeMoveControllerChallenge::ChangeAmount(int value) {
    FreeMoveBoosterController::Instance()->ChangeAmountUncounted(value);
}

// While the mode is on the tap counts as taken even if it picks nothing.
bool FreeMoveControllerChallenge::TakeTap(CoinSlot& slot) {
    if (!GlobalVariables::IsFreeMoveActive) return false;
    RaiseClickedBundleCoinsPositions(&slot);
    return true;
}

void FreeMoveControllerChallenge::RaiseClickedBundleCoinsPositions(SlotBase* slot) {
    const Ray ray = Camera::Main()->ScreenToRay(Input::Pointer());
    const RayHit hit = Raycast(ray.origin, ray.direction, 100, LayerMask(CoinLayer));
    if (hit && InputManager::Instance()->IsPointerOverUIObject()) return;
    const CoinBase* picked = hit ? hit.object->GetInParent<CoinBase>() : nullptr;
    auto* places = slot->As<IPointsInSlot>();
    // A miss, or a slot without places, warns and leaves the earlier pick untouched.
    if (!picked || !places) return FreeMoveWarning();

    // All of these must be set before HeldRun below, which finds the run through them.
    GlobalVariables::HoldedSlotBase = slot;
    GlobalVariables::HoldedCoinIndex = picked->coinIndex;
    GlobalVariables::HoldedCoinOrder = places->GetIndexOfSlotPlacePoint(picked->GetMemberOfSlotPlacePoint());
    GlobalVariables::HoldedCoinUsageType = picked->coinUsageType;
    GlobalVariables::HoldedCoinGuiId = picked->guiid;
    SelectionHaptic();
    for (const auto& coin : HeldRun(slot)) {
        // A coin picked again soon may still be rising; without the kill, two tweens would move it
        // on the same axis.
        coin->PickupTween.Kill();
        coin->PickupTween = Tween::LocalMoveAxisTo(coin->Transform(), 1, 1, 0.1f);
    }
    Raise(EventTypes::PICK_UP_COINS, PickUpCoinsEventParameters{slot->SlotIndex});
}

// Walks from the top down, collecting neighbouring coins that match. A coin that doesn't match
// discards what was collected, unless the held place is already among it; then the search ends.
// With 7 7 3 7 7 from place 0 up and place 1 held, places 4 and 3 are collected, dropped at the 3,
// and places 1 and 0 remain, if kind and group match too.
CoinList FreeMoveControllerChallenge::GetCoinBundleByGivenCoinIndex(CoinUsageType kind, int value,
                                                                    const std::string& groupId, SlotBase* slot) const {
    CoinList run;
    auto* places = slot->As<IPointsInSlot>();
    if (!places) return run;
    const PointList& points = places->GetSlotPlacePoints();
    bool hasHeldPlace = false;
    for (int i = static_cast<int>(points.size()) - 1; i >= 0; --i) {
        CoinBase* coin = points[i]->GetAttachedCoin();
        // Empty places neither join nor break a run.
        if (!coin) continue;
        // A hidden coin belongs to no run, even when the kind asked for is the hidden one.
        const bool belongs = coin->coinUsageType != CoinUsageType::HiddenCoin && coin->coinUsageType == kind &&
                             coin->coinIndex == value && coin->guiid == groupId;
        if (belongs) {
            run.push_back(coin);
            hasHeldPlace |= i == GlobalVariables::HoldedCoinOrder;
        } else if (hasHeldPlace) {
            break;
        } else {
            run.clear();
        }
    }
    // Collected from the top, but callers get it bottom first.
    std::ranges::reverse(run);
    return run;
}

CoinList FreeMoveControllerChallenge::HeldRun(SlotBase* from) const {
    return GetCoinBundleByGivenCoinIndex(GlobalVariables::HoldedCoinUsageType, GlobalVariables::HoldedCoinIndex,
                                         GlobalVariables::HoldedCoinGuiId, from);
}

bool FreeMoveControllerChallenge::CanTransfer(SlotBase* from, SlotBase* to) const {
    const CoinList run = HeldRun(from);
    if (run.empty()) return false;
    auto* coins = to->As<ICoinTransfer>();
    // A target without a last bundle is accepted before its free places are counted.
    if (coins && !coins->GetLastOrderCoinBundle()) return true;
    auto* places = to->As<IPointsInSlot>();
    const int free = places ? places->GetEmptySlotPlacePointCount() : 0;
    if (free == 0) {
        SelectionHaptic();
        return false;
    }
    // Kinds that stay together need room for the whole run: with 3 free places, such a run of 4 is
    // refused. For other kinds one free place is enough.
    return !TraitsOf(GlobalVariables::HoldedCoinUsageType).staysTogether || free >= static_cast<int>(run.size());
}

void FreeMoveControllerChallenge::StartTransfer(SlotBase* from, SlotBase* to) {
    CoinList run = HeldRun(from);
    auto* places = to->As<IPointsInSlot>();
    if (run.empty() || !places) return;
    // Counted before the call, because the run is moved from there and the order in which
    // arguments are evaluated isn't fixed.
    const int count = static_cast<int>(run.size());
    TransferController::Instance()->Transfer(std::move(run), places->GetEmptySlotPlacePoints(count, false), from, to);
}

void FreeMoveControllerChallenge::EndFreeMove() {
    // Done here and not through Cancel, which would also raise CANCEL_HOLD and report the move as
    // cancelled.
    GlobalVariables::IsFreeMoveActive = false;
    GlobalVariables::HoldedCoinIndex = GlobalVariables::HoldedCoinOrder = -1;
    ChangeAmount(-1);
    Raise(EventTypesBooster::BOOSTER_FREE_MOVE_ENDED);
    FreeMoveBoosterController::Instance()->ReportUse();
}

void FreeMoveControllerChallenge::FreeMoveWarning() {
    if (auto* vibration = VibrationController::Instance()) vibration->RigidImpactHaptic();
    Raise(EventTypesBooster::BOOSTER_FREE_MOVE_WRONG_CLICK);
}

}  // namespace game
