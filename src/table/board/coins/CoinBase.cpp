/*
 * Carries a coin through its life on screen: it is tied to a place, dressed from the table of
 * looks, tweened about and at last taken off the table. Place and coin refer to each other, and
 * RemoveFromSlot is what clears both ends. A newly opened coin first flies to the middle of the
 * screen, and only when that flight has ended is it sent on to the target display or shrunk away.
 * The popping farewells pay and remove the coin in their completion callback, so nothing is paid
 * before the pop has played.
 */
#include "table/board/coins/CoinBase.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/coins/CoinHold2.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/look/CoinMovement.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetItemUIBase.h"
#include "table/levels/TargetUIControllerBase.h"

namespace game {

namespace {

// As large as the target's picture.
constexpr float kScaleOnTarget = 0.55f;

// Coins of other kinds fail the cast and pass through untouched, so every flight can call this
// first.
void DeleteQuestionMark(CoinBase& coin) {
    if (auto* hidden = dynamic_cast<IHiddenCoin*>(&coin)) hidden->DeleteAttachedQuestionMark();
}

}  // namespace

// Runs on creation and again on each pull from the pool. The flights use CoinMovement without a
// check, so it has to be bound before any of them starts.
void CoinBase::Bind() { CoinMovement = Object().Get<game::CoinMovement>(); }

// Sets the coin's end of the link only. RemoveFromSlot empties the place only if its attachedCoin
// names this coin, so whoever places a coin must set that end too.
void CoinBase::SetMemberOfSlotPlacePoint(SlotPlacePoint* point) { MemberOfSlotPlacePoint = point; }

void CoinBase::RemoveFromSlot(bool setParentNull) {
    if (setParentNull) Object().SetParent(nullptr);
    // The place may hold another coin by now.
    if (MemberOfSlotPlacePoint && MemberOfSlotPlacePoint->attachedCoin == this)
        MemberOfSlotPlacePoint->attachedCoin = nullptr;
    // Forgotten in either case, so a second call finds no place to free.
    MemberOfSlotPlacePoint = nullptr;
}

// Doesn't free the place: a caller that needs it empty calls RemoveFromSlot first, as the thawing
// of an iced coin does.
void CoinBase::DestroySequence() {
    if (const auto pool = PoolOfCoin(coinUsageType))
        PoolingManager::Instance()->Push(*pool, Object());
    else
        Object().Destroy();
}

// Decorations are dropped through the virtual hook while the coin is still whole; Recycle comes
// last because references to the coin stop reading it once it has left the table.
void CoinBase::PushToPool() {
    Object().SetParent(nullptr);
    DropDecorations();
    Object().SetActive(false);
    Object().Recycle();
}

// Clears what the last use left behind. The value, the group id and AwaitedCounter keep their old
// contents until they are set again.
void CoinBase::PullFromPool() {
    Bind();
    MemberOfSlotPlacePoint = nullptr;
    isMoving = false;
    Fate = CoinFate::Stays;
    ResetLocalScale();
    Object().SetActive(true);
}

void CoinBase::ShowValue(int value) {
    // Must come before the look is fetched, since GetCoinCalculatedInfo reads coinIndex.
    coinIndex = value;
    ShowPlain(GetCoinCalculatedInfo().newCoinMaterial);
    // ShowPlain sets the face as well, so the number has to follow it. Value 4 shows a 5.
    if (auto* body = Object().GetInChildren<MeshRenderer>()) body->SetNumber(value + 1);
}

void CoinBase::ShowPlain(const CoinMaterial& material) {
    if (auto* body = Object().GetInChildren<MeshRenderer>()) {
        body->Material = material;
        body->SetFace("");
    }
}

// The lookup goes round the list and takes negative values as 0, so even a rainbow coin's -1
// yields a look.
const CoinHold2& CoinBase::GetCoinCalculatedInfo() const {
    return GameDataContainer::Instance()->GetCalculatedAndSelectedCoinInfo(coinIndex);
}

// Swaps the surface alone; the number stays on the face.
void CoinBase::ChangeTransferMaterial() {
    if (auto* body = Object().GetInChildren<MeshRenderer>())
        body->Material = GetCoinCalculatedInfo().newCoinOpenedMaterial;
}

// The target is the parent's origin, so the coin must be parented to its new place before this is
// called. Killing the old tween keeps two of them from pulling at one position.
void CoinBase::MoveToZeroPoint() {
    _moveToZeroPointTween.Kill();
    _moveToZeroPointTween = Tween::LocalMoveTo(Transform(), vec3(0), 0.25f);
}

// Starts from half size whatever the scale was, so a repeated call begins the bounce anew.
void CoinBase::SequenceScaleToNormal() {
    _scaleToNormalTween.Kill();
    Transform().SetLocalScale(0.5f);
    _scaleToNormalTween = Tween::ScaleTo(Transform(), 1, 0.25f).Ease(Ease::OutBounce);
}

void CoinBase::ResetRotation() { Transform().SetLocalEulerAngles({0, 180, 0}); }

void CoinBase::ResetLocalScale() { Transform().SetLocalScale(1); }

void CoinBase::SetCoinLocation() {
    SequenceScaleToNormal();
    Transform().SetLocalPosition(vec3(0));
    SpawnedCoinInSlotCoinSequence();
    ResetRotation();
}

// Dips to 0.85, overshoots to 1.15 and rests at 1, which takes 3 × 0.15 = 0.45 seconds.
void CoinBase::SpawnedCoinInSlotCoinSequence() {
    _spawnInSlotSequenceTween.Kill();
    _spawnInSlotSequenceTween = Tween::Sequence();
    for (float scale : {0.85f, 1.15f, 1.f}) _spawnInSlotSequenceTween.Append(Tween::ScaleTo(Transform(), scale, 0.15f));
}

StepSequence CoinBase::MoveCoinToCenterOfScreen(bool spawnVirtualMoney, bool targetChange, bool collectCoins,
                                                bool rotateAround) {
    TargetController& targets = *TargetController::Instance();
    // Kept as a Ref because the display may be gone when the flight ends; it is tested again
    // before its last use.
    Ref<TargetUIControllerBase> display = targets.GetAttachedTargetUISystem();
    DeleteQuestionMark(*this);
    if (targetChange) {
        // Waits as long as the flight's own delay, so the next target is announced when the coin
        // sets off. The captured Ref lets the callback notice that the controller has gone
        // meanwhile.
        Tween::DelayedCall(0.25f, [controller = Ref<TargetController>(&targets)] {
            if (controller && controller->OnSetNextTarget) controller->OnSetNextTarget(true);
        });
    } else {
        targets.RaiseTargetReachEvent(false);
    }

    co_await CoinMovement->MoveToCenterOfTheScreen(display->CenterOfTheScreen, {.duration = 1,
                                                                                .delayTime = 0.25f,
                                                                                .coinDestroyDelay = 1,
                                                                                .coinScaleMultiplier = 1.75f,
                                                                                .spawnVirtualMoney = spawnVirtualMoney,
                                                                                .targetChange = targetChange,
                                                                                .collectAllCoins = collectCoins});

    if (targetChange && Remote().IsTargetActive) {
        // The second flight sees to the coin's removal, even when it finds no target to fly to.
        // Going on from here would start the shrinking on top of it.
        MoveCoinToTargetImage(spawnVirtualMoney, true, false, rotateAround);
        co_return;
    }
    if (!collectCoins && display) display->SetTargetValues(1.75f);
    DestroyLastOpenedNotReachedTargetCoin(1);
}

void CoinBase::MoveCoinToTargetImage(bool spawnVirtualMoney, bool isUITargetChange, bool collectCoins,
                                     bool rotateAround) {
    DeleteQuestionMark(*this);
    auto* display = TargetController::Instance()->GetAttachedTargetUISystem();
    auto* item = display ? display->GetCorrectTargetUI() : nullptr;
    // Without a display or a current target there is nowhere to fly, so the coin shrinks away
    // within a second instead.
    if (!item) return DestroyLastOpenedNotReachedTargetCoin(1);
    CoinMovement->MoveToTargetPoint(*item->CoinTargetPoint, {.duration = 1,
                                                             .delayTime = 0.25f,
                                                             .coinDestroyDelay = 0.35f,
                                                             .coinScaleMultiplier = kScaleOnTarget,
                                                             .spawnVirtualMoney = spawnVirtualMoney,
                                                             .targetChange = isUITargetChange,
                                                             .collectAllCoins = collectCoins,
                                                             .rotateAround = rotateAround});
}

// Needs a challenge display with a current target: neither is tested before use.
void CoinBase::MoveCoinToChallengeTargetImage() {
    DeleteQuestionMark(*this);
    auto* display = TargetController::Instance()->GetAttachedChallengeTargetUISystem();
    CoinMovement->MoveToChallengeTargetPoint(*display->GetCorrectTargetUI()->CoinTargetPoint,
                                             {.duration = 1.35f,
                                              .delayTime = 0.5f,
                                              .coinDestroyDelay = 0,
                                              .coinScaleMultiplier = kScaleOnTarget,
                                              .rotateAround = true});
}

// Two full backward turns while the coin shrinks to nothing. The coin is destroyed when the
// scaling ends, and doesn't go back to a pool.
void CoinBase::DestroyLastOpenedNotReachedTargetCoin(float duration) {
    Tween::RotateBy(Transform(), {-720, 0, 0}, duration);
    Tween::ScaleTo(Transform(), 0, duration).Ease(Ease::InBack).OnComplete([this] { Object().Destroy(); });
}

// Sizes are relative to the scale at the time of the call, not after the delay: a coin at 0.8 goes
// to 0.92, 0.4 and back to 0.8. The pop lasts half a second after the delay. It removes nothing;
// callers do that on completion.
Tween CoinBase::Pop(float delay) {
    const float scale = Transform().LocalScale().x;
    Tween pop = Tween::Sequence();
    pop.AppendInterval(delay);
    pop.Append(Tween::ScaleTo(Transform(), 1.15f * scale, 0.25f));
    pop.Append(Tween::ScaleTo(Transform(), 0.5f * scale, 0.125f));
    pop.Append(Tween::ScaleTo(Transform(), scale, 0.125f));
    return pop.BelongsTo(*this);
}

namespace {

// Shows the icon only. The balance changes through MoneyManager, so one can happen without the
// other.
void ShowMoneyIcon(const CoinBase& coin) {
    if (auto* icons = MoneyVirtualController::Instance()) icons->SpawnMoneyVirtualAndSet(coin.Transform(), 1, 1);
}

}  // namespace

void CoinBase::CoinSequenceInLevelEnd(float delay, bool addMoney) {
    Pop(delay).OnComplete([this, addMoney] {
        if (addMoney) {
            ShowMoneyIcon(*this);
            MoneyManager::Instance()->ChangeMoneyAmount(1);
        }
        // Comes last, because the icon is placed by the coin's transform.
        DestroySequence();
    });
}

// Icon and payment are chosen separately here, so a coin can show money that is not added by this
// call. The tween is returned for the caller to time further steps by.
Tween CoinBase::CoinSequenceForSlotComplete(float delay, bool addMoney, bool spawnVirtualMoney) {
    return Pop(delay).OnComplete([this, addMoney, spawnVirtualMoney] {
        if (spawnVirtualMoney) ShowMoneyIcon(*this);
        if (addMoney) MoneyManager::Instance()->ChangeMoneyAmount(1);
        Object().Destroy();
    });
}

}  // namespace game
