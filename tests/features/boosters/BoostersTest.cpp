/*
 * Plays boosters through the text commands of a playtest player and judges them by the JSON that
 * comes back. A test sets up a board and a stock of boosters, presses buttons and taps slots, and
 * lets game time pass with "run" so that animations can finish or be caught halfway. The table on
 * show and the saved record are read separately, because a booster has to change both.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"

namespace {

using Json = nlohmann::json;

class BoostersTest : public ::testing::Test {
protected:
    // A failed ASSERT leaves only this helper, not the test that called it. Remote settings that a
    // test needs are sent before this call, because the game is started in here.
    void Begin(const std::string& board) {
        player.Send("seed 1");
        player.Send("tutorial done");
        ASSERT_TRUE(player.Send("start")["ok"]);
        player.Send("run 1");
        ASSERT_TRUE(player.Send("board " + board)["ok"]);
        player.Send("run 1.1");
    }
    // The count replaces the stock and isn't added to it: a new player already owns one UNDO, yet
    // after Give("UNDO", 1) a single use leaves 0.
    void Give(const std::string& kind, int count) {
        ASSERT_TRUE(player.Send("booster " + kind + " " + std::to_string(count))["ok"]);
        player.Send("run 1.1");
    }
    // A reply without "taken" counts as a refusal. Pass false for isTaken where the press has to
    // be refused.
    void Press(const std::string& name, bool isTaken = true) {
        EXPECT_EQ(player.Send("press " + name).value("taken", false), isTaken) << name;
        player.Send("run 0.1");
    }
    void Tap(int slot, float seconds = 2) {
        player.Send("tap slot " + std::to_string(slot));
        player.Send("run " + std::to_string(seconds));
    }
    Json State() { return player.Send("state"); }
    Json Coins(int slot) { return State()["slots"][slot]["coins"]; }
    Json Saved(int slot) { return player.Send("record")["record"]["Slots"][slot]["PlacedCoinIndexes"]; }
    // An unknown kind yields a JSON null, and turning that into an int throws, so a misspelt name
    // fails the test instead of counting as 0.
    int Count(const std::string& kind) { return State()["boosters"][kind]; }

    playtest::Player player;
};

TEST_F(BoostersTest, TheHammerEmptiesASlotAndUndoBringsItBack) {
    Begin(R"([[0,1,[4,"HiddenCoin","h"],2],[1],[],[]])");
    Give("HAMMER", 1);
    Give("UNDO", 1);
    Press("HammerBoosterButton");
    Press("DealButton", false);
    Tap(2, 0.1f);
    EXPECT_EQ(Count("HAMMER"), 1) << "an empty slot is no target";
    // The hammer is still armed after the empty slot, so no second press is needed. After a tenth
    // of a second the coins are already gone from table and record, while the end of the hit is
    // checked only after two more seconds.
    Tap(0, 0.1f);
    EXPECT_EQ(Coins(0), Json::array());
    EXPECT_EQ(Saved(0), Json::array());
    EXPECT_EQ(Count("HAMMER"), 0);
    player.Send("run 2");
    EXPECT_EQ(player.CountRaised("BOOSTER_HAMMER_HIT_ENDED"), 1);

    Press("UndoBoosterButton");
    player.Send("run 1");
    EXPECT_EQ(Coins(0), Json::array({0, 1, 4, 2}));
    EXPECT_EQ(Count("UNDO"), 0);
}

TEST_F(BoostersTest, UndoBringsIceBackAsThickAsItWas) {
    Begin(R"([[1,1,1,1,1,1,1,1,1,1],[3,[4,"IcedCoin","i",1],[4,"IcedCoin","i"]],[],[]])");
    Give("UNDO", 1);
    Press("MergeButton");
    // The ten coins of the first slot merge, which uses up the single move left on the first iced
    // coin and turns it into an InGameCoin. The undo has to restore both the ice and its count of
    // 1.
    player.Send("run 4");
    ASSERT_EQ(State()["slots"][1]["kinds"][1], "InGameCoin");
    Press("UndoBoosterButton");
    player.Send("run 2");
    EXPECT_EQ(State()["slots"][1]["kinds"][1], "IcedCoin");
    EXPECT_EQ(player.Send("record")["record"]["Slots"][1]["IcedCoinMoveCounts"], Json::array({1}));
}

TEST_F(BoostersTest, CoinsDealtUnderTheHammerStay) {
    // The other three slots hold ten coins each, so among these four only the first has room for
    // the deal.
    Begin("[[0,1,0,1],[1,0,1,0,1,0,1,0,1,0],[1,0,1,0,1,0,1,0,1,0],[1,0,1,0,1,0,1,0,1,0]]");
    Give("HAMMER", 1);
    Press("HammerBoosterButton");
    // The deal is pressed 0.05 seconds after the blow, while the hammer is still at work. Dealt
    // coins must neither vanish with the old ones nor differ between table and record.
    Tap(0, 0.05f);
    EXPECT_TRUE(player.Send("press DealButton")["taken"]);
    player.Send("run 3");
    EXPECT_FALSE(Coins(0).empty());
    EXPECT_EQ(Coins(0), Saved(0));
}

TEST_F(BoostersTest, AReverseTurnsWhatLiesAboveSpecialCoins) {
    Begin(R"([[3,[4,"HiddenCoin","h"],0,1,1],[1,1,1],[],[]])");
    Give("REVERSE", 1);
    Press("ReverseBoosterButton");
    Tap(1);
    // A slot of equal coins would look the same when turned, so the booster is refused, not spent,
    // and remains armed for the next tap.
    EXPECT_EQ(player.CountRaised("BOOSTER_CAN_NOT_REVERSE"), 1);
    EXPECT_EQ(Count("REVERSE"), 1);
    Tap(0);
    // Only 0, 1, 1 above the hidden coin is turned, into 1, 1, 0. The 3 and the hidden 4 keep
    // their places.
    EXPECT_EQ(Coins(0), Json::array({3, 4, 1, 1, 0}));
    EXPECT_EQ(Saved(0), Json::array({3, 4, 1, 1, 0}));
    EXPECT_EQ(Count("REVERSE"), 0);
}

TEST_F(BoostersTest, AFreeMoveTakesAnyRunToAnySlot) {
    Begin("[[0,2,2,2,2,2,2,1],[3],[],[]]");
    Give("FREE_MOVE", 2);
    Press("FreeMoveBoosterButton");
    Press("CancelBoosterButton");
    EXPECT_EQ(Count("FREE_MOVE"), 2);
    Press("FreeMoveBoosterButton");
    player.Send("tap 140 450");  // on a coin in the middle of the first slot's stack
    player.Send("run 0.3");
    Tap(1);
    // The six 2s leave from between 0 and 1 and land on a 3, and no TRANSFER_FAIL is raised.
    // Cancelling earlier cost nothing, so one of the two moves is left.
    EXPECT_EQ(Coins(0), Json::array({0, 1}));
    EXPECT_EQ(Coins(1), Json::array({3, 2, 2, 2, 2, 2, 2}));
    EXPECT_EQ(player.CountRaised("TRANSFER_FAIL"), 0);
    EXPECT_EQ(Count("FREE_MOVE"), 1);
}

TEST_F(BoostersTest, UndoTakesADealBackSlotBySlot) {
    Begin("[[],[],[],[]]");
    Give("UNDO", 9);
    ASSERT_TRUE(player.Send("press DealButton")["taken"]);
    player.Send("run 3");
    const Json dealt = State()["slots"];
    // Besides counting, this checks that a slot is either empty or exactly as dealt, so an undo
    // that took back half a slot would fail here.
    auto countFilled = [&](const Json& slots) {
        int filled = 0;
        for (int i = 0; i < 4; ++i) {
            const Json& coins = slots[i]["coins"];
            EXPECT_TRUE(coins.empty() || coins == dealt[i]["coins"]) << "a slot is taken back as a whole";
            filled += !coins.empty();
        }
        return filled;
    };
    // With four filled slots the expected counts are 3, 2, 1 and 0. The nine undos given are more
    // than four slots can use up.
    for (int left = countFilled(dealt) - 1; left >= 0; --left) {
        Press("UndoBoosterButton");
        player.Send("run 1.1");
        EXPECT_EQ(countFilled(State()["slots"]), left);
    }
}

TEST_F(BoostersTest, AKillAfterAnUndoNeitherDoublesNorLosesCoins) {
    Begin("[[0,1,1],[1],[],[]]");
    Give("UNDO", 1);
    // The short run only selects the slot; the next tap names the goal and waits for the coins to
    // land.
    Tap(0, 0.2f);
    Tap(1);
    Press("UndoBoosterButton");
    player.Send("run 1");
    Tap(0, 0.2f);
    Tap(2);
    player.Send("pause");
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    // The two 1s were moved, taken back and moved elsewhere. After the restart the four coins of
    // the board must still be four, with the pair in the third slot only.
    EXPECT_EQ(Coins(0), Json::array({0}));
    EXPECT_EQ(Coins(1), Json::array({1}));
    EXPECT_EQ(Coins(2), Json::array({1, 1}));
}

TEST_F(BoostersTest, BoostersAreBoughtForTheLastCoinButNotForLess) {
    player.Send("remote ShopActive false");
    Begin("[[0],[1],[],[]]");
    Give("HAMMER", 0);
    player.Send("money 269");
    Press("HammerBoosterButton");
    Press("BuyBoosterButton");
    EXPECT_EQ(player.CountRaised("BOOSTER_NOT_ENOUGH_MONEY"), 1);
    EXPECT_EQ(State()["popup"], "BuyBoosterMenu");
    player.Send("money 270");
    // At 270 the three hammers cost all the money. The second press must not be taken, or a quick
    // double tap could buy twice.
    Press("BuyBoosterButton");
    Press("BuyBoosterButton", false);
    EXPECT_EQ(Count("HAMMER"), 3);
    EXPECT_EQ(State()["money"], 0);
}

TEST_F(BoostersTest, WithoutThePanelAPressBuys) {
    player.Send("remote BuyBoostersFromPanel false");
    player.Send("remote ShopActive false");
    Begin("[[0],[1],[],[]]");
    Give("REVERSE", 0);
    player.Send("money 239");
    // With the panel switched off, this same press is the purchase: 239 is one too few, and 240
    // buys three and leaves 0.
    Press("ReverseBoosterButton");
    EXPECT_EQ(player.CountRaised("BOOSTER_NOT_ENOUGH_MONEY"), 1);
    player.Send("money 240");
    Press("ReverseBoosterButton");
    EXPECT_EQ(Count("REVERSE"), 3);
    EXPECT_EQ(State()["money"], 0);
}

TEST_F(BoostersTest, TheFirstRentsAreAGiftGivenOnce) {
    Begin("[[0],[1],[],[]]");
    EXPECT_EQ(Count("RENT"), 2);
    EXPECT_EQ(Count("UNDO"), 1);
    Tap(9);
    EXPECT_EQ(Count("RENT"), 1);
    EXPECT_EQ(player.CountRaised("RENT_SLOT_OPENED"), 1);
    Tap(9);
    EXPECT_EQ(Count("RENT"), 1) << "the slot is rented already";
    player.Send("quit");
    player.Send("start");
    // A gift handed out again at the second start would show here as more than 1.
    EXPECT_EQ(Count("RENT"), 1);
}

TEST_F(BoostersTest, AProcessThatDiesAtItsFirstStartLosesNoGift) {
    player.Send("tutorial done");
    ASSERT_TRUE(player.Send("start")["ok"]);
    // No game time passes between start and kill, so the gifts must survive without any later
    // save. Exact counts also catch a gift given twice.
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    EXPECT_EQ(Count("RENT"), 2);
    EXPECT_EQ(Count("UNDO"), 1);
}

TEST_F(BoostersTest, StagesUnlockBoostersAndIntroduceThem) {
    Begin("[[0],[1],[],[]]");
    player.Send("stage 5");
    player.Send("quit");
    player.Send("start");
    player.Send("run 5");
    EXPECT_EQ(Count("SHUFFLE"), 1);
    EXPECT_EQ(Count("HAMMER"), 1);
    EXPECT_EQ(Count("FREE_MOVE"), 0);
    // The introductions come one after the other in this order; the run after the claim gives the
    // next one time to open.
    for (const char* tutorial : {"ShuffleTutorial", "HammerTutorial"}) {
        EXPECT_EQ(State()["popup"], tutorial);
        Press("ClaimBoosterButton");
        player.Send("run 2");
    }
    EXPECT_EQ(State()["popup"], nullptr);
    player.Send("quit");
    player.Send("start");
    player.Send("run 5");
    EXPECT_EQ(State()["popup"], nullptr);
    EXPECT_EQ(Count("HAMMER"), 1);
}

}  // namespace
