/*
 * Checks when a board still has a move and when a stack counts as made of equal coins. The boards
 * are lists of stacks, each with its groups from bottom to top and its capacity, so no scene is
 * needed.
 */
#include "table/flow/StuckBoard.h"

#include <gtest/gtest.h>

namespace game {
namespace {

using enum CoinUsageType;

// Plain coins share the id "Null". Special ones get their own, so that two groups of one kind can
// be told apart.
PlacedCoinsOnSlot Group(int value, int count, CoinUsageType kind = InGameCoin, const char* id = "Null") {
    return {value, count, kind, id, 0, 0};
}

TEST(StuckBoard, AGroupMovesOntoItsOwnValueWhereItFits) {
    // In the first row the upper 3 coins go onto the other 3: 4 + 6 fill the ten places exactly.
    // In the second row they would make 5 + 7 = 12 or 7 + 7 = 14, so neither direction works.
    struct Case {
        const char* what;
        std::vector<CoinStack> stacks;
        bool hasMove;
    } const cases[] = {
        {"room for all", {{{Group(1, 7), Group(2, 3)}, 10}, {{Group(1, 4), Group(2, 3)}, 10}}, true},
        {"no room in either", {{{Group(1, 7), Group(2, 3)}, 10}, {{Group(1, 5), Group(2, 4)}, 10}}, false},
        {"other values", {{{Group(1, 3)}, 10}, {{Group(2, 3)}, 10}}, false},
        {"one group takes a part of another", {{{Group(1, 7), Group(2, 3)}, 10}, {{Group(2, 9)}, 10}}, true},
        {"covered places don't count", {{{Group(1, 2), Group(2, 3)}, 5}, {{Group(1, 2), Group(2, 2)}, 5}}, false},
        {"onto ice", {{{Group(2, 3)}, 10}, {{Group(1, 2), Group(2, 3, IcedCoin, "a")}, 10}}, true},
        {"ice itself stays", {{{Group(2, 3, IcedCoin, "a")}, 10}, {{Group(2, 3, IcedCoin, "b")}, 10}}, false},
        {"bombs only meet bombs", {{{Group(2, 3, BombedCoin, "a")}, 10}, {{Group(2, 3)}, 10}}, false},
    };
    for (const Case& one : cases) EXPECT_EQ(CheckHasAnyMove(one.stacks), one.hasMove) << one.what;
}

TEST(StuckBoard, PlainAndTiedCoinsOfOneValueAreTheSame) {
    // An empty stack counts as the same. Equal values don't suffice for ice, as the third check
    // shows.
    EXPECT_TRUE(CheckCoinsAreSame({}));
    EXPECT_TRUE(CheckCoinsAreSame({{Group(1, 2), Group(1, 3, StickedCoin, "a")}, 10}));
    EXPECT_FALSE(CheckCoinsAreSame({{Group(1, 2, IcedCoin, "a"), Group(1, 3, IcedCoin, "b")}, 10}));
    EXPECT_FALSE(CheckCoinsAreSame({{Group(1, 2), Group(2, 3)}, 10}));
}

}  // namespace
}  // namespace game
