/*
 * Tests what depends on the date and the clock: new days, countdowns, charges that refill, daily
 * uses and dates stored as text. Each scene starts at noon on 30 March 2025 with empty
 * preferences. AdvanceClock jumps in time without frames, while Run lets frames pass. DayHearer
 * writes the day events into the journal, and TakeNotes hands them over for comparison.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/DailyUsageSystem.h"
#include "core/DailyUsageSystemCustom.h"
#include "core/GenericTimedUsageSystem.h"
#include "core/GenericTimerSystem.h"
#include "core/TimeConverter.h"
#include "core/events/GameEvents.h"

namespace game {
namespace {

struct DayHearer : Component {
    void OnEnabled() override {
        Subscribe(EventTypes::NewDay, this, &DayHearer::OnNewDay);
        Subscribe(EventTypes::TimeReversed, this, &DayHearer::OnReversed);
        Subscribe(EventTypes::NewDayFirstOpenedRecord, this, &DayHearer::OnFirst);
    }
    void OnNewDay(const NewDayEParams& day) {
        journal.push_back(day.IsTriggeredInAppOpen ? "new day at start" : "new day");
    }
    void OnReversed() { journal.push_back("reversed"); }
    void OnFirst() { journal.push_back("first"); }
};

// The hearer is created before the day system so that it can hear the first check. One second is
// shorter than the interval of 30, so the notes come from the start alone.
Notes DaysAfterStart(CoreScene& scene) {
    GameObject::Create("hearer").Add<DayHearer>();
    GameObject::Create("days").Add<DailyUsageSystem>().checkInterval = 30;
    scene.Run(1);
    return TakeNotes();
}

TEST(Days, TheFirstDayIsOnlyRecorded) {
    CoreScene scene;
    EXPECT_EQ(DaysAfterStart(scene), (Notes{"first"}));
    // The last digit is left open because the clock has moved a little during the run.
    EXPECT_TRUE(Preferences::GetText("DailyReset_LastDate").starts_with("3/30/2025 12:00:0"));
}

TEST(Days, MidnightIsNoticedOnceWhilePlaying) {
    CoreScene scene;
    Preferences::SetText("DailyReset_LastDate", "3/30/2025 11:59:59 AM");
    EXPECT_TRUE(DaysAfterStart(scene).empty());
    // Moves from just after noon to just after midnight. The 70 seconds that follow hold more than
    // one check, so a day reported twice would show up.
    scene.world.AdvanceClock(12 * 3600);
    scene.Run(70);
    EXPECT_EQ(TakeNotes(), (Notes{"new day"}));
}

TEST(Days, ADayThatBeganWhileTheGameWasClosedIsNoticedAtTheStart) {
    // A text that can't be read as a date counts like an earlier day.
    for (const char* last : {"3/29/2025 11:59:59 PM", "no date", "2025-03-01"}) {
        CoreScene scene;
        Preferences::SetText("DailyReset_LastDate", last);
        EXPECT_EQ(DaysAfterStart(scene), (Notes{"new day at start"})) << last;
    }
}

TEST(Days, AClockSetBackIsReportedAtEveryCheckAndGivesNoDay) {
    CoreScene scene;
    // One hour ahead of the scene's clock.
    Preferences::SetText("DailyReset_LastDate", "3/30/2025 1:00:00 PM");
    EXPECT_EQ(DaysAfterStart(scene), (Notes{"reversed"}));
    // Gaining focus causes another check. The stored date stays as it is, so the reversal is
    // reported again.
    scene.world.Focus(true);
    EXPECT_EQ(TakeNotes(), (Notes{"reversed"}));
    EXPECT_EQ(Preferences::GetText("DailyReset_LastDate"), "3/30/2025 1:00:00 PM");
}

TEST(Days, ACountdownGoesOnWhileNobodyLooks) {
    CoreScene scene;
    GenericTimerSystem timer("offer", 24 * 3600);
    EXPECT_TRUE(timer.IsExpired());
    EXPECT_FALSE(Preferences::Has("offer_StartTime"));
    timer.StartIfNeeded();
    scene.world.AdvanceClock(24 * 3600 - 60);
    // A second start must not begin anew: one minute of the 24 hours is left, not a full day.
    timer.StartIfNeeded();
    EXPECT_FALSE(timer.IsExpired());
    EXPECT_EQ(timer.GetFormattedRemainingTime(), "00h 01m");
    scene.world.AdvanceClock(60);
    EXPECT_TRUE(timer.IsExpired());
    EXPECT_FALSE(Preferences::Has("offer_StartTime"));
}

TEST(Days, ACountdownNeverLastsLongerThanPromised) {
    CoreScene scene;
    GenericTimerSystem timer("offer", 24 * 3600);
    scene.world.AdvanceClock(20 * 86400);
    timer.StartIfNeeded();
    // The stored start now lies 20 days ahead, which would leave 21 days to wait. Capping the
    // shown time isn't enough: the last check passes only if the countdown really ends one day
    // from now.
    scene.world.AdvanceClock(-20 * 86400);
    EXPECT_FALSE(timer.IsExpired());
    EXPECT_EQ(timer.GetFormattedRemainingTime(), "24h 00m");
    scene.world.AdvanceClock(86400);
    EXPECT_TRUE(timer.IsExpired());
}

GenericTimedUsageSystem& AddCharges() {
    return GameObject::Create("charges").Add<GenericTimedUsageSystem>(TimerConfig{"Rides", 3, 10});
}

TEST(Days, SpentChargesComeBackOneByOne) {
    CoreScene scene;
    auto& rides = AddCharges();
    rides.Initialize();
    EXPECT_EQ(rides.FormattedRemainingTime(), "MAX");
    for (bool isLeft : {true, true, true, false}) EXPECT_EQ(rides.TryUseCharge(), isLeft);
    // One charge is back after 10 seconds, and 9.9 seconds remain for the next, shown rounded
    // down.
    scene.Run(10.1f);
    EXPECT_EQ(rides.CurrentCharges(), 1);
    EXPECT_EQ(rides.FormattedRemainingTime(), "00:09");

    scene.world.Pause(true);
    // Time in the background counts too: 10.1 + 12 = 22.1 seconds make two charges, with 7.9
    // seconds to go.
    scene.world.AdvanceClock(12);
    scene.world.Pause(false);
    EXPECT_EQ(rides.CurrentCharges(), 2);
    EXPECT_EQ(rides.FormattedRemainingTime(), "00:07");

    scene.world.AdvanceClock(365 * 86400);
    // A second system with the same name finds the saved charges, as after a restart, and a year
    // refills no more than the maximum.
    auto& afterYears = AddCharges();
    afterYears.Initialize();
    EXPECT_TRUE(afterYears.IsFull());
}

TEST(Days, ADaysUsesAreThereAgainTomorrow) {
    CoreScene scene;
    auto& spins = GameObject::Create("spins").Add<DailyUsageSystemCustom>(DailyUsageConfig{"Spins", 2});
    // Before Initialize a use is refused and costs nothing, as the two uses below show.
    EXPECT_FALSE(spins.TryUse());
    spins.Initialize();
    for (bool isLeft : {true, true, false}) EXPECT_EQ(spins.TryUse(), isLeft);
    // Exactly midnight. No frame runs, so asking for the count has to notice the new day itself.
    scene.world.AdvanceClock(12 * 3600);
    EXPECT_EQ(spins.GetRemainingCount(), 2);
}

TEST(Days, DatesSurviveAsText) {
    CoreScene scene;
    for (DateTime date :
         {DateTime::Of(2025, 3, 31), DateTime::Of(2024, 2, 29, 12, 0, 2), DateTime::Of(2025, 12, 1, 23, 59, 59)})
        EXPECT_EQ(TimeConverter::Parse(TimeConverter::DateTimeToString(date), -8760), date);
    EXPECT_EQ(TimeConverter::DateTimeToString(DateTime::Of(2025, 3, 31, 0, 0, 2)), "3/31/2025 12:00:02 AM");
    // Month 13, 30 February, hour 0 and "XM" are refused. The fallback is 8760 hours, or 365 days,
    // before the scene's noon.
    for (const char* text :
         {"", "13/1/2025 1:00:00 AM", "2/30/2025 1:00:00 AM", "1/1/2025 0:00:00 AM", "1/1/2025 1:00:00 XM"})
        EXPECT_EQ(TimeConverter::Parse(text, -8760), DateTime::Of(2024, 3, 30, 12)) << text;
}

}  // namespace
}  // namespace game
