/*
 * Kills the game process at random moments and checks that a restart brings the progress back. One
 * test plays random taps and compares the coins after every death, the other lets the bot finish a
 * table while being killed ten times. Random numbers come from fixed seeds, so a failure can be
 * repeated.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <random>

#include "bot/LiveGame.h"
#include "playtest/Player.h"

namespace {

// Sorting drops the slot and the position, so two boards compare equal when they hold the same
// coins. The includes check further down also needs sorted input.
std::vector<int> Coins(const nlohmann::json& state) {
    std::vector<int> coins;
    for (const auto& slot : state["slots"])
        for (int coin : slot["coins"]) coins.push_back(coin);
    std::ranges::sort(coins);
    return coins;
}

// Moves neither make nor remove coins, so whatever was saved last holds all of them.
TEST(Kill, NoCoinIsLostWheneverTheProcessDies) {
    playtest::Player player;
    player.Send("seed 5");
    player.Send("tutorial done");
    auto state = player.Send("start");
    auto coins = Coins(state);
    ASSERT_FALSE(coins.empty());
    std::mt19937 chance(5);
    // The limit itself is not reached: upTo(4) picks one of the slots 0 to 3.
    auto upTo = [&chance](int limit) { return std::to_string(chance() % static_cast<unsigned>(limit)); };
    for (int death = 0; death < 25; ++death) {
        for (int move = 0; move < 6; ++move) {
            player.Send("tap slot " + upTo(4));
            player.Send("frames " + upTo(40));
            // Every third move is followed by a pause or by a stretch of play, alternating from
            // death to death, so that both ways come before a kill.
            if (move % 3 == 2) player.Send(death % 2 ? "pause" : "run 11");
            player.Send("resume");
        }
        player.Send("frames " + upTo(60));
        player.Send("kill");
        state = player.Send("start");
        ASSERT_EQ(state["ok"], true) << state;
        ASSERT_EQ(Coins(state), coins) << "after death " << death;
    }
}

TEST(Kill, TheFirstTableIsFinishedWithNothingLost) {
    bot::LiveGame game(3);
    playtest::Player& player = game.Player();
    std::mt19937 chance(3);
    int deaths = 0;
    unsigned actionsLeft = 20;
    game.onAction = [&] {
        // Starting from 20, nineteen actions pass and the twentieth kills. After ten deaths the
        // bot plays on undisturbed.
        if (deaths == 10 || --actionsLeft > 0) return;
        // The 1 matters: the counter is unsigned, and from 0 the next decrement would wrap to a
        // huge number.
        actionsLeft = 1 + chance() % 250;
        ++deaths;
        player.Send("frames " + std::to_string(chance() % 50));
        // Taken before the pause, so whatever is on the board at this moment must come back after
        // the kill.
        const auto before = player.Send("state");
        player.Send("pause");
        player.Send("kill");
        const auto after = player.Send("start");
        ASSERT_EQ(after["ok"], true) << after;
        // Coins that were still coming may have been added.
        EXPECT_TRUE(std::ranges::includes(Coins(after), Coins(before))) << "death " << deaths << before << after;
        // Rewards still on their way may arrive after the restart, so the values may grow but not
        // shrink.
        for (const char* value : {"money", "lastOpened", "target", "table", "hearts"})
            EXPECT_GE(after[value], before[value]) << value << " at death " << deaths;
    };
    EXPECT_TRUE(game.PlayTable().isFinished) << game.Obstacle();
    // Confirms that the table lasted long enough for every planned kill.
    EXPECT_EQ(deaths, 10);
    EXPECT_EQ(player.Send("state")["table"], 2);
}

}  // namespace
