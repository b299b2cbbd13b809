/*
 * Ties a rope round each group of sticked coins in a slot, at once and without a delay. The rope
 * is a child of the front coin, and all coins of the group hold the same StickRopeController.
 */
#include "table/levels/SpawnStickRope.h"

#include <algorithm>

#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/StickRopeController.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/levels/CoinGroups.h"

namespace game {

namespace {

IStickedCoin& AsSticked(const Ref<CoinBase>& coin) { return dynamic_cast<IStickedCoin&>(*coin); }

}  // namespace

void SpawnStickRope::SpawnRope(SlotController& controller, int slotIndex) {
    for (const CoinList& group : FindCoinGroups(controller, slotIndex, CoinUsageType::StickedCoin)) {
        if (std::ranges::any_of(group, [](const auto& coin) { return AsSticked(coin).HasAttachedRope(); })) continue;
        GameObject* rope = CreateRope(static_cast<int>(group.size()));
        // No rope for this size: the group stays bare and the next one has its turn.
        if (!rope) continue;
        rope->SetParent(&group.front()->Object());
        for (const auto& coin : group) AsSticked(coin).SetAttachedRope(rope->Get<StickRopeController>());
        // Counted from the front coin, so it must come after SetParent.
        rope->Transform().SetLocalPosition({0, 0, -0.45f});
        rope->Transform().SetLocalEulerAngles(vec3(0));
    }
}

}  // namespace game
