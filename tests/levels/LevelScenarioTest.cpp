/*
 * Plays stretches of a small table through a headless player and checks progress, coins and money,
 * above all across a sudden end of the game. Each test describes its table as remote
 * configuration, starts on it with a fixed seed, presses buttons, lets frames or time pass, and
 * reads the result from the state answer. A kill leaves the process no chance to save, so pause is
 * sent before it, and the next start opens a new process on the same home folder.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

using Json = nlohmann::json;

/// A first table of ten slots that begin as given, as the remote configuration brings it.
std::string RemoteTable(const std::vector<Json>& firstSlots, std::vector<int> targets) {
    // One given slot is followed by three open and empty ones and six inactive ones.
    Json slots = firstSlots;
    while (slots.size() < 4) slots.push_back({{"slotType", "SlotOpened"}});
    while (slots.size() < 10) slots.push_back({{"slotType", "SlotInactive"}});
    Json targetList = Json::array();
    for (int target : targets) targetList.push_back({{"targetNumberValue", target}, {"requiredItemCountForTargetReach", 1}});
    const Json table = {{"TableIndex", 1},
                        {"SlotCount", 10},
                        {"LevelTablePropertiesRemote", {{"TargetList", targetList}, {"SlotInitialValues", slots}}},
                        {"BalanceData", {{"MaxLowBoundForDealSystem", 2}, {"MaxHighBoundForDealSystem", 4}, {"DeleteCoinEveryXLevel", 1}}}};
    return "remote TableLevelsData " + Json{{"TableDatas", {table}}}.dump();
}

Json PlainSlot(int value, int count) {
    // The outermost braces around the coins make a list of one object; with one pair fewer it
    // would be the object itself.
    return {{"slotType", "SlotOpened"}, {"PlacedCoinsOnSlot", {{{"coinIndex", value}, {"count", count}, {"coinUsageType", "InGameCoin"}}}}};
}

// Only the seed is repeated by the player to a later process; the table and the finished tutorial
// are not sent again after a kill. A failed ASSERT leaves just this helper, and the test goes on.
void Start(playtest::Player& player, const std::string& table) {
    player.Send("seed 1");
    player.Send("tutorial done");
    player.Send(table);
    ASSERT_TRUE(player.Send("start")["ok"]);
}

TEST(LevelScenario, ATargetOpenedRightBeforeTheEndStillCounts) {
    playtest::Player player;
    Start(player, RemoteTable({PlainSlot(1, 10)}, {3, 4, 5}));
    player.Send("press MergeButton");
    // Goes frame by frame to stop in the short time when 3 is opened but the target has not moved
    // on. A larger step could jump over it. The limit of 120 frames keeps a failure from looping
    // for ever.
    for (int frame = 0; frame < 120 && player.Send("state")["lastOpened"] != 3; ++frame) player.Send("frames 1");
    ASSERT_EQ(player.Send("state")["target"], 3) << "opened, but not counted yet";
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    EXPECT_EQ(player.Send("state")["target"], 4);
}

TEST(LevelScenario, TheLastTargetLeadsOnAfterTheGameWasEnded) {
    playtest::Player player;
    // With a single target, reaching 3 finishes the table, so the game started anew has to go on
    // to table 2 by itself.
    Start(player, RemoteTable({PlainSlot(1, 10)}, {3}));
    player.Send("press MergeButton");
    for (int frame = 0; frame < 120 && player.Send("state")["lastOpened"] != 3; ++frame) player.Send("frames 1");
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    player.Send("run 10");
    const Json state = player.Send("state");
    EXPECT_EQ(state["table"], 2);
    EXPECT_EQ(state["gameState"], "PLAYING");
}

TEST(LevelScenario, CoinsOnACoveredSlotStay) {
    playtest::Player player;
    Json covered = PlainSlot(0, 4);
    covered["SlotWoodList"] = {{{"WoodPlacesCount", 3}, {"DamageCount", 4}}};
    Start(player, RemoteTable({covered}, {3, 4, 5}));
    // Counts in the first game and again after each of two restarts, since a loss could also build
    // up from one load to the next.
    for (int start = 0; start < 3; ++start) {
        EXPECT_EQ(player.Send("state")["slots"][0]["coins"].size(), 4u) << "start " << start;
        player.Send("pause");
        player.Send("kill");
        player.Send("start");
    }
}

TEST(LevelScenario, ACheckpointPaysOnceWhateverHappens) {
    const std::string table = RemoteTable({PlainSlot(3, 2), PlainSlot(2, 10)}, {5, 6, 7});
    for (bool isEnded : {false, true}) {
        // A new player has a new home folder, so the second round does not start with the first
        // one's money.
        playtest::Player player;
        Start(player, table);
        const int money = player.Send("state")["money"];
        player.Send("press MergeButton");
        player.Send("run 5");
        ASSERT_EQ(player.Send("state")["popup"], "CheckPointPanel");
        player.Send("press ClaimButton");
        // Only three frames pass, so that the kill or the second press comes soon after the claim.
        // Either way exactly 10 must be added.
        player.Send("frames 3");
        if (isEnded) {
            player.Send("pause");
            player.Send("kill");
            player.Send("start");
        } else {
            player.Send("press ClaimButton");
            player.Send("run 3");
        }
        EXPECT_EQ(player.Send("state")["money"], money + 10) << (isEnded ? "ended" : "pressed twice");
    }
}

TEST(LevelScenario, AFinishedTableGivesWayToTheNext) {
    playtest::Player player;
    Start(player, RemoteTable({PlainSlot(1, 10)}, {3}));
    player.Send("press MergeButton");
    player.Send("run 12");
    const Json state = player.Send("state");
    EXPECT_EQ(state["table"], 2);
    EXPECT_EQ(state["popup"], "LevelEndRewardPanel");
    int coins = 0;
    for (const Json& slot : state["slots"]) coins += static_cast<int>(slot["coins"].size());
    EXPECT_GT(coins, 0);
    // Taken while the reward panel is still open, so that the gain after ContinueButton is what
    // gets measured.
    const int money = state["money"];
    player.Send("press ContinueButton");
    player.Send("run 2");
    EXPECT_GT(player.Send("state")["money"], money);
    EXPECT_TRUE(player.Send("press DealButton")["taken"]);
}

}  // namespace
