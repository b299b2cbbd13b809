/*
 * Cuts a game short at chosen moments after one tap and checks that the next start finds either
 * all of its effect or none. A Player is led by text commands to the moment before an action and
 * the tap is sent. At given frames a copy of what is on the disk is started as a second game and
 * asked for its state. These snapshots are compared with one from before the tap and one from
 * after the action has run out. Once a payment was raised, the state from before no longer counts.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <map>
#include <utility>

#include "engine/Files.h"
#include "playtest/Player.h"

namespace {

using Json = nlohmann::json;
using Commands = std::vector<std::string>;

/// Something by which the player pays or earns. Whenever the game ends after it, he has all of it or still what it costs.
struct Action {
    // Becomes the last part of the test's name, so it must be unique among kActions and hold
    // nothing but letters, digits and underscores.
    const char* name;
    Commands before;  ///< leads up to the last moment before it
    // Goes out as one command right after the state before it was recorded. Do demands that it is
    // taken, so a button that isn't there fails the test.
    std::string tap;
    /// Tells that he has paid outside the game, by watching a video or with real money. From then on he must have all of it.
    const char* payment = "";
    Commands look = {};  ///< what it takes after the next start to see what he has
};

// PrintToStringParamName prints the parameter through this operator, which gives names such as
// After/SuddenEnd.LeavesAllOrNothing/Merge.
std::ostream& operator<<(std::ostream& out, const Action& action) { return out << action.name; }

void Do(playtest::Player& player, const Commands& commands) {
    for (const std::string& command : commands) {
        const Json answer = player.Send(command);
        // An answer without "taken" counts as taken. ASSERT_TRUE leaves just this function: the
        // rest of the list is not sent, but the caller goes on with its next statement.
        ASSERT_TRUE(answer["ok"] == true && answer.value("taken", true)) << command << ": " << answer;
    }
}

/// What is on the disk, without the log.
std::string Saved(const playtest::Player& player) {
    std::string all;
    // The contents are joined without the names of the files, as the text serves merely to tell
    // whether anything changed. A file that can't be read adds nothing.
    for (const auto& file : std::filesystem::recursive_directory_iterator(player.Home()))
        if (file.is_regular_file() && file.path().extension() != ".log") all += engine::ReadFile(file).value_or("");
    return all;
}

/// All that the player finds when the game starts on what is on the disk now.
Json FindAtNextStart(const playtest::Player& ended, const Commands& look) {
    playtest::Player player;
    // The second game works on its own copy, so starting it changes nothing for the first one,
    // which goes on from the same frame afterwards.
    std::filesystem::copy(ended.Home(), player.Home(), std::filesystem::copy_options::recursive);
    // The same seed at each of these starts leaves the disk as what makes two findings differ, not
    // chance.
    Do(player, {"seed 1", "start", "run 3"});
    Do(player, look);
    Json found = player.Send("state");
    const Json record = player.Send("record")["record"];
    // The move counters come from the record and are laid into the slots of the state by index, so
    // a difference in them alone also makes two findings unequal.
    for (std::size_t i = 0; i < record["Slots"].size(); ++i)
        for (const char* counters : {"IcedCoinMoveCounts", "BombCoinMoveCounts"})
            found["slots"][i][counters] = record["Slots"][i][counters];
    return found;
}

class SuddenEnd : public testing::TestWithParam<Action> {
protected:
    // Plays the action once and looks at the disk at each of `frames`, which count from the tap
    // and must not fall, since the game can't go back. With `pausesBefore` the game is paused
    // before each look and resumed after it.
    void EndAt(std::initializer_list<int> frames, bool pausesBefore) {
        const Action& action = GetParam();
        playtest::Player player;
        // The next starts come later than all this.
        Do(player, {"seed 1", "clock 2025-03-30T11:59:30", "tutorial done", "remote MergeRewardActive true",
                    "remote RVCapLimitForRent 5"});
        Do(player, action.before);
        Do(player, {"pause", "resume", "events"});
        std::map<std::string, Json> known;  // by what is on the disk, as it doesn't change in every frame
        const auto find = [&] {
            // An entry is made for contents not met before, and just then is a game started. If
            // frames 10 and 20 leave the same bytes, the second look costs no start and returns
            // the first finding.
            const auto [entry, isNew] = known.try_emplace(Saved(player));
            if (isNew) entry->second = FindAtNextStart(player, action.look);
            return entry->second;
        };
        // Both are taken before the tap: what a next start would find, and what the running game
        // shows at the same moment.
        const Json before = find(), shownBefore = player.Send("state");

        struct End {
            int frame;
            bool isPaid;
            Json found;
        };
        // Judging has to wait until the loop is over, because the state after the action isn't
        // known before then.
        std::vector<End> ends;
        Do(player, {action.tap});
        int now = 0;
        bool isPaid = false;
        for (int frame : frames) {
            // Turns frames since the tap into steps from the previous look: 0, 1, 2, 5, 10 are
            // sent as 0, 1, 1, 3 and 5.
            Do(player, {"frames " + std::to_string(frame - std::exchange(now, frame))});
            // Stays true once it is true. It is read before the disk is, so an end in the very
            // frame in which the payment was raised must already hold all of it.
            isPaid |= player.CountRaised(action.payment) > 0;
            if (pausesBefore) Do(player, {"pause"});
            ends.push_back({frame, isPaid, find()});
            // Without this the following frames would be asked of a paused game, and the action
            // could not go on.
            if (pausesBefore) Do(player, {"resume"});
        }
        // Gives the action time to finish beyond the last look, so that `after` holds its whole
        // effect.
        Do(player, {"run 5", "pause"});
        const Json after = find();
        // An action without any effect would pass the loop below, as all its ends equal `after`.
        // It is enough that either the next start or the running game shows a change.
        ASSERT_FALSE(after == before && player.Send("state") == shownBefore) << "nothing happened";
        // If a video is paid at frame 20, the state from before is accepted at frame 10 but not at
        // 20 or later. A mixture of both states is refused at any frame.
        for (const End& end : ends)
            EXPECT_TRUE(end.found == after || (end.found == before && !end.isPaid))
                << end.frame << " frames after the tap; all of it would be, in place of what was found:\n"
                << Json::diff(end.found, after).dump(1);
    }
};

// The looks lie close together at first and further apart later. The game gets no pause here, so
// what counts is what it has written while running.
TEST_P(SuddenEnd, LeavesAllOrNothing) { EndAt({0, 1, 2, 5, 10, 20, 40, 80, 150, 300}, false); }
// Here the disk is read after a pause, as when the player leaves the game and it never comes back.
TEST_P(SuddenEnd, LeavesAllOrNothingAfterAPause) { EndAt({0, 15, 60}, true); }

/// On the table, with these coins.
Commands Table(const std::string& board, const Commands& more = {}) {
    // `more` comes after the board has been set and the game has run on, so its commands can
    // already press and tap on that board.
    Commands commands{"start", "run 1", "board " + board, "run 1"};
    commands.insert(commands.end(), more.begin(), more.end());
    return commands;
}

/// Before a merge that reaches a checkpoint. New boosters would introduce themselves there.
Commands CheckPoint(const Commands& more = {}) {
    // The remote values stand before the "start" that Table brings along, so they are there when
    // the game starts.
    Commands commands{"remote InGameBoostersActive false",
                      R"(remote LevelUpPointsBalance {"LevelUpPointsList":[{"CoinNumber":4,)"
                      R"("PointsList":[{"IsRealCheckPoint":true,"PointNumber":1}]}]})"};
    for (const std::string& command : Table("[[2,2,2,2,2,2,2,2,2,2],[],[],[]]", more)) commands.push_back(command);
    return commands;
}

/// Before a deal that brings iced coins to the only empty slot, with a counter that isn't the least one.
Commands IceDeal() {
    // The rest of a balance row including its closing brace. Both stages, 0 and 1, are given the
    // same one.
    constexpr const char* kRow = R"("MaxCoinGroupCountByDeal":1,"PercentageOfCoinDeal":100,)"
                                 R"("MaxCoinCountInOneGroupByDeal":3,"MaxIceCounter":99})";
    // The stage is set in a first game, which is quit; the board is laid in the second one. Three
    // slots hold ten coins each, which leaves the last for the deal.
    return {"remote InGameBoostersActive false",
            "pref InGameElementDealPercent 100.0",
            std::string(R"(remote IcedCoinBalance {"IceCoinBalances":[{"Stage":0,)") + kRow + R"(,{"Stage":1,)" + kRow +
                "]}",
            "start",
            "run 1",
            "stage 30",
            "quit",
            "start",
            "run 3",
            "lastopened 8",
            "board [[0,1,0,1,0,1,0,1,0,1],[1,0,1,0,1,0,1,0,1,0],[0,1,0,1,0,1,0,1,0,1],[]]",
            "run 1"};
}

/// On the home page, after `wishes` for the remote values.
Commands HomePage(Commands wishes, const Commands& more) {
    // The order is the wishes, a first game that is left at stage 7, a second start, and then
    // `more`, which therefore works on the second game.
    for (const char* command : {"remote HomePageActiveKey true", "start", "stage 7", "run 1", "quit", "start", "run 2"})
        wishes.push_back(command);
    wishes.insert(wishes.end(), more.begin(), more.end());
    return wishes;
}

/// Before the last question of a restart.
Commands Restart(Commands wishes = {}) {
    // ConfirmButton is pressed once here and once more as the tap of the action, since a restart
    // asks twice. The wishes precede the start.
    for (const std::string& command :
         Table("[[0,1,0,1],[1,0],[0],[]]",
               {"press SettingsButton", "run 0.5", "press RestartButton", "run 0.5", "press ConfirmButton", "run 0.5"}))
        wishes.push_back(command);
    return wishes;
}

/// Before the move that clears the first challenge level.
Commands ChallengeLevel() {
    Commands commands =
        HomePage({"remote CalendarActive false", "remote InGameBoostersActive false"}, {"challenge 0", "run 3"});
    // These are thirteen taps, in pairs of from and to: 2 to 3, 1 to 2, 0 to 2, 1 to 4, 1 to 2, 0
    // to 4, and a last 0. The action's "tap slot 3" completes the seventh move. The pause after
    // each tap lets the coins arrive.
    for (const char* slot : {"2", "3", "1", "2", "0", "2", "1", "4", "1", "2", "0", "4", "0"})
        for (const std::string& command : {"tap slot " + std::string(slot), std::string("run 1.4")})
            commands.push_back(command);
    return commands;
}

/// Full slots whose tops all differ, and no booster that would help.
Commands Stuck(int money, const std::string& board =
                              "[[0,1,0,1,0,1,0,1,0,1],[0,1,0,1,0,1,0,1,0,2],"
                              "[1,0,1,0,1,0,1,0,1,0],[0,1,0,1,0,1,0,1,2,3]]") {
    // Playing on costs 100 here, so 120 is enough for it and 10 is not, which leaves a video or a
    // purchase. A board passed in must also have full slots with different tops, as the default
    // one has with 1, 2, 0 and 3.
    return {"remote ReviveActive true",
            "remote NMMPlayPriceEndless 100",
            "remote NMMBundlePackType 2",
            "start",
            "lastopened 6",
            "booster RENT 0",
            "booster SHUFFLE 0",
            "booster HAMMER 0",
            "booster FREE_MOVE 0",
            "money " + std::to_string(money),
            "board " + board,
            "run 2"};
}

// The names under which the game raises a payment, as CountRaised looks for them.
constexpr const char* kVideo = "REWARDED_AD_RECEIVED";
constexpr const char* kPurchase = "PURCHASE_SUCCEED";

// Must stay above kActions, which copies it while being initialised; objects of one file are
// initialised from top to bottom.
const Commands kClaimGifts{"press OpenGiftBoxButton", "run 3", "press ClaimGiftsButton", "run 1"};

// Each row gives a name, the way to the last moment, and the tap. Rows with a payment are held to
// the stricter rule from the moment it is raised. DoublePrizeForVideo also needs `look`, because
// its prize waits in a gift box that has to be opened and claimed after the next start. A new row
// must stop just short of its effect, or `before` would already contain it.
const Action kActions[]{
    {"Move", Table(R"([[0,[1,"HiddenCoin","h"],[1,"HiddenCoin","h"],0,0],[0],[],[]])", {"tap slot 0", "run 0.2"}),
     "tap slot 1"},
    {"MoveThatFreesAKey",
     Table(R"([[1,1],[],[0,[1,"LockedCoin","k"],[1,"LockedCoin","k"]],[0,[0,"KeyCoin","k"],1,1]])",
           {"tap slot 3", "run 0.2"}),
     "tap slot 0"},
    {"Merge", Table("[[1,1,1,1,1,1,1,1,1,1],[0,0],[],[]]"), "press MergeButton"},
    {"MergeToACheckPoint", CheckPoint(), "press MergeButton"},
    {"CheckPointReward", CheckPoint({"press MergeButton", "run 5"}), "press ClaimButton"},
    {"TableReward", {"start", "lastopened 20", "quit", "start", "run 12"}, "press ContinueButton"},
    {"Deal", Table("[[],[],[],[]]"), "press DealButton"},
    {"DealOfIce", IceDeal(), "press DealButton"},
    {"SlotForMoney", Table("[[0],[],[],[]]", {"money 1000"}), "tap slot 4"},
    {"Rent", Table("[[0],[],[],[]]"), "tap slot 9"},

    {"Restart", Restart(), "press ConfirmButton"},
    {"RestartAfterAdvertising", Restart({"pref MaxReachedCoinNumber 20", "remote RestartInterFrequency 0"}),
     "press ConfirmButton"},
    {"HeartsForMoney",
     Table("[[0],[],[],[]]",
           {"quit", "pref HeartEndless_HeartAmount 1", "start", "money 1000", "press Hearts", "run 1"}),
     "press BuyHeartButton"},
    {"ChallengeLevel", ChallengeLevel(), "tap slot 3"},
    {"LeaveLevel",
     {"remote HomePageActiveKey true", "start", "open LevelQuitPanel", "run 1", "press ConfirmButton", "run 1"},
     "press LeaveButton"},

    {"Hammer", Table("[[0,1,2],[1],[],[]]", {"booster HAMMER 1", "run 1.1", "press HammerBoosterButton", "run 0.2"}),
     "tap slot 0"},
    {"Reverse", Table("[[0,1,2],[1],[],[]]", {"booster REVERSE 1", "run 1.1", "press ReverseBoosterButton", "run 0.2"}),
     "tap slot 0"},
    {"FreeMove",
     Table("[[0,2,2,2,2,2,2,1],[3],[],[]]",
           {"booster FREE_MOVE 1", "run 1.1", "press FreeMoveBoosterButton", "run 0.2", "tap 140 450", "run 0.3"}),
     "tap slot 1"},
    {"Undo", Table("[[0,1,1],[1],[],[]]", {"booster UNDO 1", "tap slot 0", "run 0.2", "tap slot 1", "run 2"}),
     "press UndoBoosterButton"},
    {"Shuffle",
     Table(R"([[0,1,0,1,0,1],[1,0,1,0,1,0,1,0,1,0],[1,0,1,0,1,0,1,0,1,0],)"
           R"([1,[3,"IcedCoin","i",2],[3,"IcedCoin","i"],[5,"HiddenCoin","h"],[5,"HiddenCoin","h"],2]])",
           {"booster SHUFFLE 1", "run 1.1"}),
     "press ShuffleBoosterButton"},
    {"BoosterForMoney",
     Table("[[0],[],[],[]]", {"booster HAMMER 0", "money 270", "run 1.1", "press HammerBoosterButton", "run 0.5"}),
     "press BuyBoosterButton"},
    {"RentForVideo", Table("[[0],[],[],[]]", {"booster RENT 0", "money 0", "run 1", "tap slot 9", "run 1.5"}),
     "press BuyBoosterWithVideoButton", kVideo},
    {"CoinsForVideo",
     {"remote InGameBoostersActive false",
      R"(remote InterstitialAdsSetup {"CoinOfferMaxTimer":1,"MaxIdleTimer":900,"PassedTimeAfterLastAdShowLimit":900})",
      "start", "lastopened 7", "board [[0,6,6,6,6,6],[1,2,6],[0,1],[2,2]]", "run 2", "tap slot 1", "run 0.4",
      "tap slot 0", "run 2.5"},
     "press FreeAdButton",
     kVideo},

    {"PlayOnForMoney", Stuck(120), "press PlayOnButton"},
    {"PlayOnThatWouldBeStuckAgain",
     Stuck(120, "[[1,5,5,2,2,4,1,4,0,0],[4,5,1,3,5,3,5,4,2,5],[4,3,4,2,0,0,2,3,2,4],[3,3,4,1,4,1,1,1,0,1]]"),
     "press PlayOnButton"},
    {"ReviveForVideo", Stuck(10), "press ReviveButton", kVideo},
    {"RescuePack", Stuck(10), "press Buy_specialofferv2", kPurchase},
    {"MoneyPack", Table("[[0],[],[],[]]", {"press ShopButton", "run 1"}), "press Buy_coinpack1", kPurchase},
    {"BoosterPack", Table("[[0],[],[],[]]", {"press ShopButton", "run 1"}), "press Buy_elite_pack_v4", kPurchase},
    {"PiggyBank",
     HomePage({"remote PiggyBankActive true", "remote PiggyBankMoneyLimit 100", "remote PiggyBankRewardAmount 100"},
              {"press HomePiggyBankButton", "run 1"}),
     "press BreakPiggyBankButton", kPurchase},

    {"DailyBonus", HomePage({}, {"press HomeDailyBonusButton", "run 1"}), "press CollectButton"},
    {"DailyBonusForVideo", HomePage({}, {"press HomeDailyBonusButton", "run 1"}), "press DailyVideoButton", kVideo},
    {"Wheel", HomePage({"remote SpinActive true"}, {}), "press FreeSpinButton"},
    {"WheelPrize", HomePage({"remote SpinActive true"}, {"press FreeSpinButton", "run 4"}), "press ClaimPrizeButton"},
    {"DoublePrizeForVideo", HomePage({"remote SpinActive true"}, {"press FreeSpinButton", "run 4"}),
     "press DoublePrizeButton", kVideo, kClaimGifts},
    {"CalendarGift", HomePage({"pref Calendar_Reached_Gift 7"}, {"run 3", "press OpenGiftBoxButton", "run 3"}),
     "press ClaimGiftsButton"},
    {"RacePrize", HomePage({"pref Race_UnpaidOrder 1", "pref Race_LevelIndex 1"}, {"run 2"}), "press ClaimRaceButton"},
    {"StreakGift",
     HomePage({"remote WinstreakSystemActive true", "remote WinStreakOfferLevelIndex 5"},
              {"run 2", "press HomeWinStreakButton", "run 6", "press CloseButton", "checkpoint", "checkpoint",
               "press HomeWinStreakButton", "run 8", "press OpenGiftBoxButton", "run 3"}),
     "press ClaimGiftsButton"},
    {"Gifts",
     HomePage({}, {R"(gifts [{"GiftType":"gold","GiftAmount":50},{"GiftType":"hammer","GiftAmount":2}])", "run 3",
                   "press OpenGiftBoxButton", "run 3"}),
     "press ClaimGiftsButton"},
};

// Each action runs through both tests above, as a test of its own.
INSTANTIATE_TEST_SUITE_P(After, SuddenEnd, testing::ValuesIn(kActions), testing::PrintToStringParamName());

}  // namespace
