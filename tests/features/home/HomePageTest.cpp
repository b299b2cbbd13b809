/*
 * Starts the whole game on its home page through playtest commands and checks what the tabs and
 * the play button do. OpenHomePage comes first in each test, and the events it caused are taken
 * out of the log, so later counts cover the test's own presses. Several tests end by pressing
 * PlayButton, which shows that nothing was left lying over the page.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

/// Starts the game on its home page, as a player of level 7 finds it.
void OpenHomePage(playtest::Player& player) {
    // The remote values and the tutorial mark are sent before the first start. The game is then
    // taken to stage 7, left and started again, because the home page is expected at the second
    // start.
    for (const char* command : {"remote HomePageActiveKey true", "remote InGameBoostersActive false", "tutorial done",
                                "start", "stage 7", "run 1", "quit"})
        ASSERT_EQ(player.Send(command)["ok"], true) << command;
    ASSERT_EQ(player.Send("start")["gameState"], "MAIN_MENU");
    player.Send("run 1");
    player.Send("events");
}

TEST(HomePageTest, PlayOpensTheTable) {
    playtest::Player player;
    OpenHomePage(player);
    EXPECT_EQ(player.Send("press PlayButton")["taken"], true);
    player.Send("run 2");
    auto state = player.Send("state");
    EXPECT_EQ(state["gameState"], "PLAYING");
    EXPECT_FALSE(state["slots"].empty());
    EXPECT_EQ(player.CountRaised("HomePagePlayLevel"), 1);
}

TEST(HomePageTest, TheShopTabAsksForTheShopOncePerTap) {
    playtest::Player player;
    OpenHomePage(player);
    player.Send("press ShopTab");
    EXPECT_EQ(player.CountRaised("SHOP_BUTTON_CLICKED"), 1);
    player.Send("press HomeTab");
    player.Send("run 1");
    // The first count used up its events, so 0 here means that going back to the home tab raised
    // no new request.
    EXPECT_EQ(player.CountRaised("SHOP_BUTTON_CLICKED"), 0);
    EXPECT_EQ(player.Send("press PlayButton")["taken"], true);
}

TEST(HomePageTest, AnAppOpenAdLeavesTheHomePageToItself) {
    playtest::Player player;
    // Sent before OpenHomePage, so that the setting is there when the game starts.
    player.Send("remote AppOpenActive true");
    OpenHomePage(player);
    player.Send("run 4");
    EXPECT_EQ(player.Send("press DealButton")["ok"], false) << "no such button shows";
    EXPECT_EQ(player.Send("press PlayButton")["taken"], true);
}

TEST(HomePageTest, ALockedCalendarChangesNoTab) {
    playtest::Player player;
    OpenHomePage(player);
    player.Send("press CalendarTab");
    player.Send("press HomeCalendarButton");
    // Both ways into the calendar are tried, from the tab and from the home page, and neither may
    // report a changed tab.
    EXPECT_EQ(player.CountRaised("MainPage_FooterItem_Clicked"), 0);
    EXPECT_EQ(player.Send("press PlayButton")["taken"], true);
}

}  // namespace
