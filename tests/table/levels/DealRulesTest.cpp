/*
 * Checks the rules for dealing coins: how many go on a slot, how many slots get some, which values
 * are chosen and how large a group may be. Level builds the small set of level values that most
 * tests vary by last opened coin and caps. Values count from zero, so with 7 as the last opened
 * coin the highest value is 6.
 */
#include <gtest/gtest.h>

#include "core/records/LevelValuesVirtual.h"
#include "table/levels/DealRules.h"

namespace game {
namespace {

// The caps go from the last opened coin downwards, and caps must hold three of them, since the
// indexing checks nothing.
LevelValuesVirtual Level(int lastOpened, std::vector<int> caps) {
    LevelValuesVirtual level;
    level.LastOpenedCoinNumber = lastOpened;
    level.LastOpenedCoinDealMaxCount = caps[0];
    level.SecondToLastOpenedCoinDealMaxCount = caps[1];
    level.ThirdOpenedCoinDealMaxCount = caps[2];
    level.MaxLowBoundForDealSystem = 3;
    level.MaxHighBoundForDealSystem = 6;
    return level;
}

TEST(DealRules, ASlotGetsAPartOfItsFreePlaces) {
    const LevelValuesVirtual level = Level(4, {0, 0, 0});
    // With eight free places the bounds 3 and 6 from Level hold; with two, both ends shrink to 2.
    EXPECT_EQ(FindDealRange(level, 8, false), (DealRange{3, 6}));
    EXPECT_EQ(FindDealRange(level, 2, false), (DealRange{2, 2}));
    EXPECT_EQ(FindDealRange(level, 1, false), (DealRange{1, 1}));
    EXPECT_EQ(FindDealRange(level, 3, true).highest, 4) << "the tutorial's deal is never meagre";
}

TEST(DealRules, OneSlotIsLeftOut) {
    EXPECT_EQ(CountDealtSlots(3, false), 2);
    EXPECT_EQ(CountDealtSlots(1, false), 1);
    EXPECT_EQ(CountDealtSlots(3, true), 3);
}

TEST(DealRules, WithheldValuesAreNeverDealt) {
    const std::vector<int> faces3to7{2, 3, 4, 5, 6};
    std::vector<int> dealt;
    for (int position = 0; position < 3; ++position)
        dealt.push_back(ChooseDealValue(Level(7, {0, 0, 0}), faces3to7, position));
    // Zero caps withhold 6, 5 and 4, which leaves 2 and 3, and position 2 starts again at 2.
    EXPECT_EQ(dealt, (std::vector{2, 3, 2}));
    // A cap of 1 lets 6 back in, so the choice is among 2, 3 and 6 and position 2 takes the last.
    EXPECT_EQ(ChooseDealValue(Level(7, {1, 0, 0}), faces3to7, 2), 6);
    EXPECT_EQ(ChooseDealValue(Level(7, {0, 0, 0}), {4, 5, 6}, 1), 4) << "with all withheld the lowest is dealt";
}

TEST(DealRules, GroupsOfHighValuesAreSmall) {
    const LevelValuesVirtual late = Level(7, {1, 2, 3});
    EXPECT_EQ(CapDealCount(late, 6, 5, false), 1);
    EXPECT_EQ(CapDealCount(late, 5, 5, false), 2);
    EXPECT_EQ(CapDealCount(late, 4, 5, false), 3);
    EXPECT_EQ(CapDealCount(late, 3, 5, false), 5);

    const LevelValuesVirtual early = Level(4, {0, 0, 0});
    // The cap is zero here, yet the highest value still gets one coin.
    EXPECT_EQ(CapDealCount(early, 3, 5, false), 1);
    EXPECT_EQ(CapDealCount(early, 2, 5, false), 5);
    EXPECT_EQ(CapDealCount(early, 2, 4, true), 3);
}

}  // namespace
}  // namespace game
