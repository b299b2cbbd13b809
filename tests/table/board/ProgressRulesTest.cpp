/*
 * Pins down the small calculations behind the table's progress with worked numbers: which slot
 * comes up for sale next, when a value retires, how ice breaks, where a bomb lands, and what
 * balances and bonus merges give. They are called directly with plain data, so no table is needed.
 */
#include <gtest/gtest.h>

#include "table/board/BonusMergeController.h"
#include "table/board/SlotController.h"
#include "table/board/coins/BombController.h"
#include "table/board/coins/CoinBalances.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/coins/IcedCoinMesh.h"

namespace game {
namespace {

TEST(NextSlot, IsTheRentableOneBehindElseTheFirstInactiveOne) {
    using enum SlotType;
    using Change = NextSlot::Change;
    std::vector<SlotType> types(10, SlotInactive);
    // Slots 0 to 3 are open, so 3 is the last one bought and 4 the one in question.
    std::fill_n(types.begin(), 4, SlotOpened);

    EXPECT_EQ(FindNextSlot(types, 3).change, Change::LockInactive);
    EXPECT_EQ(FindNextSlot(types, 3).index, 4);

    types[4] = SlotRentable;
    EXPECT_EQ(FindNextSlot(types, 3).change, Change::LockRentable);
    EXPECT_EQ(FindNextSlot(types, 3).index, 4);

    std::fill_n(types.begin(), 8, SlotOpened);
    EXPECT_EQ(FindNextSlot(types, 7).index, 8);
    types[8] = SlotOpened;
    EXPECT_EQ(FindNextSlot(types, 7).change, Change::None) << "the last slot never becomes the locked one";
    EXPECT_EQ(FindNextSlot(types, 8).change, Change::None);
    EXPECT_EQ(FindNextSlot(types, 9).change, Change::None);
}

TEST(Retirement, BeginsAtItsThresholdAndPausesOnce) {
    // The two states differ only in their third value. With 0, retirement begins at 13; with 1, it
    // leaves 14 out and goes on at 15.
    const RetirementState none{13, 1, 0, 1}, one{13, 1, 1, 1};
    EXPECT_FALSE(RetiresValue(12, none));
    EXPECT_TRUE(RetiresValue(13, none));
    EXPECT_FALSE(RetiresValue(14, one));
    EXPECT_TRUE(RetiresValue(15, one));
}

TEST(IceCover, BreaksInStepWithItsMerges) {
    // The pieces follow the merges done so far: with 3 of 4 left, one quarter of the 8 pieces is
    // gone, which is 2.
    for (auto [left, broken] : {std::pair(4, 0), {3, 2}, {2, 4}, {1, 6}, {0, 8}})
        EXPECT_EQ(CalculateBrokenPieces(left, 4, 8), broken);
    // A cover with no merges at all breaks nothing, where a plain ratio would divide by zero.
    EXPECT_EQ(CalculateBrokenPieces(-1, 0, 8), 0);
}

TEST(Bomb, LandsOnTheLowerMiddleOfItsTarget) {
    // The results match half the size less one, never below 0: ten coins give 4, three give 0.
    for (auto [size, landing] : {std::pair(1, 0), {2, 0}, {3, 0}, {4, 1}, {10, 4}})
        EXPECT_EQ(BombLandingIndex(size), landing);
}

TEST(CoinBalance, GoesRoundBehindTheLoopStart) {
    BalanceTable<CoinBalance> table;
    for (int stage = 1; stage <= 10; ++stage) table.CoinBalanceList.push_back({stage, stage, 0, 0});
    // Behind the tenth row the stages go round rows 6 to 10, so 15 reads row 10 and 16 starts at
    // row 6 again.
    for (auto [stage, row] : {std::pair(1, 1), {10, 10}, {11, 6}, {15, 10}, {16, 6}})
        EXPECT_EQ(table.GetCoinBalance(stage, 4).Stage, row) << stage;

    EXPECT_EQ(table.GetFirstActivationRealStage(), 0);
    table.Merge({{3, 9, 50, 2}});
    EXPECT_EQ(table.GetFirstActivationRealStage(), 3);
    std::erase_if(table.CoinBalanceList, [](const CoinBalance& row) { return row.Stage == 5; });
    EXPECT_EQ(table.GetCoinBalance(5, 4).Stage, 10) << "a stage without a row reads the last one";
}

TEST(BonusMerge, GivesMoreEnergyForMoreSlots) {
    for (auto [slots, energy] : {std::pair(1, 0), {2, 1}, {5, 13}, {10, 50}, {11, 70}})
        EXPECT_EQ(BonusMergeController::GetGiveableEnergyAmount(slots), energy);
}

}  // namespace
}  // namespace game
