/*
 * Tells whether the board has a move left and whether a stack is uniform, working on plain stack
 * data without changing it. Both checks compare groups by face and kind, but by different rules:
 * one for moving, one for sameness.
 */
#include "table/flow/StuckBoard.h"

#include <algorithm>

#include "table/board/coins/CoinTraits.h"

namespace game {

namespace {

// Needs a group in both stacks, as back() on an empty list is undefined. A mixing kind goes onto
// any mixing kind, others only onto their own. With 10 places, 3 coins don't fit onto 8, unless
// the target is a single group, where room doesn't matter.
bool CanMoveOnto(const CoinStack& from, const CoinStack& to) {
    const PlacedCoinsOnSlot& top = from.groups.back();
    const PlacedCoinsOnSlot& target = to.groups.back();
    if (top.coinIndex != target.coinIndex) return false;
    if (TraitsOf(top.coinUsageType).mixes ? !TraitsOf(target.coinUsageType).mixes
                                          : top.coinUsageType != target.coinUsageType)
        return false;
    return to.CoinCount() + top.count <= to.places || to.groups.size() == 1;
}

bool AreSame(const PlacedCoinsOnSlot& a, const PlacedCoinsOnSlot& b) {
    using enum CoinUsageType;
    if (a.coinIndex != b.coinIndex) return false;
    if (a.coinUsageType == b.coinUsageType) return a.coinUsageType == Rainbow || a.guiid == b.guiid;
    return (a.coinUsageType == InGameCoin && b.coinUsageType == StickedCoin) ||
           (a.coinUsageType == StickedCoin && b.coinUsageType == InGameCoin);
}

}  // namespace

int CoinStack::CoinCount() const {
    int count = 0;
    for (const auto& group : groups) count += group.count;
    return count;
}

bool CheckHasAnyMove(const std::vector<CoinStack>& stacks) {
    for (const CoinStack& from : stacks) {
        CoinUsageType kind = from.groups.back().coinUsageType;
        // Such a group can't leave its stack, but the stack is still tried as a target.
        if (kind == CoinUsageType::HiddenCoin || kind == CoinUsageType::IcedCoin) continue;
        for (const CoinStack& to : stacks)
            if (&to != &from && CanMoveOnto(from, to)) return true;
    }
    return false;
}

bool CheckCoinsAreSame(const CoinStack& stack) {
    const auto& groups = stack.groups;
    // Compares all pairs, not just neighbours: two InGameCoin groups with different guiid both
    // match a StickedCoin group of their face, but not each other. No group or a single one counts
    // as the same.
    for (std::size_t i = 0; i < groups.size(); ++i)
        for (std::size_t j = i + 1; j < groups.size(); ++j)
            if (!AreSame(groups[i], groups[j])) return false;
    return true;
}

}  // namespace game
