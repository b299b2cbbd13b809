/*
 * Carries out what special coins do beyond a plain one: their own surface, the object attached to
 * them and the way they leave. A key flies to its lock, leaves its slot and then announces the
 * opening. An iced coin puts a plain coin in its own place, has the slots judged again and saves
 * the slot. Attached objects are held by references that are tested before use, since they can go
 * before the coin does.
 */
#include "table/board/coins/CoinKinds.h"

#include "core/events/GameEvents.h"
#include "engine/render/ParticleSystem.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/coins/IcedCoinMesh.h"
#include "table/board/coins/LockController.h"
#include "table/board/coins/QuestionMark.h"
#include "table/board/coins/SpawnPlainCoins.h"
#include "table/board/coins/StickRopeController.h"
#include "table/board/look/ParabolicFlight.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotPlacePoint.h"

namespace game {

// Hidden

void CoinHidden::SetAllValuesOfCoin(int value) {
    // The value is kept but not shown: hidden coins of value 3 and 7 look alike.
    coinIndex = value;
    SetHiddenCoinMaterial(1);
}

void CoinHidden::SetHiddenCoinMaterial(int value) {
    ShowPlain(GameDataContainer::Instance()->GetHiddenCoinMaterial(value));
}

void CoinHidden::SetAttachedQuestionMark(QuestionMark* questionMark) { _questionMark = questionMark; }

// Forgetting the mark makes a second call harmless, which matters because both flights of an
// opened coin ask for this.
void CoinHidden::DeleteAttachedQuestionMark() {
    if (_questionMark) _questionMark->Destroy();
    _questionMark = nullptr;
}

// Rainbow

void CoinRainbow::SetAllValuesOfCoin(int /*value*/) {
    coinIndex = -1;
    ShowPlain(GameDataContainer::Instance()->GetRainbowCoinMaterial());
}

void CoinRainbow::Destroying() {
    // Made without a parent, so removing the coin doesn't take the burst along; it goes by itself
    // after two seconds.
    GameObject::Create("RainbowParticle", nullptr, [&](GameObject& burst) {
        burst.Transform().SetPosition(Transform().Position());
        burst.Add<ParticleSystem>(ParticleStyle::Sparkle(), true);
    }).Destroy(2);
}

// Bombed, locked

void CoinBombed::SetAttachedBombIcon(BombController* bombIcon) { _bomb = bombIcon; }

void CoinLocked::SetAttachedLockedIcon(LockController* lockIcon) { _lock = lockIcon; }

// Key

void CoinKey::SetAllValuesOfCoin(int value) { coinIndex = value; }

void CoinKey::SetTargetLock(LockController* targetLock) { _lock = targetLock; }

LockController* CoinKey::GetTargetLock() const {
    if (_lock) return _lock.Get();
    // Looked up anew on each call and not stored, so the answer follows the table in play.
    const SlotController* slots = TableManager::GetSlotsInPlay();
    return slots ? slots->GetLockControllerByGivenGUIID(guiid) : nullptr;
}

void CoinKey::SetKeyMaterial(const CoinMaterial* material) {
    // Null leaves the present surface as it is.
    if (material) ShowPlain(*material);
}

StepSequence CoinKey::MoveToTargetLock(Ref<SlotBase> from, Ref<SlotBase> to, Ref<LockController> targetLock,
                                       float time) {
    // The key or the lock may vanish during the flight. This reference, taken before the wait,
    // tells whether the key is still there; if either is gone, nothing opens.
    Ref<CoinKey> self = this;
    co_await FlyInArc(Object(), *targetLock->KeyTargetTransform, time);
    if (!self || !targetLock) co_return;
    KeyOpenedEventParameters opened{Ref<CoinBase>(this), from, to, targetLock};
    RemoveFromSlot(true);
    Object().Destroy();
    // Raised last, so listeners find the key's place already free.
    Raise(EventTypes::KEY_OPEN_TO_LOCK, opened);
}

// Iced

void CoinIced::SetAttachedIcedMesh(IcedCoinMesh* icedCoinMesh) {
    _cover = icedCoinMesh;
    // The link goes both ways: the cover learns of the coin here. Null only clears the coin's
    // side.
    if (icedCoinMesh) icedCoinMesh->AddAttachedIcedCoin(this);
}

void CoinIced::DeleteAttachedIcedMesh() {
    if (_cover) _cover->Destroy();
}

void CoinIced::ConvertCoinsToInGameCoins() {
    // Forgotten first, because pooling the coin drops its decorations and would destroy the cover
    // along with it.
    _cover = nullptr;
    if (!MemberOfSlotPlacePoint) return;
    // The slot is found through the place, so this must precede RemoveFromSlot, which forgets the
    // place. That in turn frees it before the plain coin is made.
    SlotBase& slot = *MemberOfSlotPlacePoint->Object().GetInParent<SlotBase>();
    RemoveFromSlot(false);
    SpawnPlainCoins(slot, CoinSpawnReason::ConvertFromIcedCoin, coinIndex, 1);
    DestroySequence();
    if (SlotController* slots = TableManager::GetSlotsInPlay()) {
        slots->ReSetAllSlotsIsMergeable();
        slots->HasAnyMergeableSlotSystems();
    }
    // Saved after the exchange, so that the slot is stored with the plain coin in it.
    slot.OnSlotSave();
}

// Sticked

void CoinSticked::SetAttachedRope(StickRopeController* rope) { _rope = rope; }

void CoinSticked::DeleteAttachedRope() {
    if (_rope) _rope->Destroy();
    _rope = nullptr;
}

}  // namespace game
