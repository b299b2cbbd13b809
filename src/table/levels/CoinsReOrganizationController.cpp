/*
 * Turns the coin groups collected from a table into the list that is dealt back. ReOrganizeCoins
 * pools plain coins by value, forms stacks of ten from them and adds a limited choice of special
 * groups, while ThinOut merely drops some groups and reorders the rest. Both work on their own
 * copy of the list; ClampIngameCoinCount changes the caller's. The position of a group in the
 * result matters, so sorting and insertion order are part of the outcome.
 */
#include "table/levels/CoinsReOrganizationController.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <map>

#include "engine/Random.h"
#include "table/board/coins/CoinTraits.h"

namespace game {

namespace {

using Groups = CoinsReOrganizationController::Groups;

constexpr int kFullStack = 10;
// The most coins that a shortened group keeps.
constexpr int kMostCoins = 5;

bool IsPlain(const PlacedCoinsOnSlot& group) { return group.coinUsageType == CoinUsageType::InGameCoin; }
bool IsFullStack(const PlacedCoinsOnSlot& group) { return IsPlain(group) && group.count == kFullStack; }

/// All bundles that share one of the first `maxCount` group ids of a kind, group after group.
void KeepSpecialGroups(const Groups& groups, CoinUsageType kind, int maxCount, Groups& kept) {
    // Distinct ids in the order they first appear, so the limit counts groups and not bundles: two
    // bundles with one id use up one place.
    std::vector<std::string> ids;
    for (const auto& group : groups)
        if (group.coinUsageType == kind && std::ranges::find(ids, group.guiid) == ids.end()) ids.push_back(group.guiid);
    // A negative limit counts as 0, and the smaller of both sizes keeps the list from being filled
    // up with empty ids.
    ids.resize(std::min(ids.size(), static_cast<std::size_t>(std::max(maxCount, 0))));
    for (const std::string& id : ids)
        std::ranges::copy_if(groups, std::back_inserter(kept),
                             [&](const auto& group) { return group.coinUsageType == kind && group.guiid == id; });
}

Groups KeepSpecialCoins(const Groups& groups, const CoinsReOrganizationController::Limits& limits) {
    Groups kept;
    KeepSpecialGroups(groups, CoinUsageType::IcedCoin, limits.maxIcedCoinGroupCount, kept);
    KeepSpecialGroups(groups, CoinUsageType::HiddenCoin, limits.maxHiddenCoinGroupCount, kept);
    KeepSpecialGroups(groups, CoinUsageType::StickedCoin, limits.maxStickedCoinGroupCount, kept);
    // Rainbow bundles are limited one by one, without regard to their ids.
    int rainbows = 0;
    for (const auto& group : groups)
        if (group.coinUsageType == CoinUsageType::Rainbow && rainbows++ < limits.maxRainbowCoinCount)
            kept.push_back(group);
    return kept;
}

/// Takes coins for `stackCount` full stacks out of the groups of one value; what is used up goes.
void TakeStacks(Groups& groups, int stackCount) {
    // One stack out of groups of 4, 3 and 5 takes 4, 3 and 3 coins and leaves a single group of 2.
    // A group that still has coins means that nothing is left to take, so the loop can stop there.
    int take = stackCount * kFullStack;
    for (auto& group : groups) {
        int taken = std::min(take, group.count);
        group.count -= taken;
        take -= taken;
        if (group.count > 0) break;
    }
    std::erase_if(groups, [](const auto& group) { return group.count <= 0; });
}

/// Ordered by value, from the lowest up.
std::map<int, Groups> PlainCoinsByValue(const Groups& groups) {
    std::map<int, Groups> byValue;
    for (const auto& group : groups)
        if (IsPlain(group)) byValue[group.coinIndex].push_back(group);
    return byValue;
}

}  // namespace

Groups CoinsReOrganizationController::ReOrganizeCoins(Groups groups, int openedSlotCount, const Limits& limits) {
    // Rounded up and at least 1: 30 percent of 7 opened slots is 2.1, which makes 3 stacks.
    const int target =
        engine::Clamp(static_cast<int>(std::ceil(limits.maxMergeableSlotPercent / 100.0 * openedSlotCount)), 1, 999);
    int missing = target - static_cast<int>(std::ranges::count_if(groups, IsFullStack));
    const Groups special = KeepSpecialCoins(groups, limits);
    Groups first, last;
    if (missing > 0) {
        // Low values are served first, so they get their stacks when the number of missing ones is
        // short.
        for (auto& [value, coins] : PlainCoinsByValue(groups)) {
            int total = 0;
            for (const auto& group : coins) total += group.count;
            int stacks = std::min(total / kFullStack, missing);
            missing -= stacks;
            TakeStacks(coins, stacks);
            // Inserting at the front turns the order round: stacks of coin index 2 and then 5 end
            // up as 5, 2.
            first.insert(first.begin(), static_cast<std::size_t>(stacks),
                         {value, kFullStack, CoinUsageType::InGameCoin, "Null", 0, 0});
            std::ranges::move(coins, std::back_inserter(last));
        }
        // Leftovers go from the highest value down, and the larger group first among equals.
        std::ranges::stable_sort(last, [](const auto& a, const auto& b) {
            return a.coinIndex != b.coinIndex ? a.coinIndex > b.coinIndex : a.count > b.count;
        });
    } else {
        std::ranges::copy_if(groups, std::back_inserter(first), IsFullStack);
        std::ranges::stable_sort(first, {}, &PlacedCoinsOnSlot::coinIndex);
        std::ranges::copy_if(groups, std::back_inserter(last),
                             [](const auto& group) { return IsPlain(group) && group.count < kFullStack; });
    }
    // Full stacks lead, special groups follow and the remaining plain coins come last.
    first.insert(first.end(), special.begin(), special.end());
    first.insert(first.end(), last.begin(), last.end());
    return first;
}

Groups CoinsReOrganizationController::ThinOut(Groups groups) {
    std::ranges::stable_sort(groups, {}, &PlacedCoinsOnSlot::coinIndex);
    // A stable sort, so the order by value from the line before survives within each kind.
    std::ranges::stable_sort(groups, {}, &PlacedCoinsOnSlot::coinUsageType);
    constexpr double kRemovedShare = 0.4;
    auto removed = static_cast<std::size_t>(static_cast<double>(groups.size()) * kRemovedShare);
    // The list shrinks while the index grows, so every second group goes from the front. Of ten
    // groups 0 to 9, four are removed: 0, 2, 4 and 6.
    for (std::size_t i = 0; i < removed; ++i) groups.erase(groups.begin() + static_cast<std::ptrdiff_t>(i));
    std::ranges::reverse(groups);
    return groups;
}

void CoinsReOrganizationController::ClampIngameCoinCount(Groups& groups, bool keepsFullStacks,
                                                         int lastOpenedCoinNumber) {
    for (auto& group : groups) {
        const CoinTraits traits = TraitsOf(group.coinUsageType);
        if (traits.isSpecial && traits.isDealt) continue;
        int number = group.coinIndex + 1;
        // Ends the whole pass, so the groups behind this one keep their size too. With 8 as the
        // last opened number, coin indexes 6 and 7 stop it.
        if (number == lastOpenedCoinNumber || number + 1 == lastOpenedCoinNumber) return;
        if (!keepsFullStacks || group.count != kFullStack) group.count = engine::Clamp(group.count, 0, kMostCoins);
    }
}

}  // namespace game
