/*
 * Checks the arithmetic of checkpoints: looking them up by index, stage or coin number, repeating
 * them past the end of the list, and measuring progress between two of them. Most cases share a
 * small list of seven coin numbers, whose two points each are flattened into one row by Execute.
 */
#include <gtest/gtest.h>

#include "table/levels/CheckPointBarCalculations.h"
#include "table/levels/LevelUpActivationSCO.h"
#include "table/levels/LevelUpCalculations.h"
#include "table/levels/LevelUpPointsController.h"

namespace game {
namespace {

/// Coin numbers 30 to 36, each with a sub-checkpoint and a real one. The list repeats from the real one of 34 on.
LevelUpActivationSCO List() {
    LevelUpActivationSCO list;
    for (int number = 30; number <= 36; ++number) list.LevelUpPointsList.push_back({number, {{false, 2}, {true, 5}}});
    // Has to follow the filling, as the flat list is built from the points. Coin number n gets the
    // flat indices 2 * (n - 30) and the one after it, so the real one of 34 is at 9.
    list.Execute();
    return list;
}

TEST(CheckPoints, TheListRepeatsFromItsLoopStart) {
    const LevelUpActivationSCO list = List();
    ASSERT_EQ(list.GetFlatList().size(), 14u);
    ASSERT_EQ(list.LoopStartPointForStagesIndex, 9);
    EXPECT_EQ(list.GetLevelUpPoint(-1), std::nullopt);
    EXPECT_EQ(list.GetLevelUpPoint(13), (CheckPointInfo{36, 5, true}));
    // Entries 9 to 13 repeat, and each round adds 9 to the coin number. Index 14 reads entry 9
    // again, 34 + 9 = 43; index 19 begins the next round with 34 + 18 = 52.
    EXPECT_EQ(list.GetLevelUpPoint(14), (CheckPointInfo{43, 5, true}));
    EXPECT_EQ(list.GetLevelUpPoint(18), (CheckPointInfo{45, 5, true}));
    EXPECT_EQ(list.GetLevelUpPoint(19), (CheckPointInfo{52, 5, true}));
    EXPECT_EQ(list.GetRealLevelUpPoint(7), (CheckPointInfo{43, 5, true}));
}

TEST(CheckPoints, StagesPointAtRealOnes) {
    const LevelUpActivationSCO list = List();
    EXPECT_EQ(list.GetRealCheckPointNumberWithSubCheckPointData({31, 5, true}), 3);
    EXPECT_EQ(list.GetRealCheckPointNumberWithSubCheckPointData({31, 2, false}), 1) << "no real one";
    EXPECT_EQ(list.GetSpesificStageItem(0), std::nullopt);
    // A stage beyond the list gets its last real checkpoint, while stage 0 has none.
    EXPECT_EQ(list.GetSpesificStageItem(99), (CheckPointInfo{36, 5, true}));
}

TEST(CheckPoints, ACoinIsThereFromTheLevelAfterItsCheckpoint) {
    const LevelUpActivationSCO list = List();
    EXPECT_EQ(LevelUpCalculations::GetRealCheckPointByLastOpenedCoin(list.GetFlatListRealPoints(), 29), 1);
    EXPECT_EQ(LevelUpCalculations::GetRealCheckPointByLastOpenedCoin(list.GetFlatListRealPoints(), 30), 2);
    EXPECT_EQ(LevelUpCalculations::GetRealCheckPointByLastOpenedCoin(list.GetFlatListRealPoints(), 33), 5);
}

TEST(CheckPoints, BalanceTablesRepeatByTheirOwnRule) {
    EXPECT_EQ(LevelUpCalculations::CalculateCheckPointIndex(10, 4, 10), 10);
    // The repeated part is 10 - 4 - 1 = 5 rows long, 6 to 10, so 11 and 16 both give 6. With 9 as
    // the start its length is 0, and the index comes back unchanged.
    EXPECT_EQ(LevelUpCalculations::CalculateCheckPointIndex(11, 4, 10), 6);
    EXPECT_EQ(LevelUpCalculations::CalculateCheckPointIndex(15, 4, 10), 10);
    EXPECT_EQ(LevelUpCalculations::CalculateCheckPointIndex(16, 4, 10), 6);
    EXPECT_EQ(LevelUpCalculations::CalculateCheckPointIndex(16, 9, 10), 16) << "without a tail nothing repeats";
}

TEST(CheckPoints, AMigrationCountsWhatWasPassed) {
    const LevelUpActivationSCO list = List();
    EXPECT_EQ(MigrateCheckPoints(list, 20, 9, {}), (CheckPointCounters{1, 1, 0})) << "nothing is passed";
    // Both points of 30 and 31 and the first of 32 are passed: 5 in all, 2 of them real. The
    // counters hold 5 + 1, 2 + 1 and 2.
    EXPECT_EQ(MigrateCheckPoints(list, 32, 3, {}), (CheckPointCounters{6, 3, 2}));
    EXPECT_EQ(MigrateCheckPoints(list, 32, 5, {}), (CheckPointCounters{7, 4, 3}));
    EXPECT_EQ(MigrateCheckPoints(list, 44, 1, {15, 8, 7}), (CheckPointCounters{16, 9, 8}))
        << "beyond the end of the list";
}

TEST(CheckPoints, TheBarMeasuresTheWayBetweenRealOnes) {
    // From 10 with 5 coins to 12 with 3 there are 5 + 10 + 3 = 18 steps. At 11 with 4 coins 5 + 4
    // = 9 are done, which is half.
    const auto fill = CheckPointBarCalculations::Calculate({12, 3, true}, {10, 5, true}, 11, 4);
    EXPECT_FLOAT_EQ(fill.total, 18);
    EXPECT_FLOAT_EQ(fill.value, 0.5f);
    EXPECT_FLOAT_EQ(fill.cap, 1 - 8 / 18.0f);
    EXPECT_FLOAT_EQ(CheckPointBarCalculations::Calculate({12, 3, true}, {10, 5, true}, 11, 25).remaining, 3)
        << "more than ten coins count as ten";
}

}  // namespace
}  // namespace game
