/*
 * Sorts a slot's special coins into groups by id and works out where the decorations of such a
 * group belong. The position helpers read the last coin of a group as its top, so the order of the
 * coins must be kept.
 */
#include "table/levels/CoinGroups.h"

#include <algorithm>

#include "core/GlobalVariables.h"
#include "table/board/SlotController.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

std::vector<CoinList> FindCoinGroups(SlotController& controller, int slotIndex, CoinUsageType kind) {
    SlotBase* slot = controller.SlotSystems.at(slotIndex)->GetCurrentActiveSlot();
    // The cast gives null for a missing slot as well as for one without places, so both end in an
    // empty result.
    auto* points = dynamic_cast<IPointsInSlot*>(slot);
    return points ? GroupById(points->GetAllSpesificCoins(kind)) : std::vector<CoinList>();
}

std::vector<CoinList> GroupById(const CoinList& coins) {
    std::vector<CoinList> groups;
    for (const Ref<CoinBase>& coin : coins) {
        // A group is created together with its first coin, so front() is valid for each one
        // searched. Ids a, b, a give the groups {a, a} and {b}.
        auto group =
            std::ranges::find_if(groups, [&](const CoinList& own) { return own.front()->guiid == coin->guiid; });
        (group == groups.end() ? groups.emplace_back() : *group).push_back(coin);
    }
    return groups;
}

// Counters match groups by position; at() throws if there are fewer of them than groups.
void AwaitCounters(const std::vector<CoinList>& groups, const std::vector<int>& counters) {
    for (std::size_t i = 0; i < groups.size(); ++i)
        for (const Ref<CoinBase>& coin : groups[i]) coin->AwaitedCounter = counters.at(i);
}

void RemoveGoneCoins(CoinList& group) {
    std::erase_if(group, [](const Ref<CoinBase>& coin) { return !coin || !coin->MemberOfSlotPlacePoint; });
}

// The group must not be empty, for its last coin is read and its size is a divisor. Only the depth
// is averaged: coins at z 0 and 1 give 0.5.
vec3 PlaceAboveGroup(const CoinList& group) {
    constexpr float kHeight = 0.6f;
    vec3 top = group.back()->Transform().Position();
    float depth = 0;
    for (const Ref<CoinBase>& coin : group) depth += coin->Transform().Position().z;
    return {top.x, top.y + kHeight, depth / static_cast<float>(group.size())};
}

// The last coin must still have its place point. The 1 makes the matrix apply its translation too.
vec3 PlaceOnGroup(const CoinList& group) {
    return vec3(group.back()->MemberOfSlotPlacePoint->Transform().WorldMatrix() * vec4(kIconPlace, 1));
}

float DecorationDelay() { return 2 * GlobalVariables::CoinMovementTimeWithoutTransition; }

}  // namespace game
