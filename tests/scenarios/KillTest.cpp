#include <gtest/gtest.h>

#include <algorithm>
#include <random>

#include "playtest/Player.h"

namespace {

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
    auto upTo = [&chance](int limit) { return std::to_string(chance() % static_cast<unsigned>(limit)); };
    for (int death = 0; death < 25; ++death) {
        for (int move = 0; move < 6; ++move) {
            player.Send("tap slot " + upTo(4));
            player.Send("frames " + upTo(40));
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

}  // namespace
