/*
 * Walks through the tutorial in the whole game with one shared list of actions and reads the state
 * back as JSON. The order of the list matters, and one test relies on the deal being its last
 * entry. Other tests tap wrongly or break the game off after some steps, then go the same way
 * again and expect to reach free play.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

// The taps come in pairs, a slot to pick up from and one to put down on: 2 to 1, then 2 to 0.
const char* const kWayThrough[] = {"tap slot 2", "tap slot 1",        "tap slot 2",
                                   "tap slot 0", "press MergeButton", "press DealButton"};

void Do(playtest::Player& player, const char* action) {
    player.Send(action);
    player.Send("run 2");
}

// Locked slots are left out: a slot counts if it is open and holds no coins.
int CountEmptySlots(playtest::Player& player) {
    int count = 0;
    const auto state = player.Send("state");
    for (const auto& slot : state["slots"]) count += slot["type"] == "SlotOpened" && slot["coins"].empty();
    return count;
}

std::string StateOf(playtest::Player& player) { return player.Send("state")["gameState"]; }

TEST(TutorialTest, TheStepsLeadToFreePlay) {
    playtest::Player player;
    player.Send("start");
    for (const char* action : kWayThrough) {
        EXPECT_EQ(StateOf(player), "TUTORIAL") << action;
        Do(player, action);
    }
    EXPECT_EQ(StateOf(player), "PLAYING");
    EXPECT_EQ(player.CountRaised("TUTORIAL_COMPLETED"), 1);
}

TEST(TutorialTest, ItsDealFillsEverySlot) {
    playtest::Player player;
    player.Send("start");
    // Stops one short of the end, so that the slots can be counted right before the deal.
    for (std::size_t i = 0; i + 1 < std::size(kWayThrough); ++i) Do(player, kWayThrough[i]);
    ASSERT_GT(CountEmptySlots(player), 1) << "another deal would leave one out";
    Do(player, kWayThrough[std::size(kWayThrough) - 1]);
    EXPECT_EQ(CountEmptySlots(player), 0);
}

TEST(TutorialTest, AWrongTapLeadsBackToPickingUp) {
    playtest::Player player;
    player.Send("start");
    // Keeps all slots with their coins, to show that the wrong taps and the early deal have moved
    // nothing.
    auto before = player.Send("state")["slots"];
    for (const char* action : {"tap slot 0", "tap slot 2", "tap slot 0", "press DealButton"}) Do(player, action);
    EXPECT_EQ(player.Send("state")["slots"], before);
    for (const char* action : kWayThrough) Do(player, action);
    EXPECT_EQ(StateOf(player), "PLAYING");
}

// The table is saved now and then, the step at once: after a crash they need not fit together.
class BrokenOffTutorial : public testing::TestWithParam<const char*> {};

TEST_P(BrokenOffTutorial, GoesOnFromAnyStep) {
    for (std::size_t steps = 1; steps <= std::size(kWayThrough); ++steps) {
        playtest::Player player;
        player.Send("start");
        for (std::size_t i = 0; i < steps; ++i) Do(player, kWayThrough[i]);
        player.Send(GetParam());
        player.Send("start");
        // The first round may meet a table that doesn't fit the saved step, so some of its actions
        // can miss; the second has to finish. The loop ends at PLAYING, so no tutorial taps go
        // into free play.
        for (int round = 0; round < 2 && StateOf(player) != "PLAYING"; ++round) {
            player.Send("run 3");
            for (const char* action : kWayThrough) Do(player, action);
        }
        EXPECT_EQ(StateOf(player), "PLAYING") << steps << " steps before the end";
    }
}

INSTANTIATE_TEST_SUITE_P(By, BrokenOffTutorial, testing::Values("kill", "quit"));

}  // namespace
