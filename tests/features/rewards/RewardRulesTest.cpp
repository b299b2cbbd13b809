/*
 * Checks the rules for gift boxes, wheel prizes and calendar days by calling them directly. The
 * box and wheel tests compare tables of inputs and results, while the calendar tests run in a
 * scene with default remote values, because their answers depend on saved preferences and on
 * today's date.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/remote/RemoteConfigData.h"
#include "features/rewards/CalendarManager.h"
#include "features/rewards/CalendarSaveLoadController.h"
#include "features/rewards/CalendarUtilities.h"
#include "features/rewards/GiftBoxManager.h"
#include "features/rewards/SpinWheel.h"

namespace game {
namespace {

using Store = CalendarSaveLoadController;

TEST(RewardRulesTest, EachLevelHasItsBox) {
    // The box number grows with the level and stays at 12 from level 46 on. Level 0 also gives 12,
    // while a negative level gives the first box.
    const std::pair<int, int> cases[] = {{-3, 0}, {0, 12}, {1, 0},   {2, 0},   {3, 1},
                                         {20, 6}, {21, 7}, {45, 11}, {46, 12}, {900, 12}};
    for (auto [level, box] : cases) EXPECT_EQ(GiftBoxManager::GetGiftIndex(level), box) << level;
}

TEST(RewardRulesTest, PrizesWinByTheirPercentage) {
    const std::vector<SpinItemInject> prizes{{50, "", 1, GiftTypes::gold},
                                             {0, "", 1, GiftTypes::gold},
                                             {30, "", 1, GiftTypes::heart},
                                             {20, "", 1, GiftTypes::undo}};
    // The shares add up in list order: draws 0 to 49 win the first prize, 50 to 79 the third and
    // 80 to 99 the fourth. The second has 0 percent, so a draw of 50 passes over it.
    const std::pair<int, int> cases[] = {{0, 0}, {49, 0}, {50, 2}, {79, 2}, {80, 3}, {99, 3}};
    for (auto [draw, prize] : cases) EXPECT_EQ(PickSpinPrize(prizes, draw), prize) << draw;
}

TEST(RewardRulesTest, AWheelThatCanGiveNothingIsRefused) {
    EXPECT_NO_THROW(ReadSpinPrizes(R"([{"SpinItemtype": "gold", "Amount": 5, "Percent": 100}])"));
    // Each wheel breaks one rule: percentages that add up to 90, a type that is refused, an amount
    // of zero, and a list without prizes.
    for (const char* wheel : {R"([{"SpinItemtype": "gold", "Amount": 5, "Percent": 90}])",
                              R"([{"SpinItemtype": "skipit", "Amount": 5, "Percent": 100}])",
                              R"([{"SpinItemtype": "gold", "Amount": 0, "Percent": 100}])", "[]"})
        EXPECT_THROW(ReadSpinPrizes(wheel), std::invalid_argument) << wheel;
}

struct CalendarRules : testing::Test, CoreScene {
    CalendarRules() { GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>(); }
    // Read once per test, so the days counted from it stay the same even if midnight passes.
    const DateTime today = Time::Now().Date();
};

TEST_F(CalendarRules, LevelsAreDealtInTheOrderInWhichDaysAreFirstPlayed) {
    EXPECT_EQ(Store::AssignLevel(today, 0), 0);
    EXPECT_EQ(Store::AssignLevel(today.AddDays(-9), 0), 1);
    // Asking again for a day that already has a level returns the same one and deals no new one.
    EXPECT_EQ(Store::AssignLevel(today, 0), 0);
    // Levels 0 and 1 are dealt above, and this loop deals 2 to 37 to days 12 to 47 back, none of
    // which was used before.
    for (int level = 2; level < 38; ++level) EXPECT_EQ(Store::AssignLevel(today.AddDays(-10 - level), 0), level);
    const int drawn = Store::AssignLevel(today.AddDays(-1), 0);
    // All 38 levels have been dealt, so a further day gets one of them again. Which one is not
    // fixed, but it has to stay with that day.
    EXPECT_TRUE(drawn >= 0 && drawn < 38);
    EXPECT_EQ(Store::AssignLevel(today.AddDays(-1), 0), drawn);
}

TEST_F(CalendarRules, OnlyTodaysFirstPlayIsFree) {
    EXPECT_TRUE(CalendarManager::CanPlayFree(today));
    EXPECT_FALSE(CalendarManager::CanPlayFree(today.AddDays(-1)));
    EXPECT_FALSE(CalendarManager::IsDayPlayeable(today.AddDays(1)));
    Store::SetLevelIsPlayed(today, 0, true);
    EXPECT_FALSE(CalendarManager::CanPlayFree(today));
    Preferences::SetInt("Calendar_Unlocked_All_Levels", 1);
    // With everything unlocked, even a past day can be played free.
    EXPECT_TRUE(CalendarManager::CanPlayFree(today.AddDays(-1)));
}

TEST_F(CalendarRules, ADayIsDoneWithItsLastLevel) {
    GlobalVariables::FirebaseRemoteConfigData->CalendarDailyLevelCount = 2;
    Store::SetLevelIsComplete(today, 0, true);
    // With two levels a day, finishing level 0 leads on to level 1, and the day stays open until
    // that is done as well.
    EXPECT_EQ(Store::GetNextLevel(today), 1);
    EXPECT_TRUE(CalendarManager::IsDayPlayeable(today));
    Store::SetLevelIsComplete(today, 1, true);
    EXPECT_FALSE(CalendarManager::IsDayPlayeable(today));
}

TEST_F(CalendarRules, MonthsPassOverTheTurnOfTheYear) {
    const DateTime january = DateTime::Of(2024, 1, 31);
    // The result is the first of the month, so it does not matter that January 31 has no
    // counterpart in a shorter month. Three months back from January also lowers the year.
    EXPECT_EQ(CalendarUtilities::GetMonthStart(january, -3), DateTime::Of(2023, 10, 1));
    EXPECT_EQ(CalendarUtilities::GetMonthStart(january, 12), DateTime::Of(2025, 1, 1));
    EXPECT_EQ(CalendarUtilities::GetDaysInMonth(DateTime::Of(2024, 2, 5)), 29);
}

}  // namespace
}  // namespace game
