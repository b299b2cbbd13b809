/*
 * Plays moves on prepared boards and compares the coins, the saved record and the order of the
 * events with what the rules promise. A test calls Begin once to start the game and lay out a
 * board, then acts through Tap and Move, which also let game time pass so that flights and effects
 * can finish. Slot, Record and Events read the result back through the same player. Time advances
 * only by the "run" and "frames" commands, so a test can stop in the middle of an animation.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

using playtest::Player;
using Json = nlohmann::json;

/// A finished tutorial, a fresh first table and the given coins on it.
class BoardScenario : public ::testing::Test {
protected:
    // The tutorial and the seed are set before the start so that the game begins with them. A
    // failed ASSERT leaves only this helper; the test that called it goes on.
    void Begin(const std::string& board) {
        player.Send("tutorial done");
        player.Send("seed 1");
        ASSERT_TRUE(player.Send("start")["ok"]);
        Put(board);
    }
    // Each inner array is a slot from bottom to top. A number is a plain coin; a special one is
    // [value, kind, group id, counter], with the counter optional. The events are emptied at the
    // end, so a test later sees only those of its own moves.
    void Put(const std::string& board) {
        player.Send("run 1");
        const Json answer = player.Send("board " + board);
        ASSERT_TRUE(answer["ok"]) << answer;
        player.Send("run 1");
        player.Send("events");
    }
    void Tap(int slot) {
        const Json answer = player.Send("tap slot " + std::to_string(slot));
        // An answer without "taken" counts as a refused tap.
        EXPECT_TRUE(answer.value("taken", false)) << answer;
        player.Send("run 0.2");
    }
    // The time given here begins after the second tap's own 0.2 seconds. Tests shorten it to stop
    // in mid-flight and lengthen it when effects follow the move.
    void Move(int from, int to, float seconds = 3) {
        Tap(from);
        Tap(to);
        player.Send("run " + std::to_string(seconds));
    }

    /// Coins of a slot as text, special ones with their kind.
    std::string Slot(int index) {
        // A plain 3 becomes "3" and a hidden one "3HiddenCoin", joined by spaces from bottom to
        // top. An empty slot gives an empty string.
        const Json slot = player.Send("state")["slots"][index];
        std::string coins;
        for (std::size_t i = 0; i < slot["coins"].size(); ++i) {
            const std::string kind = slot["kinds"][i];
            coins += (i ? " " : "") + slot["coins"][i].dump() + (kind == "InGameCoin" ? "" : kind);
        }
        return coins;
    }
    Json Record(int slot) { return player.Send("record")["record"]["Slots"][slot]; }

    /// Names of the main bus's events since the last look, without those that only report a state.
    std::vector<std::string> Events() {
        std::vector<std::string> names;
        const Json answer = player.Send("events");
        for (const Json& event : answer["events"]) {
            const std::string name = event["event"];
            if (event["bus"] != "GameEventManager" || name == "OPENED_SLOTS_FULLNESS" || name == "TOUCH_SCREEN_EVENT")
                continue;
            names.push_back(name);
        }
        return names;
    }

    Player player;
};

using Names = std::vector<std::string>;

TEST_F(BoardScenario, RainbowCoinsThatTheEndOfTheGameInterruptedGetTheirValueAtTheNextStart) {
    // Slots 0 and 1 hold ten coins each that are equal apart from their rainbows, so the rainbows
    // turn into 2 and 3 and the slots can merge. Slot 2 is full as well, but its 2 at the bottom
    // rules a merge out, and slot 3 has only two coins.
    Begin(R"([[2,2,2,2,2,2,2,2,[-1,"Rainbow","r"],[-1,"Rainbow","r"]],[[-1,"Rainbow","s"],3,3,3,3,3,3,3,3,3],)"
          R"([2,4,4,4,4,4,4,4,4,[-1,"Rainbow","t"]],[2,[-1,"Rainbow","q"]]])");
    player.Send("run 1");
    EXPECT_EQ(Slot(0), "2 2 2 2 2 2 2 2 2 2");
    EXPECT_EQ(Slot(1), "3 3 3 3 3 3 3 3 3 3");
    EXPECT_EQ(player.Send("state")["buttons"]["merge"], true);
    EXPECT_EQ(Slot(2), "2 4 4 4 4 4 4 4 4 -1Rainbow") << "it wouldn't complete anything";
    EXPECT_EQ(Slot(3), "2 -1Rainbow") << "the player may still take it away";
}

TEST_F(BoardScenario, HiddenCoinsStayHiddenAtTheNextStartWhileTheyAreCovered) {
    // The hidden coins of slots 0 and 1 lie under plain ones and keep their kind. The one in slot
    // 2 is on top, so it comes back as a plain 5.
    Begin(R"([[3,3,3,3,3,3,3,[3,"HiddenCoin","h"],3,3],[[4,"HiddenCoin","i"],4],[1,[5,"HiddenCoin","j"]],[]])");
    player.Send("run 1");
    EXPECT_EQ(Slot(0), "3 3 3 3 3 3 3 3HiddenCoin 3 3");
    EXPECT_EQ(Slot(1), "4HiddenCoin 4");
    EXPECT_EQ(Slot(2), "1 5");
}

TEST_F(BoardScenario, AMoveIsAnnouncedStageByStage) {
    Begin("[[0,1,1],[1],[],[]]");
    Move(0, 1);
    EXPECT_EQ(Slot(0), "0");
    EXPECT_EQ(Slot(1), "1 1 1");
    // The order is part of the check: the coins are picked up, the snapshot is taken before the
    // transfer starts, and the counts of empty and mergeable slots follow once it is complete.
    EXPECT_EQ(Events(), (Names{"PICK_UP_COINS", "SNAPSHOT_INGAME", "TRANSFER_START", "CANCEL_HOLD", "DROP_COINS",
                               "CHECK_AND_OFFERCOIN", "SLOTCONTROLLER_RESUBSCRIBE", "TRANSFER_COMPLETE",
                               "EMPTY_SLOT_COUNT", "HAS_MERGEABLE_SLOT"}));
}

TEST_F(BoardScenario, ARefusedMoveChangesNothing) {
    Begin("[[0,1,1],[2],[],[]]");
    Move(0, 1);
    EXPECT_EQ(Slot(0), "0 1 1");
    // Neither a snapshot nor a transfer start appears, so a refused move leaves nothing to undo.
    EXPECT_EQ(Events(), (Names{"PICK_UP_COINS", "TRANSFER_FAIL", "CANCEL_HOLD", "DROP_COINS"}));
}

TEST_F(BoardScenario, HiddenCoinsShowWhenTheyComeToTheTop) {
    // Both hidden coins share the group "h", so taking the two 1s away uncovers them together. The
    // record is checked too, as the new kind must be saved and not only shown.
    Begin(R"([[2,[4,"HiddenCoin","h"],[4,"HiddenCoin","h"],1,1],[1],[],[]])");
    Move(0, 1);
    EXPECT_EQ(Slot(0), "2 4 4");
    EXPECT_EQ(Record(0)["CoinUsageTypes"], Json::array({"InGameCoin", "InGameCoin", "InGameCoin"}));
}

TEST_F(BoardScenario, RainbowCoinsTakeTheValueThatTheyMeet) {
    Begin(R"([[1,[-1,"Rainbow","a"],[-1,"Rainbow","a"]],[3],[[-1,"Rainbow","b"]],[6]])");
    // This works in both directions. A 3 landing on two rainbows turns them into 3s, and a rainbow
    // landing on a 6 becomes a 6 itself.
    Move(1, 0);
    EXPECT_EQ(Slot(0), "1 3 3 3");
    Move(2, 3);
    EXPECT_EQ(Slot(3), "6 6");
    EXPECT_EQ(Record(3)["PlacedCoinIndexes"], Json::array({6, 6})) << "the converted coins are saved too";
}

TEST_F(BoardScenario, ABombDestroysTheHighestPlainGroup) {
    // The bomb's counter is 1, so a single move sets it off. Its target is the pair of 5s on slot
    // 2, the highest plain value on the board, and the bombed coins themselves stay behind as
    // plain 3s.
    Begin(R"([[0,[3,"BombedCoin","b",1],[3,"BombedCoin","b"]],[1],[1,5,5],[]])");
    Move(1, 3);
    EXPECT_EQ(Slot(0), "0 3 3");
    EXPECT_EQ(Slot(2), "1");
}

TEST_F(BoardScenario, ABombHitsItsTargetAlsoWhenThePlayerLeaves) {
    Begin(R"([[0,[3,"BombedCoin","b",1],[3,"BombedCoin","b"]],[1],[1,5,5],[]])");
    // 0.6 seconds are enough for the move to set the bomb off but not for the strike, so the next
    // start has to carry it out.
    Move(1, 3, 0.6f);
    ASSERT_EQ(Slot(2), "1 5 5") << "the bomb is still on its way";
    player.Send("pause");
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    EXPECT_EQ(Slot(0), "0 3 3");
    EXPECT_EQ(Slot(2), "1");
}

TEST_F(BoardScenario, BombsThatGoOffTogetherTakeDifferentTargets) {
    Begin(R"([[[3,"BombedCoin","b",1]],[[2,"BombedCoin","c",1]],[5,5],[5]])");
    // The 5 joins the two in slot 2 and sets both bombs off. One takes the three 5s; its own coin,
    // now a plain 3, is then the highest one left and falls to the bomb of slot 1, whose 2
    // survives.
    Move(3, 2, 4);
    EXPECT_EQ(Slot(0), "") << "the second bomb takes the coin that the first one freed";
    EXPECT_EQ(Slot(1), "2");
    EXPECT_EQ(Slot(2), "");
}

TEST_F(BoardScenario, ABombLeavesCoinsAloneThatCameInItsTargetsPlace) {
    Begin(R"([[0,[3,"BombedCoin","b",1]],[1],[5,5,5,5,5,5,5,5,5,5],[]])");
    // Plain taps are used here, as Move would let three seconds pass and miss the moment the bomb
    // leaves.
    Tap(1);
    Tap(3);
    int frame = 0;
    // Goes frame by frame to catch the first frame of the flight. The limit of 200 keeps the test
    // from hanging if no bomb ever flies.
    while (frame < 200 && player.CountRaised("BOMB_MOVE_TO_TARGET") == 0) {
        player.Send("frames 1");
        ++frame;
    }
    ASSERT_LT(frame, 200);
    // The merge takes the target away while the bomb flies.
    ASSERT_TRUE(player.Send("press MergeButton").value("taken", false));
    player.Send("run 5");
    // The ten 5s that were the target have become a 6, and that coin must not be hit in their
    // stead.
    EXPECT_EQ(Slot(2), "6");
    EXPECT_EQ(Slot(0), "0 3");
}

TEST_F(BoardScenario, AKeyOnTopOpensItsLock) {
    // Taking the two 1s off slot 3 brings the key to the top. It shares the id "k" with the locked
    // coins of slot 2, so it leaves its slot and they become plain 5s.
    Begin(R"([[1,1],[],[0,[5,"LockedCoin","k"],[5,"LockedCoin","k"]],[2,[0,"KeyCoin","k"],1,1]])");
    Move(3, 0, 4);
    EXPECT_EQ(Slot(3), "2");
    EXPECT_EQ(Slot(2), "0 5 5");
    const Names events = Events();
    for (const char* name : {"KEY_OPENED", "KEY_MOVE_TO_TARGET", "KEY_OPEN_TO_LOCK", "LOCK_OPENED"})
        EXPECT_EQ(std::count(events.begin(), events.end(), name), 1) << name;
}

// The normal table waits beside it, hidden.
TEST_F(BoardScenario, SpecialCoinsFollowTheirRulesInAChallengeToo) {
    Begin("[[0],[1],[],[]]");
    ASSERT_EQ(player.Send("challenge 0")["ok"], true);
    player.Send("run 3");
    // Closes whatever popups the challenge opens with by pressing the first button on offer, at
    // most nine times so that a popup that stays cannot hold the test up.
    for (int i = 0; i < 9 && !player.Send("state")["popup"].is_null(); ++i) {
        player.Send("press " + player.Send("buttons")["buttons"].at(0).get<std::string>());
        player.Send("run 2");
    }
    ASSERT_EQ(player.Send("state")["gameState"], "CHALLENGE_MODE");
    Put(R"([[1,1],[3,3,3,3,3,3,3,3,3],[0,[5,"LockedCoin","k"],[5,"LockedCoin","k"]],[2,[0,"KeyCoin","k"],1,1],[[-1,"Rainbow","r"]]])");
    Move(3, 0, 4);
    EXPECT_EQ(Slot(3), "2");
    EXPECT_EQ(Slot(2), "0 5 5") << "the key finds its lock";
    // Slot 1 holds nine 3s, so the rainbow is its tenth coin and completes it.
    Move(4, 1);
    EXPECT_EQ(player.Send("state")["slots"][1]["type"], "SlotCompleted")
        << "the rainbow coin fills it with equal coins";
}

TEST_F(BoardScenario, IceKeepsItsCounterAndRopesTheirGroupsAcrossAnEnd) {
    Begin(R"([[1,[3,"IcedCoin","a",2],[3,"IcedCoin","a"]],[[4,"StickedCoin","s"],[4,"StickedCoin","s"]],[],[]])");
    Move(1, 2);
    player.Send("pause");
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 2");
    EXPECT_EQ(Slot(0), "1 3IcedCoin 3IcedCoin");
    EXPECT_EQ(Slot(2), "4StickedCoin 4StickedCoin");
    // The two iced coins form one group, so the record holds one counter for both. It is still 2:
    // neither the move of the roped coins nor the restart has used it up.
    EXPECT_EQ(Record(0)["IcedCoinMoveCounts"], Json::array({2}));
}

TEST_F(BoardScenario, ABoughtSlotMakesTheNextOneBuyable) {
    Begin("[[0],[],[],[]]");
    player.Send("money 1000");
    int locked = 0;
    while (player.Send("state")["slots"][locked]["type"] != "SlotLocked") ++locked;
    Tap(locked);
    player.Send("run 2");
    const Json slots = player.Send("state")["slots"];
    EXPECT_EQ(slots[locked]["type"], "SlotOpened");
    EXPECT_EQ(slots[locked + 1]["type"], "SlotLocked");
    EXPECT_EQ(Events(), (Names{"MONEY_AMOUNT_CHANGED", "SLOT_OPEN_ACTIVATE", "SLOTCONTROLLER_RESUBSCRIBE",
                               "SLOT_LOCKED", "SLOT_LOCKED_ACTIVATE", "SLOT_OPENED", "EMPTY_SLOT_COUNT"}));
}

TEST_F(BoardScenario, ASlotBoughtBelowTheRentedOneLosesNoCoins) {
    Begin("[[0],[],[],[]]");
    player.Send("money 9000");
    // Slots 4 to 7 are bought one after the other and slot 9 is rented. Slot 8 is then the next
    // one for sale, directly below the rented one.
    for (int slot : {4, 5, 6, 7, 9}) {
        Tap(slot);
        player.Send("run 2");
    }
    Put(R"([[1],[2],[3],[4],[5],[6],[1,0,0],[[0,"StickedCoin","s"],[0,"StickedCoin","s"]]])");
    Move(6, 9);
    Move(7, 9);
    // Moving the 2 away leaves slot 1 empty, the one place where the rented slot's coins can go.
    Move(1, 7);
    ASSERT_EQ(Slot(9), "0 0 0StickedCoin 0StickedCoin") << "two groups, of which one attempt moves only one";

    Tap(8);
    player.Send("run 5");
    // The order is turned round because the top group travels first: the roped pair lands at the
    // bottom and the plain pair on it. With slot 8 bought, slot 9 becomes the locked one.
    EXPECT_EQ(Slot(1), "0StickedCoin 0StickedCoin 0 0");
    EXPECT_EQ(player.Send("state")["slots"][9]["type"], "SlotLocked");
}

TEST_F(BoardScenario, AMergeOpensANewValueAndFreesIcedCoins) {
    Begin(R"([[1,1,1,1,1,1,1,1,1,1],[0,[0,"IcedCoin","i",1],[0,"IcedCoin","i"]],[],[]])");
    ASSERT_TRUE(player.Send("press MergeButton").value("taken", false));
    player.Send("run 5");
    EXPECT_EQ(Slot(0), "2") << "one of the two new coins flies to the targets";
    // The ice had a counter of 1, so this one merge frees both coins of the group.
    EXPECT_EQ(Slot(1), "0 0 0");
    EXPECT_EQ(player.Send("state")["lastOpened"], 3);
    EXPECT_EQ(Events(),
              (Names{"SNAPSHOT_INGAME", "MERGEABLE_SLOT", "MERGEABLE_SLOT", "MERGE_STARTED",
                     "MERGE_BUTTON_CLICKED_EVENT", "CANCEL_HOLD", "NEW_COIN_OPENED", "LEVEL_COMPLETE", "LEVEL_START",
                     "MERGE_ENDED", "MERGE", "HAS_MERGEABLE_SLOT", "HAS_MERGEABLE_SLOT", "CHECK_INGAME_ELEMENTCOUNT",
                     "HAS_MERGEABLE_SLOT", "EMPTY_SLOT_COUNT", "TARGET_REACHED"}));
}

TEST_F(BoardScenario, AMoveThatLandsDuringAMergeOffersNoSecondOne) {
    Begin("[[1,1,1,1,1,1,1,1,1,1],[0,3],[3],[]]");
    Tap(1);
    // Sent without Tap, which would let 0.2 seconds pass. The 3 has to be still in the air when
    // the merge button is pressed.
    player.Send("tap slot 2");
    ASSERT_TRUE(player.Send("press MergeButton").value("taken", false));
    int landed = 0;
    // Runs until the merge is announced and checks the button in each frame on the way, also in
    // the one where the coin lands.
    for (int frame = 0, merges = 0; merges == 0 && frame < 200; ++frame) {
        player.Send("frames 1");
        const auto events = Events();
        merges += static_cast<int>(std::count(events.begin(), events.end(), "MERGE"));
        landed += static_cast<int>(std::count(events.begin(), events.end(), "TRANSFER_COMPLETE"));
        EXPECT_EQ(player.Send("state")["buttons"]["merge"], false) << "frame " << frame;
    }
    EXPECT_EQ(landed, 1) << "while the coins merge";
    EXPECT_EQ(player.Send("record")["record"]["MergeCountInCurrentTable"], 1);
}

TEST_F(BoardScenario, ARetiredValueLeavesTheIceOfOtherCoinsAlone) {
    // The ten 11s merge and open 13, which takes all 0s off the table, the iced one in slot 1
    // included. Its counter goes with it, while the merge lowers that of the 5 from 3 to 2, so the
    // record keeps one entry.
    Begin(R"([[11,11,11,11,11,11,11,11,11,11],[[0,"IcedCoin","a",3],[5,"IcedCoin","b",3]],[0,0],[]])");
    ASSERT_TRUE(player.Send("press MergeButton").value("taken", false));
    player.Send("run 3");
    EXPECT_EQ(Slot(2), "") << "opening 13 retires the lowest value";
    EXPECT_EQ(Slot(1), "5IcedCoin");
    EXPECT_EQ(Record(1)["IcedCoinMoveCounts"], Json::array({2}));
}

}  // namespace
