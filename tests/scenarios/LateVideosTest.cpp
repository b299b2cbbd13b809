/*
 * Checks that a video which arrives late still pays what it was asked for, even if the player has
 * closed the panel or gone elsewhere. Each table entry gives the commands up to the request, what
 * the player does while waiting, and a function that measures the reward. The test measures before
 * the request and after the video, and the difference must match exactly. A final test does the
 * same for a prize that is claimed before its doubling video arrives.
 */
#include <functional>
#include <ostream>
#include <vector>

#include "features/competitions/HomePlayer.h"

namespace {

using Commands = std::vector<std::string>;

int Money(HomePlayer& game) { return game.Money(); }
int Hearts(HomePlayer& game) { return game.player.Send("state")["hearts"]; }
int Shuffles(HomePlayer& game) { return game.player.Send("state")["boosters"]["SHUFFLE"]; }
int Races(HomePlayer& game) { return game.player.CountRaised("RaceStarted"); }
// Yes or no answers become 1 or 0 here, so that they can be compared by difference like the
// amounts.
int GiftBoxes(HomePlayer& game) { return game.Shows("OpenGiftBoxButton"); }
int Challenges(HomePlayer& game) { return game.player.Send("state")["gameState"] == "CHALLENGE_MODE"; }
int Coins(HomePlayer& game) {
    int count = 0;
    // The state is kept in a variable because looping over a part of a temporary would leave the
    // loop with a destroyed object.
    const auto state = game.player.Send("state");
    for (const auto& slot : state["slots"]) count += static_cast<int>(slot["coins"].size());
    return count;
}
/// The longest pile of equal coins.
int Pile(HomePlayer& game) {
    int longest = 0;
    const auto state = game.player.Send("state");
    for (const auto& slot : state["slots"]) {
        // No coin has the number -1, so the first coin of a slot always starts a pile of 1.
        int pile = 0, last = -1;
        for (int coin : slot["coins"]) {
            // exchange stores the new coin and returns the previous one. In 0, 6, 6, 1 the piles
            // are 1, 1, 2, 1, so the longest is 2.
            pile = std::exchange(last, coin) == coin ? pile + 1 : 1;
            longest = std::max(longest, pile);
        }
    }
    return longest;
}

struct LateVideo {
    std::string name;
    Commands way;        ///< the last command asks for the video
    Commands meanwhile;  ///< what the player does until it comes
    Commands afterwards;
    int (*count)(HomePlayer&);
    // The exact gain expected, so paying twice fails just as paying nothing does.
    int paid;
    // Lets the test framework print the name of an entry instead of its raw bytes.
    friend std::ostream& operator<<(std::ostream& out, const LateVideo& video) { return out << video.name; }
};

// Slots count from 0. The two taps move the 6 from slot 1 onto the five in slot 2, which makes a
// pile of six, and three coins from the video make it nine.
const Commands kOfferedCoins{"press PlayButton",
                             "run 4",
                             "lastopened 7",
                             "board [[0,1,0,1,0,1,0,1],[1,2,6],[0,6,6,6,6,6],[2,2]]",
                             "run 1",
                             "tap slot 1",
                             "run 0.4",
                             "tap slot 2",
                             "run 2.5",
                             "press FreeAdButton"};
// Four slots with ten coins each and the tops 1, 2, 0 and 3 leave no move. Without money and
// boosters the player is left with the revive offer.
const Commands kStuckBoard{
    "stage 1",        "quit",
    "start",          "money 0",
    "booster RENT 0", "booster SHUFFLE 0",
    "lastopened 7",   "board [[0,1,0,1,0,1,0,1,0,1],[0,1,0,1,0,1,0,1,0,2],[1,0,1,0,1,0,1,0,1,0],[0,1,0,1,0,1,0,1,2,3]]",
    "run 2",          "press ReviveButton"};

// The board laid down in the filled slot entry has 19 coins, as many as the board of the offer, so
// a gain of 3 can only come from the video. It fills slot 2 to ten coins, leaving no room there
// for them.
const LateVideo kVideos[] = {
    {"SpinsForAClosedWheel",
     {"quit", "remote SpinActive true", "pref HasDailyFreeSpin 0", "start", "run 2", "press VideoSpinButton"},
     {"press NoThanksButton"},
     {},
     &GiftBoxes,
     1},
    {"GivesTheGiftOfAClosedPanel",
     {"press HomeDailyBonusButton", "press DailyVideoButton"},
     {"press CloseButton"},
     {},
     &Money,
     50},
    {"GivesTheHeartOfAClosedPanel",
     {"money 0", "pref HeartEndless_HeartAmount 0", "quit", "start", "run 2", "press PlayButton",
      "press BuyHeartWithVideoButton"},
     {"press CloseButton"},
     {},
     &Hearts,
     1},
    {"StartsARaceWhosePanelIsClosed",
     {"press HomeRaceButton", "run 3", "press StartRaceForVideoButton"},
     {"press NoThanksButton"},
     {},
     &Races,
     1},
    {"OpensADayForWhoeverLeftTheCalendar",
     {"press CalendarTab", "press PlayCalendarButton"},
     {"press HomeTab"},
     {"press CalendarTab", "press PlayCalendarButton"},
     &Challenges,
     1},
    {"BringsCoinsToAFilledSlot",
     kOfferedCoins,
     {"board [[0,1,0,1,0,1],[1],[0,6,6,6,6,6,6,0,1,0],[2,2]]"},
     {},
     &Coins,
     3},
    {"BringsCoinsToWhoeverWentHome", kOfferedCoins, {"press ExitButton"}, {"press PlayButton"}, &Pile, 3},
    {"LeavesAShuffleToWhoeverIsNotStuckAnyMore",
     kStuckBoard,
     {"press CloseButton", "board [[0],[1],[2],[0]]"},
     {},
     &Shuffles,
     1},
};

struct LateVideos : HomePlayer, testing::WithParamInterface<LateVideo> {
    void Do(const Commands& commands) {
        for (const std::string& command : commands) {
            const auto answer = player.Send(command);
            ASSERT_EQ(answer["ok"], true) << command << answer;
            // Only some answers say whether a press was taken, so a missing entry counts as yes.
            // On failure the buttons on screen are printed.
            ASSERT_NE(answer.value("taken", true), false) << command << player.Send("buttons");
            // Gives panels time to open or close before the next command looks for its button.
            if (command.starts_with("press")) Run("1.5");
            if (command == "press PlayButton") AcceptPanels();
        }
    }
};

TEST_P(LateVideos, AreWorthWhatTheyWereAskedFor) {
    const LateVideo& video = GetParam();
    Open(3,
         {"seed 3", "pref RaceButtonShow 1", "pref Calendar_IS_PLAYED_30_3_2025_0 1", "remote CalenderOfferCoinIndex 2",
          "remote ReviveActive true", R"(remote InterstitialAdsSetup {"CoinOfferMaxTimer":1})"});
    // The last command is split off so that the measurement falls between the way there and the
    // request.
    const Commands asking{video.way.end() - 1, video.way.end()};
    Do({video.way.begin(), video.way.end() - 1});
    // Videos become late only now, so the way to the offer runs at normal speed.
    player.Send("service ads late");
    const int before = video.count(*this);
    Do(asking);
    Do(video.meanwhile);
    // Time for the late video to arrive. Steps that must happen after its arrival belong in
    // afterwards.
    Run("25");
    Do(video.afterwards);
    EXPECT_EQ(video.count(*this), before + video.paid);
}

INSTANTIATE_TEST_SUITE_P(Buttons, LateVideos, testing::ValuesIn(kVideos),
                         [](const auto& video) { return video.param.name; });

/// Any prize but endless hearts counts.
int Belongings(HomePlayer& game) {
    // Money, hearts and boosters are added up although their units differ, because only the change
    // of the sum matters.
    const auto state = game.player.Send("state");
    int count = state["money"].get<int>() + state["hearts"].get<int>();
    for (int boosters : state["boosters"]) count += boosters;
    return count;
}

using ClaimedPrize = HomePlayer;

// The plain prize is claimed while the video is still due, and the video must then add the same
// amount again. A prize of 50 would take the sum from 100 to 150 and later to 200.
TEST_F(ClaimedPrize, IsGivenOnceMoreForALateVideo) {
    Open(3, {"seed 1", "remote SpinActive true"});
    const int before = Belongings(*this);
    Press("FreeSpinButton");
    Run("4");
    player.Send("service ads late");
    Press("DoublePrizeButton");
    Run("1");
    Press("ClaimPrizeButton");
    Run("1");
    const int claimed = Belongings(*this);
    // A prize the sum does not show would make the last check compare 0 with 0, so such a run
    // fails here.
    ASSERT_GT(claimed, before);
    Run("25");
    EXPECT_EQ(Belongings(*this) - claimed, claimed - before);
}

}  // namespace
