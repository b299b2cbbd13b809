/*
 * Plays whole sessions through text commands and checks what happens around a stuck board, a
 * restart and the ways home. Settings that the start depends on are sent first, then Begin starts
 * a seeded game, and GetStuck replaces the board with one that has no move. Buttons are pressed by
 * name, and after each press some time runs so that panels can follow. The results are read from
 * the state and from the logged events.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "playtest/Player.h"

namespace {

using Json = nlohmann::json;

// Full slots whose tops all differ.
constexpr const char* kStuck =
    "board [[0,1,0,1,0,1,0,1,0,1],[0,1,0,1,0,1,0,1,0,2],[1,0,1,0,1,0,1,0,1,0],[0,1,0,1,0,1,0,1,2,3]]";

class OtherTries : public ::testing::Test {
protected:
    /// Without boosters, as those in stock would be a way on from a stuck board.
    void Begin(bool hasBoosters = false) {
        // Sent before the start, so that the game begins without boosters. The fixed seed makes
        // each run deal the same.
        if (!hasBoosters) player.Send("remote InGameBoostersActive false");
        player.Send("seed 3");
        player.Send("tutorial done");
        ASSERT_TRUE(player.Send("start")["ok"]);
        player.Send("run 1");
    }
    void GetStuck() {
        // Little money and no RENT booster close the other ways on, so that the panel has to open.
        player.Send("money 10");
        player.Send("booster RENT 0");
        // The last coin of a slot is its top, here 1, 2, 0 and 3. The slots hold ten coins each,
        // so no top finds its own value or a free place. A failed ASSERT leaves only this helper,
        // and the calling test goes on.
        ASSERT_TRUE(player.Send(kStuck)["ok"]);
        player.Send("run 2");
        ASSERT_EQ(State()["popup"], "NoMoreMovesPanel");
    }
    void Press(const std::string& name) {
        EXPECT_EQ(player.Send("press " + name)["taken"], true) << name;
        player.Send("run 0.5");
    }
    Json State() { return player.Send("state"); }
    int CountEvents(const std::string& name, const Json& data = nullptr) {
        const Json events = player.Send("events")["events"];
        // An event counts when its name fits and each given key has the given value; further keys
        // in the event don't matter. Without data the inner loop has nothing to run over, so the
        // name alone decides.
        return static_cast<int>(std::ranges::count_if(events, [&](const Json& event) {
            if (event["event"] != name) return false;
            for (const auto& [key, value] : data.items())
                if (event["data"][key] != value) return false;
            return true;
        }));
    }
    /// Asks for a restart in the settings and confirms it.
    void RestartFromSettings() {
        Press("SettingsButton");
        Press("RestartButton");
        // Two presses, as a page follows the first confirmation and has to be confirmed too.
        Press("ConfirmButton");
        Press("ConfirmButton");
    }

    playtest::Player player;
};

TEST_F(OtherTries, PlayingOnLeavesAWayOn) {
    Begin();
    GetStuck();
    Press("PlayOnButton");
    player.Send("run 4");
    const Json state = State();
    EXPECT_EQ(state["popup"], nullptr);
    EXPECT_EQ(state["money"], 10) << "the first values play on for free";
    EXPECT_EQ(state["hearts"], 5);
    // Either button is enough, as a free place allows a deal and a matching group allows a merge.
    EXPECT_TRUE(state["buttons"]["deal"] == true || state["buttons"]["merge"] == true);
}

TEST_F(OtherTries, ClosingTheStuckPanelPointsAtWhatHelps) {
    Begin();
    player.Send("stage 12");
    player.Send("lastopened 20");
    GetStuck();
    // The answer is dropped on purpose: reading the events here keeps those from before the press
    // apart from what follows.
    player.Send("events");
    Press("CloseButton");
    EXPECT_EQ(player.CountRaised("NOMOREMOVESPANELCLOSEDWITHCLOSEBUTTON"), 1);
}

TEST_F(OtherTries, WhoeverCanRentASlotIsNotStuck) {
    // The same board and money as in GetStuck, but with boosters left in the game. That alone
    // keeps the panel away.
    Begin(true);
    player.Send("money 10");
    player.Send(kStuck);
    player.Send("run 2");
    EXPECT_EQ(State()["popup"], nullptr);
    player.Send("tap slot 9");
    player.Send("run 1");
    // Slot 0 ends in 0, 1, so its top group is a single coin. Moving it to the rented slot 9 has
    // to leave exactly one coin there.
    player.Send("tap slot 0");
    player.Send("tap slot 9");
    player.Send("run 1");
    EXPECT_EQ(State()["slots"][9]["coins"].size(), 1u);
}

TEST_F(OtherTries, WhoeverCanOpenASlotForFreeIsNotStuck) {
    Begin();
    player.Send("stage 12");
    // The table is left and started anew, so that it is set up for the stage just sent.
    player.Send("quit");
    player.Send("start");
    player.Send("money 10");
    player.Send(kStuck);
    player.Send("run 3");
    EXPECT_EQ(State()["popup"], nullptr);
    player.Send("tap slot 4");
    player.Send("run 1");
    EXPECT_EQ(State()["slots"][4]["type"], "SlotOpened");
}

TEST_F(OtherTries, GivingUpCostsAHeartAndLeadsBack) {
    Begin();
    // Taken before the board is replaced, as the restart has to bring back exactly these slots.
    const Json before = State();
    GetStuck();
    player.Send("events");
    // One press for each of the three pages that a player with hearts passes: the stuck panel, the
    // confirmation and the failure.
    for (int page = 0; page < 3; ++page) Press("NextButton");
    player.Send("run 3");
    const Json state = State();
    EXPECT_EQ(state["hearts"], 4);
    EXPECT_EQ(state["slots"], before["slots"]);
    EXPECT_EQ(state["popup"], nullptr);
    EXPECT_EQ(CountEvents("RESTART", {{"RestartLocation", "NoMoreMoves"}}), 1);
}

TEST_F(OtherTries, TheSettingsRestartAndRemember) {
    Begin();
    Press("SettingsButton");
    Press("MusicButton");
    EXPECT_EQ(player.Send("press QuitLevelButton")["ok"], false) << "there is no home page to go to";
    Press("CloseButton");
    player.Send("events");
    RestartFromSettings();
    player.Send("run 3");
    EXPECT_EQ(State()["hearts"], 4);
    EXPECT_EQ(CountEvents("RESTART", {{"RestartLocation", "Settings"}}), 1);
    Press("SettingsButton");
    // The music was switched off before the restart. Opening the settings again has to report it
    // as still off.
    EXPECT_EQ(CountEvents("Activation_Music", {{"Value", false}}), 1);
}

TEST_F(OtherTries, ARefillPeriodThatIsNoneCountsAsTheUsualOne) {
    player.Send("remote CModeHeartRefillPeriod 0");
    Begin();
    RestartFromSettings();
    player.Send("run 3");
    // If a period of 0 meant a refill at once, the lost heart would be back by now. It returns
    // only after the 1900 seconds below, which are more than the usual 1800.
    ASSERT_EQ(State()["hearts"], 4);
    player.Send("quit");
    player.Send("advance 1900");
    ASSERT_TRUE(player.Send("start")["ok"]);
    EXPECT_EQ(State()["hearts"], 5);
}

TEST_F(OtherTries, HeartsComeBackWhileAway) {
    player.Send("pref HeartEndless_HeartAmount 2");
    Begin();
    player.Send("focus off");
    // 3700 seconds hold two periods of 1800, so 2 hearts become 4, and the remaining 100 seconds
    // give none.
    player.Send("advance 3700");
    player.Send("focus on");
    EXPECT_EQ(State()["hearts"], 4);
    player.Send("focus off");
    player.Send("advance -100000");
    player.Send("focus on");
    EXPECT_EQ(State()["hearts"], 4) << "a clock that is set back takes nothing";
}

TEST_F(OtherTries, WithoutHeartsThePlayerCanBuySome) {
    player.Send("pref HeartEndless_HeartAmount 0");
    Begin();
    GetStuck();
    Press("NextButton");
    // The way on stays closed as long as there is no heart. Once hearts are bought the same button
    // works.
    EXPECT_EQ(player.Send("press HeartNextButton")["ok"], false);
    player.Send("money 260");
    Press("BuyHeartButton");
    player.Send("run 1");
    EXPECT_EQ(State()["hearts"], 5);
    // 10 of the 260 are left, so filling up from 0 to 5 hearts took 250.
    EXPECT_EQ(State()["money"], 10);
    Press("HeartNextButton");
    EXPECT_EQ(State()["popup"], "HeartNotificationPanel") << "asked once";
}

/// A restart comes, whatever becomes of the interstitial before it.
class RestartWithAdvertising : public OtherTries, public ::testing::WithParamInterface<const char*> {};

TEST_P(RestartWithAdvertising, Comes) {
    player.Send("pref MaxReachedCoinNumber 20");
    player.Send("remote RestartInterFrequency 20");
    Begin();
    // Runs longer than the frequency of 20 set above before the restart is asked for.
    player.Send("run 21");
    player.Send(std::string("service ads ") + GetParam());
    player.Send("events");
    RestartFromSettings();
    // Longer than in the other restart tests, to leave time for a service that never answers.
    player.Send("run 8");
    // The parameter is compared as a std::string, since comparing two const char* would compare
    // addresses. Only "ready" and "fail" count as an answer, yet each of the four values must lead
    // to exactly one restart.
    const bool hadAnswer = GetParam() == std::string("ready") || GetParam() == std::string("fail");
    EXPECT_EQ(CountEvents("RESTART", {{"CanSendInsterstitialEvent", hadAnswer}}), 1);
    EXPECT_EQ(State()["hearts"], 4);
    // A deal that is taken shows that the new board can be played and nothing covers it.
    EXPECT_EQ(player.Send("press DealButton")["taken"], true);
}
INSTANTIATE_TEST_SUITE_P(Ads, RestartWithAdvertising, ::testing::Values("ready", "none", "fail", "silent"));

// A checkpoint is kept with each start of the game once a value was opened, also with a board that is stuck.
TEST_F(OtherTries, ARestartNeverLeadsBackToAStuckBoard) {
    Begin();
    // One above the current value, so that a value counts as opened and the next start keeps a
    // checkpoint.
    player.Send("lastopened " + std::to_string(State()["lastOpened"].get<int>() + 1));
    GetStuck();
    player.Send("pause");
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 2");
    // Makes sure that the stuck board did come back with the start. Otherwise giving up below
    // would prove nothing about the kept checkpoint.
    ASSERT_EQ(State()["popup"], "NoMoreMovesPanel");
    for (int page = 0; page < 3; ++page) Press("NextButton");
    player.Send("run 5");
    EXPECT_EQ(State()["popup"], nullptr) << State();
    EXPECT_EQ(State()["hearts"], 4);
}

TEST_F(OtherTries, BothWaysHomeAreFree) {
    player.Send("remote HomePageActiveKey true");
    Begin();
    for (const char* way : {"ExitButton", "QuitLevelButton"}) {
        if (way == std::string("QuitLevelButton")) Press("SettingsButton");
        Press(way);
        EXPECT_EQ(State()["gameState"], "MAIN_MENU") << way;
        EXPECT_EQ(State()["hearts"], 5) << way;
        // Goes back to the table, so that the second way home also begins there. Five hearts after
        // both rounds show that neither way took one.
        Press("PlayButton");
        player.Send("run 4");
    }
}

TEST_F(OtherTries, GivingTheLevelUpWorksWithoutHearts) {
    player.Send("remote HomePageActiveKey true");
    // With the heart system off there is no heart to lose, and a single press on LeaveButton has
    // to lead home.
    player.Send("remote HeartSystemActive false");
    Begin();
    player.Send("open LevelQuitPanel");
    Press("LeaveButton");
    EXPECT_EQ(State()["gameState"], "MAIN_MENU");
}

}  // namespace
