/*
 * Checks the rules behind several developer tools as direct calls, without starting a game: where
 * a lock and its key may go, which wood covers fit a slot, which table and target a checkpoint
 * number falls on, and how a slider's value is written. The inputs sit at the edges of each rule,
 * so a changed limit shows up as a changed result.
 */
#include <gtest/gtest.h>

#include "features/devtools/GameHackController.h"
#include "features/devtools/SliderBinder.h"
#include "table/levels/LoadCustomCheckpoint.h"

namespace game {
namespace {

TEST(CheatRules, LockedCoinsAndTheirKeyNeedRoom) {
    // The cases fit a need of three places for the locked coins and two for the key: {5} holds
    // both in slot 0, while {4, 1} has no second place for the key and gives the default value.
    EXPECT_EQ(ChooseLockAndKeySlots({4, 2}), (LockAndKeySlots{0, 1}));
    EXPECT_EQ(ChooseLockAndKeySlots({2, 1, 3}), (LockAndKeySlots{2, 0}));
    EXPECT_EQ(ChooseLockAndKeySlots({5}), (LockAndKeySlots{0, 0}));
    EXPECT_EQ(ChooseLockAndKeySlots({4, 1}), LockAndKeySlots{});
    EXPECT_EQ(ChooseLockAndKeySlots({2, 2}), LockAndKeySlots{});
}

TEST(CheatRules, CoversStayWithinTheSlot) {
    auto widths = [](int a, int b, int c) {
        std::vector<int> chosen;
        for (const SlotWoodData& cover : ChooseCovers({{{a, 1}, {b, 1}, {c, 1}}}))
            chosen.push_back(cover.WoodPlacesCount);
        return chosen;
    };
    EXPECT_EQ(widths(9, 3, 3), std::vector{9});
    EXPECT_EQ(widths(4, 5, 3), (std::vector{4, 5}));
    EXPECT_EQ(widths(3, 3, 4), (std::vector{3, 3, 4}));
    // The widths may add up to 10 but not to 11. A cover that would pass the limit is skipped and
    // the search goes on: 3 is taken, 8 would make 11, and 4 still fits.
    EXPECT_EQ(widths(3, 8, 4), (std::vector{3, 4}));
}

TEST(CheckpointJump, FindsTheTableAndItsTargets) {
    auto targetsOf = [](int table) {
        return table == 1 ? std::vector<Target>{{5, false, 1}, {10, false, 1}}
                          : std::vector<Target>{{4, false, 1}, {10, false, 1}};
    };
    auto place = LoadCustomCheckpoint::FindPlace(9, targetsOf);
    EXPECT_EQ(place.tableNumber, 1);
    EXPECT_EQ(place.currentTargetIndex, 1);

    place = LoadCustomCheckpoint::FindPlace(10, targetsOf);
    EXPECT_EQ(place.tableNumber, 2);
    EXPECT_EQ(place.currentTargetIndex, 0);
    // Target values continue from the table before: table 1 ends at 10, so the first target of
    // table 2 is 10 + 4 = 14. Checkpoint 10 itself already belongs to table 2.
    EXPECT_EQ(place.targets[0].targetNumberValue, 14);

    place = LoadCustomCheckpoint::FindPlace(15, targetsOf);
    EXPECT_EQ(place.tableNumber, 2);
    EXPECT_EQ(place.lastReachedTargetFromPreviousTable, 10);
    EXPECT_TRUE(place.targets[0].isTargetReached);
    EXPECT_EQ(place.targets[1].targetNumberValue, 20);

    EXPECT_THROW(LoadCustomCheckpoint::FindPlace(15, [](int) { return std::vector<Target>{}; }), std::invalid_argument);
}

TEST(SliderBinder, ShowsTwoDigitsBeforeThePoint) {
    EXPECT_EQ(SliderBinder::Format(0.35f), "00.35");
    EXPECT_EQ(SliderBinder::Format(60), "60.00");
    // The sign does not count as one of the two digits.
    EXPECT_EQ(SliderBinder::Format(-8), "-08.00");
}

}  // namespace
}  // namespace game
