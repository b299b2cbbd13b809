/*
 * Plays whole levels through playtest::Player, which takes text commands and answers in JSON, and
 * checks that coins, counters, targets and money come out right when a game is broken off,
 * restarted or led on to another table. Table, PlainSlot and RemoteTable build the level, and
 * Start sends it before the game begins. Many tests then press a button, let frames or seconds
 * pass up to a chosen moment, send "pause", "kill" and "start", and look at the state again. Coin
 * values in slots are one below the numbers in targets and lastOpened: ten coins of value 1 merge
 * into number 3.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

using Json = nlohmann::json;

/// A table of ten slots that begin as given.
Json Table(int index, const std::vector<Json>& firstSlots, const std::vector<int>& targets) {
    // Slots that aren't given are open and empty up to the fourth and inactive from there on: one
    // given slot is followed by three open and six inactive ones.
    Json slots = firstSlots;
    while (slots.size() < 4) slots.push_back({{"slotType", "SlotOpened"}});
    while (slots.size() < 10) slots.push_back({{"slotType", "SlotInactive"}});
    // An explicit array, because a default Json is null and would stay null if no targets were
    // given.
    Json targetList = Json::array();
    for (int target : targets)
        targetList.push_back({{"targetNumberValue", target}, {"requiredItemCountForTargetReach", 1}});
    return {{"TableIndex", index},
            {"SlotCount", 10},
            {"LevelTablePropertiesRemote", {{"TargetList", targetList}, {"SlotInitialValues", slots}}},
            {"BalanceData",
             {{"MaxLowBoundForDealSystem", 2}, {"MaxHighBoundForDealSystem", 4}, {"DeleteCoinEveryXLevel", 1}}}};
}

/// As the remote configuration brings them.
std::string RemoteTables(const std::vector<Json>& tables) {
    // Without an indent dump() writes everything on one line, so the whole table fits into a
    // single command.
    return "remote TableLevelsData " + Json{{"TableDatas", tables}}.dump();
}

std::string RemoteTable(const std::vector<Json>& firstSlots, const std::vector<int>& targets) {
    return RemoteTables({Table(1, firstSlots, targets)});
}

// The slot gets a list with one group of equal coins. Tests reach that group with [0] to turn it
// into ice or a bomb, and push further groups behind it.
Json PlainSlot(int value, int count) {
    return {{"slotType", "SlotOpened"},
            {"PlacedCoinsOnSlot", {{{"coinIndex", value}, {"count", count}, {"coinUsageType", "InGameCoin"}}}}};
}

// The table has to be sent before "start". A failed ASSERT leaves only this helper, not the test
// that called it, so the test goes on after it.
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
    // Going one frame at a time stops at the first frame in which coin 3 is open. Longer steps
    // could run past the short moment before the target is counted; 120 frames are the limit if it
    // never opens.
    for (int frame = 0; frame < 120 && player.Send("state")["lastOpened"] != 3; ++frame) player.Send("frames 1");
    // Makes sure that the moment was really met, or the restart below would prove nothing.
    ASSERT_EQ(player.Send("state")["target"], 3) << "opened, but not counted yet";
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    EXPECT_EQ(player.Send("state")["target"], 4);
}

// The same moment as in the test before, but 3 is the only target here. After the restart the game
// therefore has to change the table by itself, with no further merge to set it off.
TEST(LevelScenario, TheLastTargetLeadsOnAfterTheGameWasEnded) {
    playtest::Player player;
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
    // The first pass looks at the fresh table, the two later ones at what a restart brought back.
    // Coins lost or doubled by each start would add up from pass to pass.
    for (int start = 0; start < 3; ++start) {
        EXPECT_EQ(player.Send("state")["slots"][0]["coins"].size(), 4u) << "start " << start;
        player.Send("pause");
        player.Send("kill");
        player.Send("start");
    }
}

// The covered slot lies between two full ones, and both of those merge. Target 8 is far above what
// these merges open, so the table doesn't end in between.
TEST(LevelScenario, HitsOnStackedCoversCountHoweverSoonTheGameEnds) {
    Json covered = PlainSlot(0, 2);
    covered["SlotWoodList"] = {{{"WoodPlacesCount", 3}, {"DamageCount", 2}},
                               {{"WoodPlacesCount", 2}, {"DamageCount", 1}}};
    for (const char* moment : {"frames 1", "run 0.5", "run 4"}) {
        playtest::Player player;
        Start(player, RemoteTable({PlainSlot(1, 10), covered, PlainSlot(1, 10)}, {8}));
        player.Send("events");
        player.Send("press MergeButton");
        // Waits until both merges were raised, so that the moments after the loop are measured
        // from the second one.
        for (int merges = 0, frame = 0; merges < 2 && frame < 200; ++frame) {
            player.Send("frames 1");
            merges += player.CountRaised("MERGE");
        }
        player.Send(moment);
        player.Send("pause");
        player.Send("kill");
        player.Send("start");
        const Json slot = player.Send("record")["record"]["Slots"][1];
        // The two hits work from the end of the list: the first uses up the cover with DamageCount
        // 1, the second takes the other one from 2 to 1. The two coins beneath must still be
        // there.
        EXPECT_EQ(slot["SlotWoodList"], Json::parse(R"([{"WoodPlacesCount":3,"DamageCount":1}])")) << moment;
        EXPECT_EQ(slot["PlacedCoinIndexes"], Json::array({0, 0})) << moment;
    }
}

TEST(LevelScenario, ACheckpointPaysOnceWhateverHappens) {
    const std::string table = RemoteTable({PlainSlot(3, 2), PlainSlot(2, 10)}, {5, 6, 7});
    // Two ways to get paid twice: the game ends while the claim is still under way, or the button
    // is pressed a second time.
    for (bool isEnded : {false, true}) {
        playtest::Player player;
        Start(player, table);
        const int money = player.Send("state")["money"];
        player.Send("press MergeButton");
        player.Send("run 5");
        ASSERT_EQ(player.Send("state")["popup"], "CheckPointPanel");
        player.Send("press ClaimButton");
        // Only three frames, so that what follows comes early in the claim and not after it.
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

// The ads are made late before Get3xButton is pressed, so the plain claim can be pressed while the
// bigger reward is still on its way. Neither may cancel the other.
TEST(LevelScenario, WhoeverWatchedForMoreGetsItAfterTheCheckpointToo) {
    playtest::Player player;
    Start(player, RemoteTable({PlainSlot(3, 2), PlainSlot(2, 10)}, {5, 6, 7}));
    const int money = player.Send("state")["money"];
    player.Send("press MergeButton");
    player.Send("run 5");
    player.Send("service ads late");
    ASSERT_EQ(player.Send("press Get3xButton")["taken"], true);
    ASSERT_EQ(player.Send("press ClaimButton")["taken"], true);
    player.Send("run 3");
    // So far only the plain 10 has come; the second 10 must follow within the next 20 seconds.
    EXPECT_EQ(player.Send("state")["money"], money + 10);
    player.Send("run 20");
    EXPECT_EQ(player.Send("state")["money"], money + 20);
}

TEST(LevelScenario, ACheckpointPaysEvenBeforeItsPanelOpens) {
    playtest::Player player;
    Start(player, RemoteTable({PlainSlot(3, 2), PlainSlot(2, 10)}, {5, 6, 7}));
    const int money = player.Send("state")["money"];
    player.Send("run 1");
    player.Send("events");
    player.Send("press MergeButton");
    // Stops in the first frame that raises the event. The popup must still be missing then, as the
    // test is about money that nobody had a chance to claim.
    for (int frame = 0; frame < 200 && player.CountRaised("CHECKPOINT_REACHED") == 0; ++frame) player.Send("frames 1");
    ASSERT_EQ(player.Send("state")["popup"], nullptr);
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    // Nothing was pressed after the merge, so the restart alone has to bring the 10.
    EXPECT_EQ(player.Send("state")["money"], money + 10);
}

TEST(LevelScenario, AFinishedTableGivesWayToTheNext) {
    playtest::Player player;
    Start(player, RemoteTable({PlainSlot(1, 10)}, {3}));
    player.Send("press MergeButton");
    player.Send("run 12");
    const Json state = player.Send("state");
    // Only table 1 was sent, yet the game must go on to a second one and put coins on it.
    EXPECT_EQ(state["table"], 2);
    EXPECT_EQ(state["popup"], "LevelEndRewardPanel");
    int coins = 0;
    for (const Json& slot : state["slots"]) coins += static_cast<int>(slot["coins"].size());
    EXPECT_GT(coins, 0);
    // Taken while the reward panel is open, so that the rise below can come only from what follows
    // the press on ContinueButton.
    const int money = state["money"];
    player.Send("press ContinueButton");
    player.Send("run 2");
    EXPECT_GT(player.Send("state")["money"], money);
    EXPECT_TRUE(player.Send("press DealButton")["taken"]);
}

// The point at coin number 4 and the only target 4 are both met by the single merge of ten coins
// of value 2. Two rewards are then due at once.
TEST(LevelScenario, OneMergeCanPayForACheckpointAndTheTable) {
    constexpr int kTable = 200, kCheckPoint = 10;
    const std::vector<std::pair<const char*, int>> claims{{"ContinueButton", kTable}, {"ClaimButton", kCheckPoint}};
    // Ends the game after none, one and both claims. Whatever wasn't claimed must be paid by the
    // restart, so the sum is always 210 more than at the start.
    for (std::size_t claimed = 0; claimed <= claims.size(); ++claimed) {
        playtest::Player player;
        player.Send("remote InGameBoostersActive false");
        player.Send("remote LevelUpPointsBalance " +
                    Json{{"LevelUpPointsList",
                          {{{"CoinNumber", 4}, {"PointsList", {{{"IsRealCheckPoint", true}, {"PointNumber", 1}}}}}}}}
                        .dump());
        Start(player, RemoteTable({PlainSlot(2, 10)}, {4}));
        int money = player.Send("state")["money"];
        const int all = money + kTable + kCheckPoint;
        player.Send("press MergeButton");
        player.Send("run 12");
        // The rewards are claimed in the order of the list, the table's first: money rises by 200
        // and then by 10, and each step is checked before the next.
        for (std::size_t i = 0; i < claimed; ++i) {
            ASSERT_EQ(player.Send(std::string("press ") + claims[i].first)["taken"], true);
            player.Send("run 3");
            money += claims[i].second;
            EXPECT_EQ(player.Send("state")["money"], money);
        }
        player.Send("pause");
        player.Send("kill");
        player.Send("start");
        EXPECT_EQ(player.Send("state")["money"], all) << "ended after " << claimed << " claims";
    }
}

TEST(LevelScenario, ARewardClaimedOverAnotherOneTakesNothingFromIt) {
    constexpr int kCheckPoint = 10, kLastInRace = 20;
    playtest::Player player;
    // The race is set up before the start. The date needs a raw string because its quotes belong
    // to the command.
    for (const char* race : {"Race_Active 1", "Race_TargetCoin 100", R"(Race_EndDate "3/30/2025 1:00:00 PM")"})
        player.Send(std::string("pref ") + race);
    Start(player, RemoteTable({PlainSlot(3, 2), PlainSlot(2, 10)}, {5, 6, 7}));
    const int money = player.Send("state")["money"];
    player.Send("press MergeButton");
    player.Send("run 5");
    ASSERT_EQ(player.Send("state")["popup"], "CheckPointPanel");
    player.Send("advance 3600");
    player.Send("run 1.6");
    // From this press to the kill little more than half a second passes, so the second reward is
    // claimed on top of the first.
    ASSERT_TRUE(player.Send("press ClaimButton")["taken"]);
    player.Send("run 0.5");
    // It would wait for its turn, but the checkpoint's coins shall still fly.
    player.Send("open RaceEndPanel");
    player.Send("run 0.1");
    ASSERT_TRUE(player.Send("press ClaimRaceButton")["taken"]);
    // No "pause" is sent before "kill" here, so both rewards must be kept without it. The second
    // pass ends the game that the first one started again, and the sum of 30 may neither shrink
    // nor be paid anew.
    for (const char* moment : {"frames 2", "run 1"}) {
        player.Send(moment);
        player.Send("kill");
        player.Send("start");
        EXPECT_EQ(player.Send("state")["money"], money + kCheckPoint + kLastInRace) << moment;
    }
}

TEST(LevelScenario, EachRestartBringsIceAndBombsBackAsTheyWere) {
    playtest::Player player;
    Json iced = PlainSlot(0, 4), bombed = PlainSlot(3, 2);
    iced["PlacedCoinsOnSlot"][0]["coinUsageType"] = "IcedCoin";
    iced["PlacedCoinsOnSlot"][0]["iceCoinMoveCount"] = 5;
    bombed["PlacedCoinsOnSlot"][0]["coinUsageType"] = "BombedCoin";
    bombed["PlacedCoinsOnSlot"][0]["bombCoinMoveCount"] = 1;
    // A plain coin on top of the bombs gives the taps below something to move.
    bombed["PlacedCoinsOnSlot"].push_back(PlainSlot(0, 1)["PlacedCoinsOnSlot"][0]);
    Start(player, RemoteTable({PlainSlot(1, 10), iced, bombed}, {5, 6, 7}));
    // Reads slots 1 and 2 from the saved record. Slot 0 is left out, since it only serves the
    // merge.
    auto slots = [&player] {
        const Json all = player.Send("record")["record"]["Slots"];
        return Json{all[1], all[2]};
    };
    player.Send("run 2");
    const Json before = slots();
    ASSERT_EQ(before[0]["IcedCoinMoveCounts"], Json::array({5}));
    ASSERT_EQ(before[1]["BombCoinMoveCounts"], Json::array({1}));
    // Played and unplayed passes take turns, so a restart is tested after real changes and also
    // right after another restart. Each has to give the same record as the first start.
    for (bool isPlayed : {true, false, true, false}) {
        if (isPlayed) {
            player.Send("press MergeButton");
            player.Send("run 2");
            // Moves the plain coin from slot 2 to the empty slot 3. The ice goes from 5 to 4 and
            // the bomb from 1 to nothing, which proves that there is something to bring back.
            for (const char* tap : {"tap slot 2", "tap slot 3"}) {
                player.Send(tap);
                player.Send("run 0.3");
            }
            player.Send("run 4");
            ASSERT_EQ(slots()[0]["IcedCoinMoveCounts"], Json::array({4}));
            ASSERT_EQ(slots()[1]["BombCoinMoveCounts"], Json::array()) << "it went off";
        }
        for (const char* button : {"SettingsButton", "RestartButton", "ConfirmButton", "ConfirmButton"}) {
            player.Send(std::string("press ") + button);
            player.Send("run 0.5");
        }
        player.Send("run 2");
        EXPECT_EQ(slots(), before) << (isPlayed ? "after a game" : "at once again");
    }
}

TEST(LevelScenario, AQuickFirstMoveLeavesBombsAndIceTheirCounters) {
    playtest::Player player;
    Json iced = PlainSlot(2, 2), bombed = PlainSlot(3, 2);
    iced["PlacedCoinsOnSlot"][0]["coinUsageType"] = "IcedCoin";
    iced["PlacedCoinsOnSlot"][0]["iceCoinMoveCount"] = 7;
    bombed["PlacedCoinsOnSlot"][0]["coinUsageType"] = "BombedCoin";
    bombed["PlacedCoinsOnSlot"][0]["bombCoinMoveCount"] = 5;
    // Goes over pointers because a braced list copies its elements; with plain values the coin
    // would be added to the copies only.
    for (Json* slot : {&iced, &bombed}) (*slot)["PlacedCoinsOnSlot"].push_back(PlainSlot(0, 1)["PlacedCoinsOnSlot"][0]);
    Start(player, RemoteTable({iced, bombed}, {8}));
    player.Send("run 2");
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    // The decorations come later than the coins.
    for (const char* tap : {"tap slot 0", "tap slot 2", "tap slot 1", "tap slot 3"}) {
        // Slot 0 gives its plain coin to slot 2, and slot 1 gives its own to slot 3. Both moves
        // are over a few frames after the start, and the counters must already be right when the
        // game is ended again.
        ASSERT_EQ(player.Send(tap)["taken"], true);
        player.Send("frames 2");
    }
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    const Json slots = player.Send("record")["record"]["Slots"];
    EXPECT_EQ(slots[0]["PlacedCoinIndexes"], Json::array({2, 2}));
    // 7 here and 5 for the bombs are the numbers that the table gave; a record written too early
    // would lack them.
    EXPECT_EQ(slots[0]["IcedCoinMoveCounts"], Json::array({7}));
    EXPECT_EQ(slots[1]["PlacedCoinIndexes"], Json::array({3, 3}));
    EXPECT_EQ(slots[1]["BombCoinMoveCounts"], Json::array({5}));
}

TEST(LevelScenario, ANextTableThatBeginsWithAFullSlotCanMergeAtOnce) {
    playtest::Player player;
    // The second table's first slot already holds ten coins, so MergeButton must work there with
    // no deal or move before it.
    Start(player, RemoteTables({Table(1, {PlainSlot(1, 10)}, {3}), Table(2, {PlainSlot(0, 10)}, {3})}));
    player.Send("press MergeButton");
    player.Send("run 12");
    player.Send("press ContinueButton");
    player.Send("run 1");
    EXPECT_TRUE(player.Send("press MergeButton")["taken"]);
}

TEST(LevelScenario, TheNextTableIsThereWheneverTheChangeIsBrokenOff) {
    // Spread from shortly after the press to well into the change of tables, so that the game is
    // ended in different stages of it. The 12 seconds after the restart let the change finish in
    // each case.
    for (const char* seconds : {"0.8", "1.5", "3", "5", "7", "9"}) {
        playtest::Player player;
        Start(player, RemoteTable({PlainSlot(1, 10)}, {3}));
        const int money = player.Send("state")["money"];
        player.Send("press MergeButton");
        player.Send("run " + std::string(seconds));
        player.Send("pause");
        player.Send("kill");
        player.Send("start");
        player.Send("run 12");
        const Json state = player.Send("state");
        EXPECT_EQ(state["table"], 2) << seconds;
        EXPECT_EQ(state["gameState"], "PLAYING") << seconds;
        EXPECT_EQ(state["lastOpened"], 3) << seconds;
        int coins = 0;
        for (const Json& slot : state["slots"]) coins += static_cast<int>(slot["coins"].size());
        EXPECT_GT(coins, 0) << seconds;
        player.Send("press ContinueButton");
        player.Send("run 1");
        // Compared with the money before the merge, because the reward may be paid by the restart
        // or by the press, depending on the moment.
        EXPECT_GT(player.Send("state")["money"], money) << "the reward, after " << seconds;
        // With value() an answer without "taken" counts as false and fails the check; a null would
        // throw when turned into a bool.
        EXPECT_TRUE(player.Send("press DealButton").value("taken", false)) << seconds;
    }
}

/// A player whose way leads to the home page after every checkpoint. The command "checkpoint" reaches one.
void StartWithHomePage(playtest::Player& player, const std::string& table) {
    player.Send("remote HomePageActiveKey true");
    player.Send("remote ForceToMainMenuAfterCheckPoint 1");
    player.Send("remote ForceToMainMenuInEveryCheckPoint 0");
    Start(player, table);
}

// Presses the first button of whatever is open until no popup is left. Nine presses are the limit,
// so a popup that keeps coming back can't hang the test. A popup without buttons makes at(0)
// throw.
void ClosePopups(playtest::Player& player) {
    for (int i = 0; i < 9 && !player.Send("state")["popup"].is_null(); ++i) {
        player.Send("press " + player.Send("buttons")["buttons"].at(0).get<std::string>());
        player.Send("run 2");
    }
}

// Needs the home page to be showing. Popups go first, and then PlayButton has to be taken.
void GoOnFromHomePage(playtest::Player& player) {
    ClosePopups(player);
    ASSERT_EQ(player.Send("press PlayButton")["taken"], true);
}

TEST(LevelScenario, NobodyLeavesWhileTheTableChanges) {
    playtest::Player player;
    // Ten coins of value -1 merge into number 1, so one merge is enough to finish the second table
    // as well.
    StartWithHomePage(player, RemoteTables({Table(1, {PlainSlot(1, 10)}, {3}), Table(2, {PlainSlot(-1, 10)}, {1})}));
    player.Send("press MergeButton");
    player.Send("run 2.5");
    ASSERT_EQ(player.Send("state")["gameState"], "TABLE_CHANGING");
    // The checkpoint comes in the middle of the change. The state must stay as it is, and only
    // after the change may the game go to the home page.
    player.Send("checkpoint");
    EXPECT_EQ(player.Send("state")["gameState"], "TABLE_CHANGING");
    player.Send("run 12");
    ASSERT_EQ(player.Send("state")["gameState"], "MAIN_MENU") << "the way home was only put off";

    GoOnFromHomePage(player);
    player.Send("run 2");
    ClosePopups(player);
    ASSERT_EQ(player.Send("state")["table"], 2);
    ASSERT_EQ(player.Send("press MergeButton")["taken"], true);
    player.Send("run 12");
    EXPECT_EQ(player.Send("state")["table"], 3) << "later tables can be finished as well";
}

TEST(LevelScenario, EveryLaterTableCanBeTouchedWithAHomePage) {
    playtest::Player player;
    player.Send("remote HomePageActiveKey true");
    // StartWithHomePage sends 1 here. This test sends 99 and goes from table to table without ever
    // pressing PlayButton.
    player.Send("remote ForceToMainMenuAfterCheckPoint 99");
    Start(player, RemoteTables({Table(1, {PlainSlot(1, 10)}, {3}), Table(2, {PlainSlot(-1, 10)}, {1}),
                                Table(3, {PlainSlot(0, 2)}, {6})}));
    for (int table : {1, 2}) {
        ASSERT_EQ(player.Send("state")["table"], table);
        ASSERT_EQ(player.Send("press MergeButton")["taken"], true);
        player.Send("run 14");
        player.Send("press ContinueButton");
        player.Send("run 2");
    }
    ASSERT_EQ(player.Send("state")["table"], 3);
    // Slot 0 holds two coins and slot 1 is empty, so if touches arrive, the two taps must change
    // the slots.
    const Json before = player.Send("state")["slots"];
    player.Send("tap slot 0");
    player.Send("run 0.5");
    player.Send("tap slot 1");
    player.Send("run 1");
    EXPECT_NE(player.Send("state")["slots"], before) << player.Send("state");
}

// Both passes let the same frames go by and get the same seed from Start. Only the second presses
// again, after 3, 13 and 38 frames, and it must not end up with more coins.
TEST(LevelScenario, ADoubleTapDealsOnce) {
    int coins[2] = {};
    for (int taps : {1, 2}) {
        playtest::Player player;
        Start(player, RemoteTable({}, {5}));
        player.Send("press DealButton");
        for (int again : {3, 10, 25}) {
            player.Send("frames " + std::to_string(again));
            if (taps == 2) player.Send("press DealButton");
        }
        player.Send("run 3");
        const Json state = player.Send("state");
        for (const Json& slot : state["slots"]) coins[taps - 1] += static_cast<int>(slot["coins"].size());
    }
    // Without this, two deals that gave nothing would count as equal.
    EXPECT_GT(coins[0], 0);
    EXPECT_EQ(coins[0], coins[1]);
}

TEST(LevelScenario, ATableLeftBeforeItStandsIsBuiltAnew) {
    playtest::Player player;
    StartWithHomePage(player, RemoteTable({PlainSlot(1, 3), PlainSlot(0, 5)}, {5}));
    player.Send("remote InGameBoostersActive false");
    // The slots as they first stood. After four broken-off returns and a complete one they must be
    // the same, with no coins missing or put there twice.
    const Json slots = player.Send("state")["slots"];
    player.Send("checkpoint");
    // With 0 the game leaves again before a single frame has passed since PlayButton; the others
    // leave a little later in the building of the table.
    for (int frames : {0, 1, 4, 9}) {
        GoOnFromHomePage(player);
        player.Send("frames " + std::to_string(frames));
        player.Send("checkpoint");
        ASSERT_EQ(player.Send("state")["gameState"], "MAIN_MENU") << "after " << frames << " frames";
        player.Send("run 1");
    }
    GoOnFromHomePage(player);
    player.Send("run 2");
    EXPECT_EQ(player.Send("state")["slots"], slots);
}

TEST(LevelScenario, ADealBrokenOffBlocksNoLaterOne) {
    for (int frames : {0, 1, 3, 6}) {
        playtest::Player player;
        StartWithHomePage(player, RemoteTable({PlainSlot(1, 3)}, {5}));
        player.Send("run 1");
        ASSERT_EQ(player.Send("press DealButton")["taken"], true);
        player.Send("frames " + std::to_string(frames));
        player.Send("checkpoint");
        ASSERT_EQ(player.Send("state")["gameState"], "MAIN_MENU");
        player.Send("press PlayButton");
        player.Send("run 2");
        // Sent only now, just before the second deal, which is the one to be counted.
        player.Send("events");
        EXPECT_EQ(player.Send("press DealButton")["taken"], true) << "after " << frames << " frames";
        player.Send("run 3");
        // Zero would mean that the broken-off deal still blocks this one, two that the old deal
        // was finished as well.
        EXPECT_EQ(player.CountRaised("DEAL"), 1) << "after " << frames << " frames";
    }
}

TEST(LevelScenario, NoWaitingPopupOpensOverTheCelebration) {
    playtest::Player player;
    for (const char* command : {"remote HomePageActiveKey true", "remote HotDealsType 1", "clock 2025-03-31T12:00:00",
                                "pref HotDeal1Shown_Offer1 1"})
        player.Send(command);
    Start(player, RemoteTable({PlainSlot(1, 10)}, {3}));
    player.Send("run 2");
    player.Send("stage 7");
    player.Send("checkpoint");  // Its hot deal comes after a second, when the settings are open.
    player.Send("frames 50");
    // Both presses come in the same frame: the merge that finishes the table, and the settings
    // that are asked for while it runs.
    for (const char* button : {"MergeButton", "SettingsButton"})
        ASSERT_EQ(player.Send(std::string("press ") + button)["taken"], true) << button;
    player.Send("run 2");
    const Json state = player.Send("state");
    ASSERT_EQ(state["gameState"], "TABLE_CHANGING");
    // Neither the settings nor the hot deal may be open while the table changes. The check after
    // the reward shows that they weren't simply dropped.
    EXPECT_EQ(state["popup"], nullptr);
    player.Send("run 6");
    player.Send("press ContinueButton");
    player.Send("run 1");
    EXPECT_NE(player.Send("state")["popup"], nullptr) << "they only waited";
}

}  // namespace
