/*
 * Starts a game with several remote features switched on and expects the texts report, which goes
 * through the languages, to find no label outgrowing its place.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

TEST(FittingTexts, NoLanguageLeavesItsPlace) {
    playtest::Player player;
    for (const char* feature :
         {"HomePageActiveKey", "LocalizationActive", "RaceActive", "SpinActive", "PiggyBankActive"})
        player.Send(std::string("remote ") + feature + " true");
    player.Send("tutorial done");
    ASSERT_EQ(player.Send("start")["ok"], true);
    EXPECT_EQ(player.Send("texts")["misfits"], nlohmann::json::array());
}

}  // namespace
