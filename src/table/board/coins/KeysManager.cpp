/*
 * Handles the two steps of opening a lock with a key, each started by an event. KEY_OPENED starts
 * the key's flight to its lock and reports it with KEY_MOVE_TO_TARGET. KEY_OPEN_TO_LOCK takes the
 * locked coins away, spawns as many plain ones of their value, and ends by saving both slots and
 * raising LOCK_OPENED.
 */
#include "table/board/coins/KeysManager.h"

#include "core/events/GameEvents.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/LockController.h"
#include "table/board/coins/SpawnPlainCoins.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotPlacePoint.h"

namespace game {

void KeysManager::OnEnabled() {
    Subscribe(EventTypes::KEY_OPENED, this, &KeysManager::OnKeyMoveToTarget);
    Subscribe(EventTypes::KEY_OPEN_TO_LOCK, this, &KeysManager::OnKeyOpenToLock);
}

void KeysManager::OnDisabled() {
    Unsubscribe(EventTypes::KEY_OPENED, this, &KeysManager::OnKeyMoveToTarget);
    Unsubscribe(EventTypes::KEY_OPEN_TO_LOCK, this, &KeysManager::OnKeyOpenToLock);
}

void KeysManager::OnKeyMoveToTarget(const KeyOpenedEventParameters& opened) {
    auto* key = dynamic_cast<ICoinKey*>(opened.keyCoin.Get());
    LockController* lock = key ? key->GetTargetLock() : nullptr;
    if (!lock) return;
    StartSteps(key->MoveToTargetLock(opened.fromSlot, opened.toSlot, lock, keyMoveToTargetTimer));
    Raise(EventTypes::KEY_MOVE_TO_TARGET,
          KeyMoveToTargetEventParameters{opened.fromSlot, opened.toSlot, Ref<LockController>(lock)});
}

void KeysManager::OnKeyOpenToLock(const KeyOpenedEventParameters& opened) {
    Ref<LockController> lock = opened.targetLock;
    Ref<SlotBase> from = opened.fromSlot, to = opened.toSlot;
    if (!lock || !to) return;

    // The lock hangs on one of the coins that are about to go.
    lock->Object().SetParent(nullptr);
    int value = 0, count = 0;
    // The first coin still in a slot gives the value for the whole group. Coins that are gone do
    // not count: 5 attached with one missing give 4 plain ones.
    for (const auto& coin : lock->AttachedCoins) {
        if (!coin || !coin->MemberOfSlotPlacePoint) continue;
        if (count++ == 0) value = coin->coinIndex;
        coin->RemoveFromSlot(false);
        coin->Object().Destroy();
    }
    if (auto* locks = to->As<ILockInSlot>()) locks->RemoveLockFromList(lock.Get());
    if (count > 0) SpawnPlainCoins(*to, CoinSpawnReason::RevertByLockedCoin, value, count);

    // This may run later, so it holds references and tests them again before use.
    const auto finish = [lock, from, to] {
        if (lock) lock->Object().Destroy();
        if (from) from->OnSlotSave();
        if (to) to->OnSlotSave();
        Raise(EventTypes::LOCK_OPENED);
    };
    // With no coins there is nothing to wait for. Otherwise the delay is about one frame for each
    // spawned coin: 4 coins at 1/60 s wait about 0.07 s.
    if (count == 0) return finish();
    Tween::DelayedCall(Time::Delta() * static_cast<float>(count), finish);
}

}  // namespace game
