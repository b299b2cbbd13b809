/*
 * Opens each coin explanation in a running game, lets it play, closes it by its button and checks
 * that no popup is left, so the next one begins with none open.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

TEST(CoinTutorialTest, EachExplanationPlaysAndCloses) {
    playtest::Player player;
    player.Send("tutorial done");
    player.Send("start");
    for (const char* name :
         {"HiddenCoin_Tutorial", "RainbowCoin_Tutorial", "IcedCoin_Tutorial", "StickedCoin_Tutorial"}) {
        // Longer than a round of the play.
        for (const std::string& command :
             {"open " + std::string(name), std::string("run 25"), std::string("press CloseButton")})
            EXPECT_EQ(player.Send(command)["ok"], true) << command;
        player.Send("run 1");
        EXPECT_EQ(player.Send("state")["popup"], nullptr) << name;
    }
}

}  // namespace
