/*
 * Drives a whole game through text commands and checks what a start leaves behind, on the screen
 * as well as on disk. A test builds its own Player, breaks services or sets remote values with
 * commands sent before "start", and then reads the JSON answers. Stored preferences are read only
 * after the game has quit, through the engine's own file layer pointed at the player's folder.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "engine/Files.h"
#include "engine/Preferences.h"
#include "playtest/Player.h"

namespace {

/// A preference as the game left it.
int Preference(playtest::Player& player, const char* key) {
    // The game ends first, so the value read is the last one it wrote. A second call sends "quit"
    // to a game that has already ended, and the answer is not looked at.
    player.Send("quit");
    engine::SetDataFolder(player.Home());
    engine::Preferences::Reload();
    return engine::Preferences::GetInt(key);
}

TEST(StartUp, AFreshInstallEndsUpAtTheTable) {
    playtest::Player player;
    auto state = player.Send("start");
    EXPECT_EQ(state["ok"], true) << state;
    EXPECT_EQ(state["table"], 1);
    EXPECT_EQ(Preference(player, "FirebaseFirstFetchComplete"), 1);
    EXPECT_EQ(Preference(player, "FirebaseAlwaysGiveDefaults"), 0);
}

// Each of these used to hold the player in the splash scene for ever.
class WithoutServices : public testing::TestWithParam<const char*> {};

TEST_P(WithoutServices, TheGameStartsOnItsOwnValuesAndTriesAgainNextTime) {
    playtest::Player player;
    player.Send(std::string("service ") + GetParam());
    auto state = player.Send("start");
    EXPECT_EQ(state["ok"], true) << state;
    // The flag stays 0 after a start without services, so the next start counts as a first fetch
    // again.
    EXPECT_EQ(Preference(player, "FirebaseFirstFetchComplete"), 0);
}

INSTANTIATE_TEST_SUITE_P(StartUp, WithoutServices,
                         testing::Values("core silent", "dependencies none", "dependencies fail", "dependencies cancel",
                                         "dependencies silent", "remote silent"));

TEST(StartUp, RemoteValuesOutliveAStartWithoutServices) {
    for (const char* trouble : {"core silent", "dependencies none", "remote silent", "remote fail"}) {
        playtest::Player player;
        player.Send("remote HomePageActiveKey true");
        player.Send(R"(remote OpenSlotBalance {"OpenSlotBalances":[{"TableNumber":1,"SlotData":[{"SlotNumber":5,)"
                    R"("CheckPointNumber":2,"SlotPrice":270}]}]})");
        player.Send("tutorial done");
        player.Send("start");
        // The first start takes the remote values in with working services. Only then is the
        // service broken, so the second start has to live on what the first one stored.
        player.Send("quit");
        player.Send(std::string("service ") + trouble);
        player.Send("start");
        const auto buttons = player.Send("buttons")["buttons"];
        EXPECT_NE(std::ranges::find(buttons, "ExitButton"), buttons.end()) << trouble << buttons;
        // SlotNumber counts from 1 and the record from 0, so the price 270 sent for slot 5 is
        // found at index 4.
        EXPECT_EQ(player.Send("record")["record"]["Slots"][4]["SlotCurrentPrice"], 270) << trouble;
    }
}

TEST(StartUp, AWrongCommandChangesNothing) {
    playtest::Player player;
    // "state" is a valid command elsewhere, but here it comes before "start", when there is no
    // game to describe.
    for (const char* command : {"state", "service ads nonsense", "clock soon", "fly"})
        EXPECT_EQ(player.Send(command)["ok"], false) << command;
    EXPECT_EQ(player.Send("start")["ok"], true);
}

TEST(StartUp, AKilledGameStartsAgainOnTheSameFolder) {
    playtest::Player player;
    player.Send("start");
    EXPECT_EQ(player.Send("kill")["ok"], true);
    auto state = player.Send("start");
    EXPECT_EQ(state["ok"], true) << state;
}

}  // namespace
