/*
 * Carries out a player's move of a coin group from one slot to another. CheckAndStartTransfer
 * judges the move, StartTransfer picks the group and the free places, Transfer settles order,
 * timing and flip, and CoinsTransfering runs the flights and announces start and completion.
 * Ownership of the coins changes in the first frame, before any wait, so the slots already show
 * the result while the coins are still in the air. Code after a wait must therefore test its
 * references again.
 */
#include "table/board/TransferController.h"

#include <algorithm>
#include <climits>

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/GameData.h"
#include "kit/VibrationController.h"
#include "table/board/ArmedBooster.h"
#include "table/board/MoveRules.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/coins/RainbowTransferController.h"
#include "table/board/look/CoinMovement.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

// The first coin stands for the whole group. A missing group and an empty one both give no face.
std::optional<CoinFace> FaceOf(const std::optional<CoinList>& group) {
    if (!group || group->empty()) return std::nullopt;
    const CoinBase& first = *group->front();
    return CoinFace{first.coinUsageType, first.coinIndex};
}

// Refuse stays silent: neither a haptic nor TRANSFER_FAIL. The other refusals raise the event even
// without a vibration controller.
void ShowRefusal(MoveAnswer answer, SlotBase* from, SlotBase* to) {
    auto* vibration = VibrationController::Instance();
    if (vibration && answer == MoveAnswer::FailNoRoom) vibration->SelectionHaptic();
    if (vibration && answer == MoveAnswer::FailWrongValue) vibration->RigidImpactHaptic();
    if (answer != MoveAnswer::Refuse)
        Raise(EventTypes::TRANSFER_FAIL, TransferFailedEventParameters{from->SlotIndex, to->SlotIndex});
}

void CountWrongMove() {
    Raise(AudioEnum::PlayWrongMove);
    Player::SetCoinWrongMoved(Player::GetCoinWrongMoved() + 1);
    Player::SetCoinWrongMovedEveryMerge(Player::GetCoinWrongMovedEveryMerge() + 1);
}

CoinMovementType ChooseMovement(SlotBase* from, SlotBase* to, CoinMovementType setting) {
    // Spiral, and moves between slots of equal y, keep the configured movement. Otherwise the
    // direction decides: from y 2 to y 1 starts at the front, from 1 to 2 at the back.
    if (setting == CoinMovementType::Spiral || from->y == to->y) return setting;
    return from->y > to->y ? CoinMovementType::StartFromFront : CoinMovementType::StartFromBack;
}

}  // namespace

bool TransferController::CheckAndStartTransfer(SlotBase* from, SlotBase* to) {
    // Read once, so that the rule that judges the move also carries it out. A refused move returns
    // before EndFreeMove, so the free move stays available.
    const bool isFreeMove = GlobalVariables::IsFreeMoveActive;
    if (!(isFreeMove ? freeMove->CanTransfer(from, to) : CanTransfer(from, to))) {
        CountWrongMove();
        return false;
    }

    bool isChallenge = GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE);
    // Raised before the transfer changes the slots, while the board still stands as it did before
    // the move.
    Raise(isChallenge ? EventTypes::SNAP_SHOT : EventTypes::SNAPSHOT_INGAME);
    if (isFreeMove)
        freeMove->StartTransfer(from, to);
    else
        StartTransfer(from, to);
    if (auto* merge = from->As<IMerge>()) merge->StopMergeableParticle();
    SelectionHaptic();
    Player::SetCoinMoved(Player::GetCoinMoved() + 1);
    Player::SetCoinMovedEveryMerge(Player::GetCoinMovedEveryMerge() + 1);
    if (isFreeMove) freeMove->EndFreeMove();
    return true;
}

bool TransferController::CanTransfer(SlotBase* from, SlotBase* to) {
    // A target whose hidden coins are converting refuses without haptic or event, though
    // CheckAndStartTransfer still counts a wrong move.
    if (to && to->GetAreHiddenCoinsConverting()) return false;

    MoveQuestion question;
    if (auto* source = from->As<ICoinTransfer>()) {
        auto group = source->GetLastOrderCoinBundle();
        question.source = FaceOf(group);
        question.sourceCount = group ? static_cast<int>(group->size()) : 0;
    }
    if (auto* target = to->As<ICoinTransfer>()) {
        auto group = target->GetLastOrderCoinBundle();
        question.isTargetEmpty = !group;
        question.target = FaceOf(group);
    }
    auto* places = to->As<IPointsInSlot>();
    // A target without place points reports INT_MAX, so the number of coins cannot exceed the
    // room.
    question.freePlaces = places ? places->GetEmptySlotPlacePointCount() : INT_MAX;

    MoveAnswer answer = JudgeMove(question);
    if (answer != MoveAnswer::Accept) ShowRefusal(answer, from, to);
    return answer == MoveAnswer::Accept;
}

void TransferController::StartTransfer(SlotBase* from, SlotBase* to) {
    auto* source = from->As<ICoinTransfer>();
    auto* target = to->As<IPointsInSlot>();
    if (!source || !target) return;
    if (auto group = source->GetLastOrderCoinBundle()) {
        // Counted before the call, because the group is moved from in the same argument list,
        // whose evaluation order is not fixed.
        int count = static_cast<int>(group->size());
        Transfer(std::move(*group), target->GetEmptySlotPlacePoints(count, false), from, to);
    }
}

void TransferController::Transfer(CoinList group, PointList places, SlotBase* from, SlotBase* to) {
    if (group.empty() || places.empty()) return;
    const CoinUsageType kind = group.front()->coinUsageType;
    // Reversing both lists keeps each coin paired with its place when they are equally long, and
    // only turns the launch order round: A, B, C to places 1, 2, 3 becomes C, B, A to 3, 2, 1. It
    // applies to moves to a higher index in another row, such as 3 to 7, but not 3 to 4.
    if (from->SlotIndex < to->SlotIndex && !IsSameRow(from->SlotIndex, to->SlotIndex) &&
        !TraitsOf(kind).staysTogether && kind != CoinUsageType::Rainbow) {
        std::ranges::reverse(group);
        std::ranges::reverse(places);
    }

    float distance = glm::distance(group.front()->Transform().Position(), places.front()->Transform().Position());
    // Flights longer than 2 units take longer: a distance of 7 adds (7 - 2) / 10 = 0.5 to the
    // duration, a distance of 1.5 adds nothing.
    float additionalDuration = distance > 2 ? (distance - 2) / 10 : 0;
    CoinMovementType setting = GlobalVariables::GameData->GameSettingsData.CoinMovementType;
    FlipType flip = setting == CoinMovementType::Spiral ? GetFlipType(from, to) : FlipType::None;
    StartSteps(CoinsTransfering(ChooseMovement(from, to, setting), std::move(group), std::move(places),
                                additionalDuration, flip, from, to));

    // The slide has to follow StartSteps, which has by now taken the moved coins out of the source
    // slot.
    if (auto* slide = from->As<ISlideCoinInSlot>()) slide->SlideAllCoinsToBack();
    // Both slots are written in the frame in which the coins change sides, so that ending the game meanwhile loses none.
    to->OnSlotSave();
}

// Lists and references are taken by value because the sequence outlives the call that starts it.
// The group must not be empty, which Transfer ensures.
StepSequence TransferController::CoinsTransfering(CoinMovementType movementType, CoinList group, PointList places,
                                                  float additionalDuration, FlipType flipType, Ref<SlotBase> from,
                                                  Ref<SlotBase> to) {
    const int size = static_cast<int>(group.size());
    // With too few places only the tail of the group moves: of 5 coins and 3 places, coins 2, 3
    // and 4 go to places 0, 1 and 2, while coins 0 and 1 stay.
    const int moved = std::min(size, static_cast<int>(places.size()));
    const bool staysTogether = TraitsOf(group.front()->coinUsageType).staysTogether;
    const TransferCompletedParameters move{from->SlotIndex, to->SlotIndex, group.front()->coinIndex, size};
    Raise(EventTypes::TRANSFER_START, TransferCompletedParameters(move));

    for (int i = 0; i < moved; ++i) group[size - 1 - i]->isMoving = true;
    if (auto* offer = to->As<ICoinOffer>()) offer->DeleteVirtualCoinOfferReward();
    // Clicks on the target stay off until the coins have landed.
    to->SetIsClickable(false);

    if (staysTogether) flipType = FlipType::None;
    const bool startsInFront = movementType == CoinMovementType::StartFromFront && !staysTogether;
    // The delay is counted in frames of the current length: at 0.02 seconds a frame and a setting
    // of 3, the launches wait 0.06, 0.12, 0.18 and so on. Coins that stay together get no delay
    // and leave at once.
    const float delayStep =
        staysTogether ? 0 : Time::Delta() * static_cast<float>(GlobalVariables::CoinTransitionDelay);
    Steps lastFlight;
    for (int launch = 0; launch < moved; ++launch) {
        int i = startsInFront ? launch : moved - 1 - launch;
        float delay = delayStep * static_cast<float>(launch + 1);
        // The last launch has the longest delay and all flights share one duration, so waiting for
        // this one also covers those before it.
        lastFlight =
            StartSteps(PlaceCoinToTarget(group[size - moved + i], places[i], additionalDuration, flipType, delay));
    }
    CarryDecorations(group[size - moved].Get(), from.Get(), to.Get());
    Raise(AudioEnum::PlayCoinMoveSound);
    // The check for hidden coins runs only when the whole group has left; a remainder skips it.
    if (moved == size)
        if (auto* source = from->As<ICoinTransfer>()) from->StartSteps(source->CheckHiddenCoins());

    co_await lastFlight;

    // Either slot may have been destroyed during the flight. The sequence then ends without
    // announcing completion.
    if (!from || !to) co_return;
    // Started but not awaited, so the steps below do not wait for the rainbow check to finish.
    if (rainbowTransferController)
        rainbowTransferController->StartSteps(rainbowTransferController->CheckRainbowCoins(group, places, to));
    for (const auto& coin : group)
        if (coin) coin->isMoving = false;
    to->SetIsClickable(true);
    if (GameStateManager::Instance()->CheckGameState(GameStates::PLAYING))
        Raise(EventTypes::CHECK_AND_OFFERCOIN, CheckAndOfferCoinEventParameters{group, to});
    Raise(EventTypes::SLOTCONTROLLER_RESUBSCRIBE);
    Raise(EventTypes::TRANSFER_COMPLETE, TransferCompletedParameters(move));
    // Handlers of the events above could remove a slot, hence the second test. This save records
    // the state after landing; Transfer made the earlier one.
    if (from) from->OnSlotSave();
    if (to) to->OnSlotSave();
}

// Everything before the first wait runs within the caller's StartSteps, which is why the slots are
// up to date as soon as Transfer returns. Moving a slot change below the wait would break that.
StepSequence TransferController::PlaceCoinToTarget(Ref<CoinBase> coin, Ref<SlotPlacePoint> place,
                                                   float additionalDuration, FlipType flipType, float delay) {
    if (flipType != FlipType::None) coin->ResetRotation();
    // The old place is given up before the new one is set, as a coin belongs to one place point at
    // a time. Coin and place then refer to each other, and both sides must be kept in step.
    coin->RemoveFromSlot(false);
    coin->SetMemberOfSlotPlacePoint(place.Get());
    place->SetAttachedCoin(coin.Get());
    coin->Object().SetParent(&place->Object());
    // Local scale is relative to the parent, so it is reset after the parent has changed.
    coin->ResetLocalScale();

    // The cap keeps long groups from dragging: a computed delay of 0.72 waits 0.5 seconds.
    co_await Seconds(std::min(delay, 0.5f));

    // Whoever took the coin off the table meanwhile also ended its flight.
    if (!coin || !place) co_return;
    float duration = GlobalVariables::GameData->GameSettingsData.CoinTransitionDuration + additionalDuration;
    Tween arc = coin->CoinMovement->ParabolicMovement(place->Object(), CoinTransitionEaseType, duration);
    // The flip runs beside the arc for the same duration, so awaiting the arc is enough.
    coin->CoinMovement->FlipRotate(flipType, duration, coin->coinUsageType);
    co_await arc;
}

void TransferController::CarryDecorations(CoinBase* first, SlotBase* from, SlotBase* to) {
    // Within one slot, the add followed by the remove below would strike the decoration from its
    // own list.
    if (from == to) return;
    // Only the first moved coin is asked for its bomb or ice cover. The lists change only if both
    // slots can hold that decoration and the coin has one.
    if (auto* bombed = dynamic_cast<IBombedCoin*>(first)) {
        auto *source = from->As<IBombInSlot>(), *target = to->As<IBombInSlot>();
        BombController* bomb = bombed->GetAttachedBombIcon();
        if (source && target && bomb) {
            target->AddBombToList(bomb);
            source->RemoveBombFromList(bomb);
        }
    }
    if (auto* iced = dynamic_cast<IIcedCoin*>(first)) {
        auto *source = from->As<IIcedInSlot>(), *target = to->As<IIcedInSlot>();
        IcedCoinMesh* cover = iced->GetAttachedIcedMesh();
        if (source && target && cover) {
            target->AddIceToList(cover);
            source->RemoveIceFromList(cover);
            // The cover keeps its own link to the slot, which must change along with the two
            // lists.
            cover->SetAttachedSlot(target);
        }
    }
}

Tween TransferController::MoveSpawnedCoin(SlotSystem* slotSystem, CoinBase* coin) {
    Tween hop = coin->CoinMovement->ParabolicMovement(CoinTransitionEaseType);
    // Only the hop is returned; the flip has its own duration, so a caller waiting on the result
    // does not wait for the flip.
    coin->CoinMovement->FlipRotate(GetFlipType(slotSystem->GetCurrentActiveSlot()),
                                   GlobalVariables::CoinMovementTimeWithoutTransition * 2, coin->coinUsageType);
    return hop;
}

namespace {

// Takes a signed column offset: moving from x 3 to x 1 gives -2 and flips Right. Zero has no side
// and picks one at random through a cast, so the numeric values of FlipType matter here.
FlipType FlipTowards(int column) {
    if (column < 0) return FlipType::Right;
    if (column > 0) return FlipType::Left;
    return static_cast<FlipType>(Random::Range(1, 3));
}

}  // namespace

FlipType TransferController::GetFlipType(SlotBase* from, SlotBase* to) { return FlipTowards(to->x - from->x); }

// Without a source slot, the side is measured from column 0.
FlipType TransferController::GetFlipType(SlotBase* to) { return FlipTowards(to->x); }

}  // namespace game
