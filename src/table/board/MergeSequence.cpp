/*
 * Plays the merge of a slot as a coroutine: the coins fly to the bottom place one by one, are
 * destroyed, and two new coins appear. The normal sequence wraps rope removal, rewards, first
 * openings and saving around that core; the challenge sequence keeps the core and reports the new
 * coin. Both read the merged value before the first wait, because the coins that carry it are gone
 * afterwards, and both need a coin on the bottom place.
 */
#include "table/board/MergeSequence.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/PendingReward.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/Camera.h"
#include "kit/VibrationController.h"
#include "table/board/CurrentTable.h"
#include "table/board/MergeController.h"
#include "table/board/coins/CoinHold2.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/coins/SpawnPlainCoins.h"
#include "table/board/slots/CoinSlot.h"
#include "table/board/slots/SlotDecorator.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/flow/AfterMergeIndicatorsController.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

namespace {

constexpr float kGatherSeconds = 0.25f;

void BeginMerge(CoinSlot& slot) {
    Raise(EventTypes::MERGE_STARTED);
    if (auto* screen = GamePlayUIController::Instance()) screen->ChangeInteractableMergeButton(false);
    slot.RemoveAllBombsFromList();
}

// Each coin is asked for its rope before that rope is deleted, as the answer decides whether
// listeners hear of it. The events go out once for the whole slot, after the last rope is gone.
void DeleteRopes(CoinSlot& slot) {
    bool hadRope = false;
    for (const auto& coin : slot.GetAllSpesificCoins(CoinUsageType::StickedCoin)) {
        auto& sticked = dynamic_cast<IStickedCoin&>(*coin);
        hadRope |= sticked.HasAttachedRope();
        sticked.DeleteAttachedRope();
    }
    if (!hadRope) return;
    Raise(EventTypesInGameElements::StickedCoinsConverted);
    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

/// The highest coin on a place below `end`; moves `end` down to it.
CoinBase* NextFromTop(const CoinSlot& slot, std::size_t& end) {
    // `end` is one past the next place to look at, so a caller starts with the number of places.
    // With coins on places 0 to 2 of 10, the first call skips 9 to 3, returns the coin on 2 and
    // leaves `end` at 2.
    while (end > 0)
        if (CoinBase* coin = slot.slots[--end]->GetAttachedCoin()) return coin;
    return nullptr;
}

Tween MoveToBottom(const CoinSlot& slot, CoinBase& coin) {
    // A pickup tween still running would pull at the same transform during the flight down.
    coin.PickupTween.Kill();
    return Tween::MoveTo(coin.Transform(), slot.slots.front()->Transform().Position(), kGatherSeconds);
}

/// One after the other, from the top, they go to the bottom of the slot and vanish there.
StepSequence Gather(CoinSlot& slot) {
    Tween lastMove;
    for (std::size_t end = slot.slots.size(); CoinBase* coin = NextFromTop(slot, end);) {
        // Only the last tween is kept: all flights last equally long, so the one started last also
        // lands last.
        lastMove = MoveToBottom(slot, *coin);
        co_await EndOfFrame();
    }
    Raise(AudioEnum::PlayMergeSound);
    if (slot.decorator) slot.decorator->OnPlayDisappearingParticle();
    // The caller destroys the coins right after this, so the last one has to land first.
    co_await lastMove;
}

void Celebrate(const CoinSlot& slot, int producedValue) {
    const auto& look = GameDataContainer::Instance()->GetCalculatedAndSelectedCoinInfo(producedValue);
    if (slot.decorator) slot.decorator->PlayMerged(look.newCoinMaterial.Color);
}

CoinBase* TopCoin(const CoinSlot& slot) {
    const SlotPlacePoint* top = slot.GetLastFullSlotPlacePoint();
    return top ? top->GetAttachedCoin() : nullptr;
}

/// Promised together with the merged coins, whenever the game ends.
void PayLater(float amount, float seconds) {
    PendingReward reward;
    // The promise is made at once and settled only when the money is really added. The callback
    // owns a copy of the reward, and without a MoneyManager it leaves that promise unsettled.
    reward.Promise(amount);
    Tween::DelayedCall(seconds, [reward, amount]() mutable {
        auto* money = MoneyManager::Instance();
        if (!money) return;
        reward.Settle();
        money->ChangeMoneyAmount(amount);
    });
}

void GiveMergeRewards(CoinSlot& slot, float rewardCoinAmountForMerge, double start) {
    if (!Remote().MergeRewardActive) return;
    constexpr double kPaidAfter = 0.75;
    // The delay counts from the start of the merge, not from now. If gathering took 0.4 s, the
    // money follows after 0.35 s; if it took 0.9 s, the difference is negative and is raised to 0.
    PayLater(rewardCoinAmountForMerge, static_cast<float>(std::max(start + kPaidAfter - Time::SinceStart(), 0.0)));
    slot.CallLater(0.25f, [&slot] {
        if (auto* money = MoneyVirtualController::Instance())
            money->SpawnMoneyVirtualAndSet(slot.moneyVirtualSpawnPoint->Transform(), 10, 1);
    });
    slot.CallLater(0.5f, [&slot, rewardCoinAmountForMerge] {
        if (auto* indicators = AfterMergeIndicatorsController::Instance())
            indicators->SpawnAfterMergeIndicator(AfterMergeIndicatorTypes::MoneyIndicatorInWorld,
                                                 rewardCoinAmountForMerge,
                                                 slot.moneyIndicatorSpawnPoint->Transform().Position(), nullptr);
    });
}

/// The value that was opened just now flies to the middle of the screen; the slot keeps the second coin.
void SendOpenedCoinAway(CoinSlot& slot) {
    // The target is checked now and the result carried into the callback, because it may have
    // changed by the time the delay is over.
    bool isUiTargetReached = CurrentTable::CheckUITargetReached();
    CoinBase* coin = TopCoin(slot);
    if (!coin) return;
    // Leaving the slot comes before the delay, so the save that follows in MergeSequence no longer
    // finds this coin there. The Ref in the callback is tested again since the coin may be
    // destroyed meanwhile.
    coin->RemoveFromSlot(true);
    Tween::DelayedCall(GlobalVariables::TargetUIImageMovementDuration, [coin = Ref<CoinBase>(coin), isUiTargetReached] {
        if (!coin) return;
        coin->ChangeTransferMaterial();
        MergeController::Instance()->SendOpenedCoinToCenterOfScreen(coin.Get(), true, isUiTargetReached);
    });
}

void SpawnBadges(const CoinSlot& slot) {
    auto* money = MoneyVirtualController::Instance();
    const Camera* camera = Camera::Main();
    if (!money || !camera) return;
    // The badges are spawned on a canvas, hence the conversion from world to screen, which needs a
    // main camera.
    vec3 point = camera->WorldToScreen(slot.moneyVirtualSpawnPoint->Transform().Position());
    if (Remote().HomePageActive)
        money->SpawnShieldAndSetForCanvas(point, 5, nullptr, 1);
    else
        money->SpawnBadgeVirtualAndSetForCanvas(point, 5, nullptr, 1);
}

}  // namespace

StepSequence MergeSequence(CoinSlot& slot, bool& isMerging, float rewardCoinAmountForMerge, bool IsCombo) {
    ScopedFlag merging{isMerging};
    // Taken before the gathering, so that GiveMergeRewards can subtract the time it took.
    const double start = Time::SinceStart();
    BeginMerge(slot);
    int mergedValue = slot.slots.front()->GetAttachedCoin()->GetCoinIndex();
    DeleteRopes(slot);

    co_await Gather(slot);
    GiveMergeRewards(slot, rewardCoinAmountForMerge, start);
    slot.DestroyAllAttachedCoins();
    SelectionHaptic();

    auto& values = *GameDataContainer::Instance();
    CoinInfo produced = values.GetCoinByEnum(mergedValue + 1);
    // A merge of value 4 asks for value 5. If that one is closed, the first opened value that is
    // not closed takes its place, so from here on only `produced` tells what was spawned.
    if (produced.HasClosed) produced = values.GetNotClosedOpenedFirstCoin();
    SpawnPlainCoins(slot, CoinSpawnReason::AfterMerge, produced.coinIndex, 2);
    Celebrate(slot, produced.coinIndex);
    if (produced.HasOpened) SendOpenedCoinAway(slot);
    slot.OnSlotSave();
    SpawnBadges(slot);

    // Cleared by hand ahead of the event, so that listeners of MERGE_ENDED already find the slot
    // free.
    isMerging = false;
    Raise(EventTypes::MERGE_ENDED);
    // MERGE follows one frame's time later, after another save. It carries the value that was
    // merged, not the one produced.
    slot.CallLater(Time::Delta(), [&slot, mergedValue, IsCombo] {
        slot.OnSlotSave();
        Raise(EventTypes::MERGE, MergeEventParameters{mergedValue, IsCombo ? 1 : 0, slot.SlotIndex});
    });
}

// Takes the next value without asking whether it is closed, and leaves ropes alone.
StepSequence MergeSequenceForChallenge(CoinSlot& slot, bool& isMerging) {
    ScopedFlag merging{isMerging};
    BeginMerge(slot);
    int mergedValue = slot.slots.front()->GetAttachedCoin()->GetCoinIndex();
    co_await Gather(slot);
    slot.DestroyAllAttachedCoins();
    SelectionHaptic();
    SpawnPlainCoins(slot, CoinSpawnReason::AfterMerge, mergedValue + 1, 2);
    Celebrate(slot, mergedValue + 1);

    isMerging = false;
    Raise(EventTypes::MERGE_ENDED);
    // The event needs the coin itself, so it is looked up after spawning and kept in a Ref until
    // the delayed call; an empty slot announces nothing.
    if (CoinBase* created = TopCoin(slot))
        slot.CallLater(Time::Delta(), [created = Ref<CoinBase>(created)] {
            Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_MERGE, MergeEventParametersChallenge{created});
        });
}

}  // namespace game
