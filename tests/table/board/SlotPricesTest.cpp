/*
 * Checks what a slot costs: the band by distance, rounding and halving, the price that follows the
 * player's money, and the slot rows that later tables take over from earlier ones. All of it is
 * plain arithmetic on values built in the tests.
 */
#include "table/board/slots/SlotPrices.h"

#include <gtest/gtest.h>

#include "table/board/slots/OpenSlotController.h"

namespace game {
namespace {

TEST(SlotPrices, FartherUnlocksAreDearer) {
    EXPECT_EQ(PriceBand(10, 0), LockedOpenType::WithBasePrice);
    // The distance decides: up to 4 the base price holds, 5 and 6 are one step dearer, and 7 is
    // two.
    EXPECT_EQ(PriceBand(10, 14), LockedOpenType::WithBasePrice);
    EXPECT_EQ(PriceBand(10, 15), LockedOpenType::WithBasePricePlus1);
    EXPECT_EQ(PriceBand(10, 16), LockedOpenType::WithBasePricePlus1);
    EXPECT_EQ(PriceBand(10, 17), LockedOpenType::WithBasePricePlus2);
    EXPECT_TRUE(OpensForFree(10, 10));
    EXPECT_FALSE(OpensForFree(10, 11));
    EXPECT_FALSE(OpensForFree(10, 0));
}

TEST(NotedSlotPrices, DiscountsGoDownToTens) {
    EXPECT_EQ(HalvedPrice(1500), 750);
    // Half of 1250.9 is 625.45, which is cut down to 620 and not rounded up.
    EXPECT_EQ(HalvedPrice(1250.9f), 620);
    EXPECT_EQ(RoundedToTens(1239.9f), 1230);
}

TEST(NotedSlotPrices, FirstSlotOfATableFollowsTheMoney) {
    EXPECT_EQ(AdaptivePrice(900, 0), 900);
    EXPECT_EQ(AdaptivePrice(500, 500), 1000) << "a full hundred still goes up by one";
    EXPECT_EQ(AdaptivePrice(0, 0), 500);
    EXPECT_EQ(AdaptivePrice(5000, 0), 2500);
}

TEST(SlotPrices, LaterTablesRepeatTheFifthWithLaterCheckpoints) {
    auto rows = [](int a, int b, int c) {
        return std::vector<OpenSlotBalanceData>{{5, a, 1, 2, 3}, {6, b, 4, 5, 6}, {7, c, 7, 8, 9}};
    };
    OpenSlotBalance balance{{{3, {}}, {4, rows(8, 10, 12)}, {5, rows(2, 4, 6)}}};
    auto checkpoints = [&balance](int table) {
        std::vector<int> numbers;
        for (const auto& row : GetSlotDataListByTable(balance, table)) numbers.push_back(row.CheckPointNumber);
        return numbers;
    };
    EXPECT_EQ(checkpoints(4), (std::vector{8, 10, 12}));
    // Table 5 has its own rows 2, 4, 6, moved up by 12, the last checkpoint of table 4. Tables 6
    // and 7 reuse them, each 5 later than the table before.
    EXPECT_EQ(checkpoints(5), (std::vector{14, 16, 18}));
    EXPECT_EQ(checkpoints(6), (std::vector{19, 21, 23}));
    EXPECT_EQ(checkpoints(7), (std::vector{24, 26, 28}));
    // Only the checkpoints move; the prices are repeated unchanged.
    EXPECT_EQ(GetSlotDataListByTable(balance, 7)[1].SlotPriceMoreExpensive, 6);
    EXPECT_TRUE(checkpoints(2).empty()) << "a table without rows keeps the usual prices";
}

}  // namespace
}  // namespace game
