/*
 * Plays the whole game through the text commands of a playtest player and uses the developer pages
 * as a tester would. Start turns the development preference on before the game starts, and Press
 * then works the buttons by name. Time passes through "run" commands, so a check on an effect that
 * takes time comes after one. What the tools did is read back from the reported state, the visible
 * buttons or the files in the player's home folder.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <set>

#include "playtest/Player.h"

namespace {

class DeveloperTools : public testing::Test {
protected:
    // A failed ASSERT leaves this helper but not the test that called it, so the test goes on and
    // may report further failures that follow from the first.
    void Start() {
        player.Send("tutorial done");
        player.Send("pref Debug_DevelopmentModeActive 1");
        ASSERT_EQ(player.Send("start")["ok"], true);
    }
    void Press(const std::string& button) { ASSERT_EQ(player.Send("press " + button)["taken"], true) << button; }

    playtest::Player player;
};

// Sends what Start sends except for the development preference, so the missing button can be put
// down to that preference alone.
TEST_F(DeveloperTools, PlayersNeverSeeThem) {
    player.Send("tutorial done");
    player.Send("start");
    EXPECT_EQ(player.Send("press DeveloperButton")["ok"], false);
}

TEST_F(DeveloperTools, CheatsChangeTheTable) {
    Start();
    const int money = player.Send("state")["money"];
    // Asks for a new state at each call, so counts taken before and after a press can be compared.
    auto countOf = [&](const std::string& kind) {
        int count = 0;
        const auto state = player.Send("state");
        for (const auto& slot : state["slots"])
            for (const std::string found : slot["kinds"]) count += found == kind;
        return count;
    };
    Press("DeveloperButton");
    Press("+1000 money");
    Press("Iced coins");
    Press("Rainbow coin");
    player.Send("run 2");
    EXPECT_EQ(player.Send("state")["money"], money + 1000);
    EXPECT_EQ(countOf("IcedCoin"), 4);
    EXPECT_EQ(countOf("Rainbow"), 1);
    Press("Delete all coins");
    player.Send("run 1");
    EXPECT_EQ(countOf("IcedCoin") + countOf("Rainbow") + countOf("InGameCoin"), 0);
}

TEST_F(DeveloperTools, AVideoPaysForOneUseOfABooster) {
    Start();
    player.Send("run 1");
    // Each video gives one use, which is spent at once. The rents therefore end where they began,
    // whatever the starting number, and the hammer count ends at 0 after the tap on slot 0 has
    // emptied that slot.
    const int rents = player.Send("state")["boosters"]["RENT"];
    for (const char* video : {"Video: rent", "Video: hammer"}) {
        Press("DeveloperButton");
        Press("Previews");
        Press(video);
        player.Send("run 6");
    }
    player.Send("tap slot 0");
    player.Send("run 3");
    const auto state = player.Send("state");
    EXPECT_EQ(state["boosters"]["RENT"], rents);
    EXPECT_EQ(state["boosters"]["HAMMER"], 0);
    EXPECT_TRUE(state["slots"][0]["coins"].empty());
    EXPECT_EQ(player.CountRaised("REWARDED_AD_RECEIVED"), 2);
}

TEST_F(DeveloperTools, WhatSleepsCanBeTried) {
    Start();
    const auto shows = [&](const char* button) {
        const auto buttons = player.Send("buttons")["buttons"];
        return std::ranges::find(buttons, button) != buttons.end();
    };
    // Opens the tools from the start for every trial. The half-second runs let one page appear
    // before a button on the next is pressed.
    const auto tryOut = [&](const char* trial) {
        Press("DeveloperButton");
        player.Send("run 0.5");
        Press("Test panels");
        player.Send("run 0.5");
        Press(trial);
        player.Send("run 1");
    };
    tryOut("Slide shop button");
    EXPECT_TRUE(shows("ShopSmallButton") && !shows("ShopLargeButton"));
    Press("ShopSmallButton");
    player.Send("run 1");
    // The two shop buttons replace each other: the trial brings the small one, and pressing that
    // brings the large one back.
    EXPECT_TRUE(shows("ShopLargeButton") && !shows("ShopSmallButton"));
    tryOut("Floating buttons");

    const int money = player.Send("state")["money"];
    tryOut("Ad break money");
    Press("CollectMoneyButton");
    // The button has to go with the press itself, before any time runs, so the money cannot be
    // collected twice.
    EXPECT_FALSE(shows("CollectMoneyButton"));
    player.Send("run 5");
    EXPECT_EQ(player.Send("state")["money"], money + 10);
    tryOut("Checkpoint reward");
    Press("ClaimButton");
    player.Send("run 3");
    // Both trials pay 10, so the total is 20 above the amount read before the first of them.
    EXPECT_EQ(player.Send("state")["money"], money + 20);
}

// Where there is no table, a tool that needs one does nothing.
TEST_F(DeveloperTools, EveryOneCanBePressedAnywhere) {
    // These tools are left out because the loop below needs a running game and its saved progress
    // for the next tool.
    const std::set<std::string> endsTheGame{"Quit", "Delete everything", "Win the level", "Lose the level",
                                            "Stop the clock"};
    const auto open = [this](const std::string& page) {
        // Uses Send and not Press, since a way out that does not show at the moment is no failure.
        // The close button comes twice so that two pages lying on each other can both be left.
        for (const char* wayOut : {"DemonstrationSeenButton", "Leave", "CloseDeveloperPage", "CloseDeveloperPage"}) {
            player.Send(std::string("press ") + wayOut);
            player.Send("run 0.2");
        }
        Press("DeveloperButton");
        if (!page.empty()) Press(page);
    };
    player.Send("remote HomePageActiveKey true");
    Start();
    for (const char* place : {"PLAYING", "MAIN_MENU"}) {
        ASSERT_EQ(player.Send("state")["gameState"], place);
        for (const char* page : {"", "Test panels", "Previews"}) {
            open(page);
            const auto answer = player.Send("buttons");
            for (const std::string tool : answer["buttons"]) {
                if (endsTheGame.contains(tool)) continue;
                // The names were read once, but a tool may close its page or cover it, so the page
                // is opened anew before each press.
                open(page);
                // The answer is not checked. A tool that leaves the game stuck is noticed when the
                // next open cannot press DeveloperButton.
                player.Send("press " + tool);
                player.Send(tool.starts_with("Video") ? "run 6" : "run 2");
            }
        }
        // Saves progress and restarts, which takes the loop from the table to the home page for
        // its second round.
        player.Send("stage 3");
        player.Send("pause");
        player.Send("kill");
        player.Send("start");
    }
}

TEST_F(DeveloperTools, AnAccountIsDeletedOnlyAfterAQuestion) {
    Start();
    Press("SettingsButton");
    player.Send("run 1");
    Press("DeleteAccountButton");
    Press("KeepAccountButton");
    // Waits as long as after the confirmation below, so a deletion that had started in spite of
    // the refusal would have time to show.
    player.Send("run 7");
    ASSERT_EQ(player.Send("state")["gameState"], "PLAYING");
    Press("DeleteAccountButton");
    Press("ConfirmDeleteButton");
    player.Send("run 7");
    // Quitting comes before the look at the folder, so a file written on the way out would fail
    // the test too.
    player.Send("quit");
    EXPECT_TRUE(std::filesystem::is_empty(player.Home()));
}

TEST_F(DeveloperTools, APlayerCanBeginAtALaterCheckpoint) {
    player.Send("remote HomePageActiveKey true");
    Start();
    player.Send("stage 2");
    player.Send("pause");
    player.Send("kill");
    ASSERT_EQ(player.Send("start")["gameState"], "MAIN_MENU");
    Press("DeveloperButton");
    player.Send("run 1");
    // This tap goes by screen position and not by name, so it depends on the layout of the
    // developer page.
    player.Send("tap 400 1433");
    Press("CloseDeveloperPage");
    Press("PlayButton");
    player.Send("run 8");
    const auto state = player.Send("state");
    EXPECT_EQ(state["gameState"], "PLAYING");
    EXPECT_GT(state["lastOpened"], 14);
    // The next target must lie beyond the coins already opened, or the jump would start on a
    // target that is already reached.
    EXPECT_GT(state["target"], state["lastOpened"]);
}

TEST_F(DeveloperTools, DeletingEverythingLeavesANewDevice) {
    Start();
    Press("DeveloperButton");
    Press("Delete everything");
    player.Send("run 12");
    // Pausing and quitting after the deletion must not write the old progress back.
    player.Send("pause");
    player.Send("quit");
    EXPECT_TRUE(std::filesystem::is_empty(player.Home()));
}

}  // namespace
