/*
 * Finds a slot's groups of locked coins at once and gives each its lock after DecorationDelay,
 * when coins that have gone meanwhile are dropped. Lock and coins know each other: each coin holds
 * the lock, and the lock holds the group.
 */
#include "table/levels/SpawnLockedCoinLockIcon.h"

#include <algorithm>

#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/LockController.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/levels/CoinGroups.h"

namespace game {

namespace {

ILockedCoin& AsLocked(const Ref<CoinBase>& coin) { return dynamic_cast<ILockedCoin&>(*coin); }

void AttachLock(const CoinList& group, const CoinMaterial* material) {
    if (std::ranges::any_of(group, [](const auto& coin) { return AsLocked(coin).HasAttachedLockedCoinIcon(); })) return;
    LockController& lock = *CreateLockIcon().Get<LockController>();
    // The group's id is read from its front coin, so the group must not be empty here.
    lock.SetGUIID(group.front()->guiid);
    lock.SetLockMaterial(material);
    lock.Transform().SetPosition(PlaceOnGroup(group));
    // Without an ILockInSlot above the coin the lock is still made and attached, but no slot lists
    // it.
    if (auto* slot = group.front()->MemberOfSlotPlacePoint->Object().GetInParent<ILockInSlot>())
        slot->AddLockToList(&lock);
    lock.SetParent(&group.front()->Object());
    for (const auto& coin : group) AsLocked(coin).SetAttachedLockedIcon(&lock);
    lock.AttachedCoins = group;
}

}  // namespace

void SpawnLockedCoinLockIcon::SpawnLockedCoinLockIcons(SlotController& controller, int slotIndex,
                                                       const CoinMaterial* material) {
    auto groups = FindCoinGroups(controller, slotIndex, CoinUsageType::LockedCoin);
    if (groups.empty()) return;
    // Only the pointer is kept, so the material must live until the delayed step has run.
    CallLater(DecorationDelay(), [groups = std::move(groups), material]() mutable {
        for (CoinList& group : groups) {
            RemoveGoneCoins(group);
            if (!group.empty()) AttachLock(group, material);
        }
    });
}

}  // namespace game
