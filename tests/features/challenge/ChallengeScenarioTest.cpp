/*
 * Plays whole challenge levels through the text commands of a playtest player, from the calendar
 * or directly by number, and checks events, popups and slots. Helpers bring the player to the home
 * page, start a level and carry out the solver's moves, or replace the board with one that is a
 * single move from its end. Many tests disturb the game at an awkward moment, with a kill, a
 * retry, a question or a clock that runs out while coins still fly. Game time passes through "run"
 * and "frames", so the waits decide what has landed.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "features/challenge/ChallengeLevelsContainer.h"
#include "features/challenge/Solver.h"
#include "playtest/Player.h"

namespace {

using nlohmann::json;

/// A player who has come far enough for the calendar, on the home page.
void OpenHomePage(playtest::Player& player) {
    // The remote setting comes before the first start. The stage and last opened coin are set in a
    // running game, which is then left, so that the next start opens the main menu.
    for (const char* command :
         {"remote HomePageActiveKey true", "tutorial done", "start", "stage 7", "lastopened 9", "run 1", "quit"})
        ASSERT_EQ(player.Send(command)["ok"], true) << command;
    ASSERT_EQ(player.Send("start")["gameState"], "MAIN_MENU");
    player.Send("run 4");
    player.Send("events");
}

void AcceptPanels(playtest::Player& player) {
    // Coins fly in, and new boosters introduce themselves.
    for (int i = 0; i < 6; ++i) {
        // Which panels appear differs between levels, so both buttons are tried in six rounds of
        // two seconds and the replies are ignored.
        player.Send("run 2");
        for (const char* button : {"ClaimBoosterButton", "StartChallengeButton"})
            player.Send(std::string("press ") + button);
    }
}

// Levels count from 0, as in the list that ReadLevels returns. A failed ASSERT here leaves only
// this helper.
void StartLevel(playtest::Player& player, int level) {
    ASSERT_EQ(player.Send("challenge " + std::to_string(level))["gameState"], "CHALLENGE_MODE");
    AcceptPanels(player);
}

// The first tap picks up and the second sets down. The 1.4 seconds let the coins land, so tests
// that need them in the air send the taps themselves or count on this wait.
void Move(playtest::Player& player, bot::Move move) {
    player.Send("tap slot " + std::to_string(move.from));
    player.Send("run 0.2");
    player.Send("tap slot " + std::to_string(move.to));
    player.Send("run 1.4");
}

// The level must be solvable, because the solver's result is used without a check;
// EachCanBeWonWithinItsLimits tests that for the whole list.
std::vector<bot::Move> WayThrough(int level) {
    return *solver::Solve(game::ChallengeLevelsContainer::ReadLevels().at(static_cast<std::size_t>(level)));
}

// If no level fits, the result is the number of levels, which is not a valid index.
int FirstLevel(bool (*fits)(const solver::Level&)) {
    const auto levels = game::ChallengeLevelsContainer::ReadLevels();
    return static_cast<int>(std::ranges::find_if(levels, fits) - levels.begin());
}

// Later events overwrite earlier ones, so the last of that name remains. The result points into
// the events passed in, or to a static null, and must not be kept longer than they are. Asking
// that null for a key throws, so a missing event fails the test.
const json& Last(const json& events, const char* name) {
    static const json none;
    const json* found = &none;
    for (const json& event : events)
        if (event["event"] == name) found = &event["data"];
    return *found;
}

TEST(ChallengeScenario, TheCalendarsLevelIsWonByClearingItsTable) {
    playtest::Player player;
    OpenHomePage(player);
    player.Send("press CalendarTab");
    player.Send("run 2");
    ASSERT_EQ(player.Send("press PlayCalendarButton")["taken"], true);
    AcceptPanels(player);
    for (bot::Move move : WayThrough(0)) Move(player, move);
    player.Send("run 4");
    const json events = player.Send("events")["events"];
    EXPECT_EQ(Last(events, "CHALLENGE_LEVEL_COMPLETED")["LevelType"], "Disable") << "the progress before this one";
    EXPECT_EQ(Last(events, "CHALLENGE_LEVEL_COMPLETED")["PlayedCount"], 1);
    EXPECT_EQ(player.Send("press ContinueChallengeButton")["taken"], true);
    player.Send("run 1");
    EXPECT_EQ(player.Send("state")["gameState"], "MAIN_MENU");
    EXPECT_EQ(player.CountRaised("ON_LEVEL_COMPLETE"), 1);

    // It is remembered.
    player.Send("quit");
    player.Send("start");
    player.Send("run 1");
    player.Send("challenge 0");
    // The number reported on opening covers earlier rounds only, so the single win gives 1 here.
    EXPECT_EQ(Last(player.Send("events")["events"], "CHALLENGE_LEVEL_OPENED")["PlayedCount"], 1);
}

TEST(ChallengeScenario, AWonLevelCountsOnceWhateverHappensToTheGame) {
    playtest::Player player;
    // Six wins are noted before the game starts, which makes this win the seventh and a gift due.
    player.Send("pref Calendar_Level_Complete_Count 6");
    OpenHomePage(player);
    player.Send("press CalendarTab");
    player.Send("run 2");
    player.Send("press PlayCalendarButton");
    AcceptPanels(player);
    for (bot::Move move : WayThrough(0)) Move(player, move);
    // One second is less than the four that the test above allows for the win to play out, so the
    // kill comes early and the next start has to finish the job.
    player.Send("run 1");
    player.Send("kill");
    player.Send("start");
    player.Send("run 7");
    EXPECT_EQ(player.CountRaised("ON_LEVEL_COMPLETE"), 1);
    EXPECT_EQ(player.Send("press OpenGiftBoxButton")["taken"], true) << "the gift for the seventh level";
    // The kill follows the press at once. The win must not be counted again, but the gift must
    // still be there to open.
    player.Send("kill");
    player.Send("start");
    player.Send("run 7");
    EXPECT_EQ(player.CountRaised("ON_LEVEL_COMPLETE"), 0);
    EXPECT_EQ(player.Send("press OpenGiftBoxButton")["taken"], true);
}

TEST(ChallengeScenario, MergingUpToTheTargetWins) {
    playtest::Player player;
    OpenHomePage(player);
    const int level = FirstLevel([](const solver::Level& one) { return one.TargetFeatureActive && !one.TimeCounter; });
    StartLevel(player, level);
    for (bot::Move move : WayThrough(level)) {
        Move(player, move);
        // The solver's way holds only moves between slots, so a merge is tried after each one and
        // given time only if it was accepted.
        if (player.Send("press MergeButton")["taken"] == true) player.Send("run 1.5");
    }
    player.Send("run 4");
    EXPECT_EQ(player.CountRaised("CHALLENGE_LEVEL_COMPLETED"), 1);
    EXPECT_EQ(player.Send("state")["popup"], "ChallengeCompletePanel");
}

/// One move short of a full slot, with nothing else on the table. That move.
bot::Move PrepareLastMove(playtest::Player& player, int value) {
    json almostFull = json::array();
    for (int i = 0; i < 9; ++i) almostFull.push_back(value);
    // With a value of 6 this sends nine 6s for one slot and a single 6 for another. Braces around
    // one number make a JSON array of one element.
    player.Send("board " + json{almostFull, json{value}}.dump());
    player.Send("run 0.5");
    std::vector<int> filled;
    // Where the level puts the two stacks is read back from the state instead of assumed. The
    // first one found is the stack of nine, so the move goes from the second to the first.
    const json slots = player.Send("state")["slots"];
    for (int i = 0; i < static_cast<int>(slots.size()); ++i)
        if (!slots[i]["coins"].empty()) filled.push_back(i);
    return {filled.at(1), filled.at(0)};
}

void WaitForTheEnd(playtest::Player& player, float seconds) {
    // A long step is taken only with more than a second to spare, and 0.9 seconds can't jump past
    // the mark. From 2.5 with a mark of 1 it goes to 1.6, then on by three frames at a time.
    for (float left = player.Send("state")["timeLeft"]; left > seconds; left = player.Send("state")["timeLeft"])
        player.Send(left > seconds + 1 ? "run 0.9" : "frames 3");
}

void StartTimedTarget(playtest::Player& player) {
    OpenHomePage(player);
    const int level = FirstLevel([](const solver::Level& one) { return one.TargetFeatureActive && one.TimeCounter; });
    StartLevel(player, level);
    const int target = game::ChallengeLevelsContainer::ReadLevels()[static_cast<std::size_t>(level)]
                           .TargetList.front()
                           .targetNumberValue;
    // Ten coins of target - 2 are one merge away from winning. The move only fills the slot; the
    // test itself presses the merge button.
    Move(player, PrepareLastMove(player, target - 2));
}

void ExpectAWin(playtest::Player& player) {
    // Six seconds leave room for a late failure as well, so a win followed by a defeat would be
    // noticed.
    player.Send("run 6");
    const json events = player.Send("events")["events"];
    EXPECT_TRUE(Last(events, "CHALLENGE_LEVEL_FAILED").is_null());
    EXPECT_FALSE(Last(events, "CHALLENGE_LEVEL_COMPLETED").is_null());
    EXPECT_EQ(player.Send("state")["popup"], "ChallengeCompletePanel");
}

TEST(ChallengeScenario, TimeThatRunsOutWhileTheTargetFliesTakesNothing) {
    playtest::Player player;
    StartTimedTarget(player);
    WaitForTheEnd(player, 1);
    ASSERT_EQ(player.Send("press MergeButton")["taken"], true);
    // The last second is used up while the merge is under way. Neither way out may be offered now,
    // as the level is already won.
    player.Send("run 1");
    const json buttons = player.Send("buttons")["buttons"];
    for (const char* wayOut : {"RetryChallengeButton", "QuitChallengeButton"})
        EXPECT_EQ(std::ranges::count(buttons, wayOut), 0) << wayOut;
    ExpectAWin(player);
}

TEST(ChallengeScenario, ARetryDuringTheLastMergeBringsAFreshTable) {
    playtest::Player player;
    StartTimedTarget(player);
    player.Send("press MergeButton");
    // No time passes after the merge was pressed, so its coins are still on their way when the
    // level starts anew. They must not win the fresh table, whose opening panel is expected at the
    // end.
    ASSERT_EQ(player.Send("press RetryChallengeButton")["taken"], true);
    player.Send("run 10");  // the video
    EXPECT_EQ(player.CountRaised("CHALLENGE_LEVEL_RESTARTED"), 1);
    player.Send("run 5");
    EXPECT_EQ(player.CountRaised("CHALLENGE_LEVEL_COMPLETED"), 0);
    EXPECT_EQ(player.Send("state")["popup"], "ChallengeTimeLimitPanel");
}

TEST(ChallengeScenario, TimeThatRunsOutWhileTheLastSlotIsClearedTakesNothing) {
    playtest::Player player;
    OpenHomePage(player);
    StartLevel(player, FirstLevel([](const solver::Level& one) { return one.ClearTable && one.TimeCounter; }));
    const bot::Move last = PrepareLastMove(player, 6);
    WaitForTheEnd(player, 0.9f);
    // With 0.9 seconds left, the goal is tapped after 0.2, while the clock still runs. It ends
    // during the 1.4 seconds in which the coins land and the slot is cleared.
    Move(player, last);
    ExpectAWin(player);
}

TEST(ChallengeScenario, TheLastMoveCanWin) {
    playtest::Player player;
    OpenHomePage(player);
    const int level = FirstLevel([](const solver::Level& one) { return one.ClearTable && one.MovementCounter; });
    StartLevel(player, level);
    const bot::Move last = PrepareLastMove(player, 6);
    std::vector<int> free;
    const json slots = player.Send("state")["slots"];
    // The list is made while the single coin lies in its slot, so its starting place is not in it.
    for (int i = 0; i < static_cast<int>(slots.size()); ++i)
        if (slots[i]["type"] == "SlotOpened" && slots[i]["coins"].empty()) free.push_back(i);
    const int moves = game::ChallengeLevelsContainer::ReadLevels()[static_cast<std::size_t>(level)].MoveLeft;
    int place = last.from;
    // All moves but one are spent by carrying the single coin between two free slots. With a limit
    // of 3 it goes to free[0], then to free[1], and the third move completes the stack of ten.
    for (int i = 1; i < moves; ++i) {
        const int next = free.at(place == free[0] ? 1 : 0);
        Move(player, {place, next});
        place = next;
    }
    Move(player, {place, last.to});
    ExpectAWin(player);
}

TEST(ChallengeScenario, TheClockStandsStillUnderAPanel) {
    playtest::Player player;
    OpenHomePage(player);
    StartLevel(player, FirstLevel([](const solver::Level& one) { return one.TimeCounter; }));
    const float before = player.Send("state")["timeLeft"];
    player.Send("run 2");
    const float played = player.Send("state")["timeLeft"];
    EXPECT_LT(played, before - 1.5f);
    ASSERT_EQ(player.Send("press Money")["taken"], true);
    player.Send("run 20");
    // Twenty seconds pass with the shop open, yet less than half a second may be lost. After
    // closing it, the clock must run on from there.
    EXPECT_GT(player.Send("state")["timeLeft"], played - 0.5f) << "the shop is open";
    ASSERT_EQ(player.Send("press CloseShopButton")["taken"], true);
    player.Send("run 2");
    EXPECT_LT(player.Send("state")["timeLeft"], played - 1.5f);
}

TEST(ChallengeScenario, APausedLevelIsOnTheDiskAtOnce) {
    playtest::Player player;
    OpenHomePage(player);
    StartLevel(player, 0);
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    player.Send("run 1");
    player.Send("challenge 0");
    // The round was neither won nor lost, but it counts as played. The kill comes right after the
    // pause, so the number must have been saved by then.
    EXPECT_EQ(Last(player.Send("events")["events"], "CHALLENGE_LEVEL_OPENED")["PlayedCount"], 1);
}

TEST(ChallengeScenario, MoreMovesSaveALostLevel) {
    playtest::Player player;
    OpenHomePage(player);
    const int level = FirstLevel([](const solver::Level& one) { return one.MovementCounter; });
    const int moves = game::ChallengeLevelsContainer::ReadLevels().at(static_cast<std::size_t>(level)).MoveLeft;
    StartLevel(player, level);
    // Some coins go to and fro between the two empty slots.
    std::vector<int> empty, filled;
    json slots = player.Send("state")["slots"];
    for (int i = 0; i < static_cast<int>(slots.size()); ++i)
        if (slots[i]["type"] == "SlotOpened") (slots[i]["coins"].empty() ? empty : filled).push_back(i);
    ASSERT_EQ(empty.size(), 2u);
    Move(player, {filled[0], empty[0]});
    // The first move above went to empty[0], so for i = 1 the coins go from empty[0] to empty[1],
    // and for i = 2 back again. Together this uses up exactly the allowed moves.
    for (int i = 1; i < moves; ++i) Move(player, {empty[(i + 1) % 2], empty[i % 2]});
    slots = player.Send("state")["slots"];
    // After the last trip the coins lie in empty[(moves - 1) % 2], so the other one is free. With
    // 3 moves they end in empty[0], and 3 % 2 = 1 picks empty[1].
    const bot::Move there{filled[1], empty[moves % 2]};
    Move(player, there);
    EXPECT_EQ(player.Send("state")["slots"], slots) << "no move is left";
    player.Send("run 2");
    EXPECT_EQ(player.Send("state")["popup"], "ChallengeFailPanel");
    EXPECT_EQ(player.Send("press PlusMovesButton")["taken"], true);
    player.Send("run 10");  // the video
    const json events = player.Send("events")["events"];
    EXPECT_EQ(Last(events, "CHALLENGE_LEVEL_FAILED")["FailReason"], "MoveConsumed");
    EXPECT_EQ(Last(events, "CHALLENGE_LEVEL_MOVE_ADDED")["AddedMoveCount"], 5);
    EXPECT_EQ(Last(events, "REWARDED_AD_RECEIVED")["RewardedType"], "CHALLENGEADDMOVE");
    // The move that was refused a moment ago now works with the added moves.
    Move(player, there);
    EXPECT_NE(player.Send("state")["slots"], slots);
}

TEST(ChallengeScenario, UndoBringsAClearedSlotBackAndCostsNothingWithoutAMove) {
    playtest::Player player;
    OpenHomePage(player);
    player.Send("booster UNDO 5");
    StartLevel(player, 0);
    // Nothing has been moved yet, so the press must not cost an undo.
    player.Send("press UndoButton");
    EXPECT_EQ(player.Send("state")["boosters"]["UNDO"], 5);
    json before;
    for (bot::Move move : WayThrough(0)) {
        // The table is noted before every move and the loop stops at the first merge, so this
        // keeps the state just before the move that cleared a slot.
        before = player.Send("state")["slots"];
        Move(player, move);
        if (player.CountRaised("CHALLENGE_LEVEL_MERGE_ENDED") > 0) break;
    }
    player.Send("run 1.5");
    ASSERT_EQ(player.Send("press UndoButton")["taken"], true);
    player.Send("run 1.5");
    EXPECT_EQ(player.Send("state")["slots"], before);
    EXPECT_EQ(player.Send("state")["boosters"]["UNDO"], 4);
}

TEST(ChallengeScenario, WithoutBoostersForMoneyAVideoGivesUndos) {
    playtest::Player player;
    player.Send("remote InGameBoostersActive false");
    OpenHomePage(player);
    player.Send("booster UNDO 0");
    StartLevel(player, 0);
    const json before = player.Send("state")["slots"];
    // With no undo in stock a press can lead to a video, but before the first move it must not.
    // After a move the same press brings three, and using one leaves two.
    player.Send("press UndoButton");
    player.Send("run 3");
    EXPECT_EQ(player.Send("state")["boosters"]["UNDO"], 0) << "there is nothing to take back yet";
    Move(player, WayThrough(0).front());
    ASSERT_EQ(player.Send("press UndoButton")["taken"], true);
    player.Send("run 3");
    EXPECT_EQ(player.Send("state")["boosters"]["UNDO"], 3);
    ASSERT_EQ(player.Send("press UndoButton")["taken"], true);
    player.Send("run 1.5");
    EXPECT_EQ(player.Send("state")["slots"], before);
    EXPECT_EQ(player.Send("state")["boosters"]["UNDO"], 2);
}

TEST(ChallengeScenario, AQuestionWhileCoinsFlyDoesNotStopTheLevelForGood) {
    playtest::Player player;
    OpenHomePage(player);
    StartLevel(player, 0);
    const auto way = WayThrough(0);
    // Everything but the last move is played normally. Writing i + 1 < size avoids size - 1, which
    // would wrap around for an empty way.
    for (std::size_t i = 0; i + 1 < way.size(); ++i) Move(player, way[i]);
    player.Send("tap slot " + std::to_string(way.back().from));
    player.Send("run 0.2");
    player.Send("tap slot " + std::to_string(way.back().to));
    // The last coins land while the player is asked whether he wants to leave.
    ASSERT_EQ(player.Send("press QuitChallengeButton")["taken"], true);
    player.Send("run 3");
    // The player stays in the level. The win that fell due under the question has to follow now,
    // and only once.
    player.Send("press CloseButton");
    player.Send("run 4");
    EXPECT_EQ(player.CountRaised("CHALLENGE_LEVEL_COMPLETED"), 1);
}

TEST(ChallengeScenario, TheNormalTableIsAsItWasAfterwards) {
    playtest::Player player;
    for (const char* command : {"remote HomePageActiveKey false", "tutorial done", "start", "lastopened 9", "run 1",
                                "quit", "start", "run 3"})
        ASSERT_EQ(player.Send(command)["ok"], true) << command;
    // Panels are cleared away before the state is noted, so that nothing of theirs can change the
    // table later.
    AcceptPanels(player);
    const json before = player.Send("state");
    ASSERT_EQ(player.Send("press SmallCalendarButton")["taken"], true);
    player.Send("run 2");
    ASSERT_EQ(player.Send("press PlayCalendarButton")["taken"], true);
    AcceptPanels(player);
    Move(player, WayThrough(0).front());
    ASSERT_EQ(player.Send("press QuitChallengeButton")["taken"], true);
    player.Send("run 1");
    ASSERT_EQ(player.Send("press ConfirmQuitButton")["taken"], true);
    player.Send("run 1");
    ASSERT_EQ(player.Send("press CloseCalendarButton")["taken"], true);
    player.Send("run 1");
    const json after = player.Send("state");
    EXPECT_EQ(after["slots"], before["slots"]);
    EXPECT_EQ(after["gameState"], "PLAYING");
    // Equal slots alone would not show that the table works again, so a deal has to be accepted
    // and change it.
    EXPECT_EQ(player.Send("press DealButton")["taken"], true);
    player.Send("run 2");
    EXPECT_NE(player.Send("state")["slots"], before["slots"]);
}

}  // namespace
