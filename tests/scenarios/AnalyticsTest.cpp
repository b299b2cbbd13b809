/*
 * Plays a short session through the playtest player and checks what analytics made of it. The
 * first test reads the log after quitting and expects each action to be reported exactly once. The
 * second repeats the session with an analytics service that fails or is absent, and expects the
 * game to go on as usual.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"
#include "reports/analytics/AnalyticsScene.h"

namespace {

using game::LoggedEvent;

// Only ByteBrew lines count, because the same event also goes to other services and would be
// counted more than once.
int Count(const std::vector<LoggedEvent>& log, const std::string& event, const std::string& text) {
    return static_cast<int>(std::ranges::count_if(log, [&](const LoggedEvent& one) {
        return one.service == "bytebrew" && one.event == event && one.Holds(text);
    }));
}

// Five coins of the first slot wait for five more.
void PlayTheFirstMerge(playtest::Player& player) {
    player.Send("tutorial done");
    // A failed ASSERT leaves only this helper, and the calling test carries on with its own
    // checks.
    ASSERT_EQ(player.Send("start")["ok"], true);
    // Ten equal coins fill the first slot, which gives the merge button a pile to work on.
    player.Send("board [[0,0,0,0,0,0,0,0,0,0],[1],[1]]");
    player.Send("run 2");
    EXPECT_EQ(player.Send("press MergeButton")["ok"], true);
    // The merge and the deal each get time to finish before the next command.
    player.Send("run 5");
    player.Send("press DealButton");
    player.Send("run 5");
}

TEST(AnalyticsLog, TellsWhatThePlayerDid) {
    playtest::Player player;
    PlayTheFirstMerge(player);
    // Quitting comes before the log is read, because the LevelQuit report is among those expected.
    player.Send("quit");
    const auto log = game::ReadAnalytics(player.Home());
    EXPECT_EQ(Count(log, "Progression_ES", "Type=Start;"), 1);
    EXPECT_EQ(Count(log, "Merge_ES", "Type=MergedEach;"), 1);
    EXPECT_EQ(Count(log, "Merge_ES", "Type=MergeButtonClicked;"), 1);
    EXPECT_EQ(Count(log, "GamePlay_ES", "Type=Deal;"), 1);
    EXPECT_EQ(Count(log, "Game_ES", "Type=SystemInformation;"), 1);
    EXPECT_EQ(Count(log, "Progression_ES", "Location=LevelQuit;"), 1);
    // An exact count also catches a report that is sent twice.
    EXPECT_EQ(Count(log, "AB_Tests_ES", ""), 1);
    EXPECT_EQ(Count(log, "Error", ""), 0);
}

class BrokenAnalytics : public testing::TestWithParam<const char*> {};

TEST_P(BrokenAnalytics, DisturbNobody) {
    playtest::Player player;
    // The service is broken before the game starts, so even the first reports run into it.
    player.Send(std::string("service analytics ") + GetParam());
    PlayTheFirstMerge(player);
    EXPECT_GE(player.CountRaised("MERGE"), 1);
    EXPECT_EQ(player.Send("state")["gameState"], "PLAYING");
}

INSTANTIATE_TEST_SUITE_P(AnalyticsLog, BrokenAnalytics, testing::Values("fail", "none"));

}  // namespace
