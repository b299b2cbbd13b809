/*
 * Hangs one shared bomb on each group of bombed coins, in two stages. The groups are found and
 * their counters handed to AwaitCounters at once, while the bombs are made after DecorationDelay.
 * By then RemoveGoneCoins has trimmed each group, and the bomb takes its number from the
 * AwaitedCounter of the front coin.
 */
#include "table/levels/SpawnBombedCoinsBombIcon.h"

#include <algorithm>

#include "table/board/coins/BombController.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/levels/CoinGroups.h"

namespace game {

namespace {

IBombedCoin& AsBombed(const Ref<CoinBase>& coin) { return dynamic_cast<IBombedCoin&>(*coin); }

void AttachBomb(const CoinList& group) {
    // One coin with a bomb is enough to pass over the whole group, so a repeated call adds no
    // second bomb.
    if (std::ranges::any_of(group, [](const auto& coin) { return AsBombed(coin).HasAttachedBombCoinIcon(); })) return;
    BombController& bomb = *CreateBombIcon().Get<BombController>();
    bomb.SetRemainingMoveCount(group.front()->AwaitedCounter);
    bomb.Transform().SetPosition(PlaceOnGroup(group));
    // The coins may have moved to another slot since.
    if (auto* slot = group.front()->MemberOfSlotPlacePoint->Object().GetInParent<IBombInSlot>())
        slot->AddBombToList(&bomb);
    bomb.SetParent(&group.front()->Object());
    for (const auto& coin : group) AsBombed(coin).SetAttachedBombIcon(&bomb);
    bomb.AttachedCoins = group;
}

}  // namespace

void SpawnBombedCoinsBombIcon::SpawnBombedCoinsBombIcons(SlotController& controller, int slotIndex,
                                                         std::vector<int> counters) {
    auto groups = FindCoinGroups(controller, slotIndex, CoinUsageType::BombedCoin);
    if (groups.empty() || counters.empty()) return;
    // Missing counters repeat the last one, surplus ones stay: three groups with {5, 8} give {5,
    // 8, 8}. back() needs the check for empty counters above.
    counters.resize(std::max(counters.size(), groups.size()), counters.back());
    AwaitCounters(groups, counters);
    CallLater(DecorationDelay(), [groups = std::move(groups)]() mutable {
        for (CoinList& group : groups) {
            RemoveGoneCoins(group);
            if (!group.empty()) AttachBomb(group);
        }
    });
}

}  // namespace game
