/*
 * Checks how the coins of a board are regrouped for a new deal: which full stacks are built, which
 * special coins return and how groups are shortened or thinned out. The planner works on plain
 * lists of groups, and results are compared as ordered pairs of value and count.
 */
#include "table/levels/CoinsReOrganizationController.h"

#include <gtest/gtest.h>

namespace game {
namespace {

using enum CoinUsageType;
using Planner = CoinsReOrganizationController;
using Shape = std::vector<std::pair<int, int>>;

PlacedCoinsOnSlot Group(int value, int count, CoinUsageType kind = InGameCoin, const char* id = "Null") {
    return {value, count, kind, id, 0, 0};
}

// Leaves out kind and id, so the expectations below say nothing about them.
Shape ShapeOf(const Planner::Groups& groups) {
    Shape shape;
    for (const auto& group : groups) shape.emplace_back(group.coinIndex, group.count);
    return shape;
}

TEST(ReDeal, BuildsStacksThatMergeAtOnce) {
    Planner::Groups plan = Planner::ReOrganizeCoins(
        {Group(3, 9), Group(5, 4), Group(3, 9), Group(3, 9), Group(5, 5), Group(3, 9), Group(3, 9)}, 7, {});
    // Five groups of 3s hold 45 coins, which make four full stacks and a rest of 5. The nine 5s
    // can't fill a stack and keep their two groups.
    EXPECT_EQ(ShapeOf(plan), (Shape{{3, 10}, {3, 10}, {3, 10}, {3, 10}, {5, 5}, {5, 4}, {3, 5}}));
}

TEST(ReDeal, BuildsNoMoreThanItsShare) {
    Planner::Groups coins{Group(1, 9), Group(1, 9), Group(2, 9), Group(2, 9)};
    // The 2s could fill a stack as well, but the share allows only one.
    EXPECT_EQ(ShapeOf(Planner::ReOrganizeCoins(coins, 2, {.maxMergeableSlotPercent = 25})),
              (Shape{{1, 10}, {2, 9}, {2, 9}, {1, 8}}));
}

TEST(ReDeal, KeepsAllFullStacksWhenThereAreEnough) {
    Planner::Groups coins{Group(4, 10), Group(2, 3), Group(1, 10)};
    EXPECT_EQ(ShapeOf(Planner::ReOrganizeCoins(coins, 1, {})), (Shape{{1, 10}, {4, 10}, {2, 3}}));
}

TEST(ReDeal, BringsBackFewSpecialCoins) {
    Planner::Groups coins{Group(1, 2, HiddenCoin, "a"), Group(1, 2, HiddenCoin, "b"), Group(1, 2, HiddenCoin, "c"),
                          Group(2, 3, IcedCoin, "d"),   Group(1, 1, BombedCoin, "e"), Group(1, 1, HiddenCoin, "a")};
    // Of the three hidden groups with 2 coins only two return, and 11 coins become 8.
    EXPECT_EQ(ShapeOf(Planner::ReOrganizeCoins(coins, 4, {})), (Shape{{2, 3}, {1, 2}, {1, 1}, {1, 2}}));
}

TEST(ReDeal, ShortensGroupsUntilTheHighestValues) {
    Planner::Groups coins{Group(2, 10), Group(2, 7), Group(9, 8, IcedCoin, "a"), Group(6, 8), Group(2, 7)};
    // Changes the list in place. Only the second group shrinks, from 7 to 5. The full one and the
    // iced one stay, and so do the 2s that come after the 6s.
    Planner::ClampIngameCoinCount(coins, true, 8);
    EXPECT_EQ(ShapeOf(coins), (Shape{{2, 10}, {2, 5}, {9, 8}, {6, 8}, {2, 7}}));
}

TEST(ReDeal, ThinsCoinsOutWithoutBoosters) {
    Planner::Groups coins;
    for (int i = 0; i < 10; ++i) coins.push_back(Group(i, 1));
    // The three highest values stay, then every other one goes, starting with 6.
    EXPECT_EQ(ShapeOf(Planner::ThinOut(coins)), (Shape{{9, 1}, {8, 1}, {7, 1}, {5, 1}, {3, 1}, {1, 1}}));
}

}  // namespace
}  // namespace game
