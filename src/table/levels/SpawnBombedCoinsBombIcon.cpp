#include "table/levels/SpawnBombedCoinsBombIcon.h"

#include <algorithm>

#include "table/board/BoardTemplates.h"
#include "table/board/BombController.h"
#include "table/board/CoinKinds.h"
#include "table/board/CoinSlot.h"
#include "table/board/SlotPlacePoint.h"
#include "table/levels/CoinGroups.h"

namespace game {

namespace {

IBombedCoin& AsBombed(const Ref<CoinBase>& coin) { return dynamic_cast<IBombedCoin&>(*coin); }

void AttachBomb(const CoinList& group, int counter) {
    if (std::ranges::any_of(group, [](const auto& coin) { return AsBombed(coin).HasAttachedBombCoinIcon(); })) return;
    BombController& bomb = *CreateBombIcon().Get<BombController>();
    bomb.SetRemainingMoveCount(counter);
    bomb.Transform().SetPosition(PlaceOnGroup(group));
    bomb.SetParent(&group.front()->Object());
    for (const auto& coin : group) AsBombed(coin).SetAttachedBombIcon(&bomb);
    bomb.AttachedCoins = group;
    // The coins may have moved to another slot since, which was saved without a bomb.
    if (auto* slot = group.front()->MemberOfSlotPlacePoint->Object().GetInParent<CoinSlot>()) {
        slot->AddBombToList(&bomb);
        slot->OnSlotSave();
    }
}

}  // namespace

void SpawnBombedCoinsBombIcon::SpawnBombedCoinsBombIcons(SlotController& controller, int slotIndex,
                                                         std::vector<int> counters) {
    auto groups = FindCoinGroups(controller, slotIndex, CoinUsageType::BombedCoin);
    if (groups.empty() || counters.empty()) return;
    counters.resize(std::max(counters.size(), groups.size()), counters.back());
    CallLater(DecorationDelay(), [groups = std::move(groups), counters = std::move(counters)]() mutable {
        for (std::size_t k = 0; k < groups.size(); ++k) {
            RemoveGoneCoins(groups[k]);
            if (!groups[k].empty()) AttachBomb(groups[k], counters[k]);
        }
    });
}

}  // namespace game
