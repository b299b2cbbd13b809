/*
 * Plays the reward screens of the whole game through playtest commands: gift boxes, the wheel, the
 * daily bonus, the piggy bank, the race payout and the calendar. Open brings a player to the home
 * page, with the settings a test wishes for sent before the game starts. Press then works the
 * buttons, and Run gives animations and videos time to end. Results are read from the money, the
 * boosters, the visible buttons and the analytics written to the player's home folder.
 */
#include <gtest/gtest.h>

#include "playtest/Player.h"
#include "reports/analytics/AnalyticsScene.h"

namespace {

struct RewardScreens : testing::Test {
    /// The home page of a player of level 7.
    void Open(std::initializer_list<const char*> wishes = {}) {
        for (const char* wish : wishes) ASSERT_EQ(player.Send(wish)["ok"], true) << wish;
        for (const char* command :
             {"remote HomePageActiveKey true", "tutorial done", "start", "stage 7", "run 1", "quit", "start", "run 2"})
            ASSERT_EQ(player.Send(command)["ok"], true) << command;
        // Takes the start's events out of the log, so that later counts begin with the test's own
        // actions.
        player.Send("events");
    }
    void Press(const std::string& button) { ASSERT_EQ(player.Send("press " + button)["taken"], true) << button; }
    void Run(const std::string& seconds) { player.Send("run " + seconds); }
    int Money() { return player.Send("state")["money"]; }
    bool Shows(const std::string& button) {
        auto buttons = player.Send("buttons")["buttons"];
        return std::find(buttons.begin(), buttons.end(), button) != buttons.end();
    }
    // The waits belong to the sequence: the box has to appear before it can be opened, and its
    // gifts before they can be claimed.
    void OpenAndClaimBox() {
        Run("3");
        Press("OpenGiftBoxButton");
        Run("3");
        Press("ClaimGiftsButton");
        Run("1");
    }

    // Reads the analytics from the files in the player's home folder, so reports from before a
    // kill or restart count as well.
    long CountReports(const std::string& service, const std::string& text) {
        return std::ranges::count_if(game::ReadAnalytics(player.Home()), [&](const game::LoggedEvent& one) {
            return one.service == service && one.Holds(text);
        });
    }

    playtest::Player player;
};

TEST_F(RewardScreens, GiftsThatComeTogetherAreAllGiven) {
    Open();
    player.Send(
        R"(gifts [{"GiftType":"gold","GiftAmount":50},{"GiftType":"time_freeze","GiftAmount":1},{"GiftType":"hammer","GiftAmount":2}])");
    // The second gift arrives while the first box is still unclaimed. It must wait for a box of
    // its own and neither replace the first nor be added to it, so the money goes up by 50 and
    // then by 7.
    player.Send(R"(gifts [{"GiftType":"gold","GiftAmount":7}])");
    const int before = Money();
    const int hammers = player.Send("state")["boosters"]["HAMMER"];
    OpenAndClaimBox();
    EXPECT_EQ(Money(), before + 50);
    EXPECT_EQ(player.Send("state")["boosters"]["HAMMER"], hammers + 2);
    OpenAndClaimBox();
    EXPECT_EQ(Money(), before + 57);
    EXPECT_EQ(player.CountRaised("GIFTS_CLAIMED"), 2);
    EXPECT_TRUE(Shows("PlayButton"));
}

TEST_F(RewardScreens, TheWheelTurnsOnceForNothingThenForVideos) {
    // With a limit of one video, the wheel gives one free turn and one for a video.
    Open({"remote SpinActive true", "remote RVCapLimitForSpin 1"});
    Press("FreeSpinButton");
    Run("4");
    Press("DoublePrizeButton");
    Run("40");
    // A prize can be doubled once; after the video only claiming is left.
    EXPECT_FALSE(Shows("DoublePrizeButton"));
    Press("ClaimPrizeButton");
    Run("1");
    Press("VideoSpinButton");
    Run("40");
    Press("ClaimPrizeButton");
    Run("1");
    // The video turn used up the limit, so the wheel reports itself finished once over both turns.
    EXPECT_EQ(player.CountRaised("SpinFilled"), 1);
    EXPECT_TRUE(Shows("PlayButton"));
    Press("HomeSpinButton");
    EXPECT_FALSE(Shows("FreeSpinButton"));
}

TEST_F(RewardScreens, ANewDaysSpinIsFreeFromTheFirstLookAtTheWheel) {
    Open({"remote SpinActive true"});
    Press("FreeSpinButton");
    Run("4");
    Press("ClaimPrizeButton");
    player.Send("quit");
    // A whole day passes while the game is closed. After the restart nothing is pressed, so the
    // wheel has to show the new free turn at its first appearance.
    player.Send("advance 86400");
    player.Send("start");
    Run("1");
    EXPECT_TRUE(Shows("FreeSpinButton"));
}

TEST_F(RewardScreens, TheDailyBonusComesBackByTheHourAndByTheDay) {
    Open();
    const int before = Money();
    Press("HomeDailyBonusButton");
    Run("1");
    Press("CollectButton");
    Press("DailyVideoButton");
    Run("40");
    // Collecting pays 10 and the video pays 50.
    EXPECT_EQ(Money(), before + 10 + 50);
    EXPECT_GT(CountReports("kestrune", R"("DAILYBONUS","Reward":[{"Name":"coin")"), 0);
    // The game is killed and not quit, so the money and the waiting times must have been saved
    // when they changed.
    player.Send("kill");
    player.Send("start");
    Run("2");
    EXPECT_EQ(Money(), before + 10 + 50);
    Press("HomeDailyBonusButton");
    Run("1");
    EXPECT_FALSE(Shows("CollectButton"));
    // An hour brings the small bonus back; the video bonus is tried again after a day has passed.
    player.Send("advance 3600");
    Run("1");
    Press("CollectButton");
    player.Send("advance 86400");
    Run("1");
    EXPECT_TRUE(Shows("CollectButton"));
    Press("DailyVideoButton");
    Run("40");
    // Both bonuses have now been paid twice, 120 in all. The last CollectButton was seen but not
    // pressed.
    EXPECT_EQ(Money(), before + 10 + 50 + 10 + 50);
}

TEST_F(RewardScreens, OnlyAFullPiggyBankCanBeBroken) {
    Open({"remote PiggyBankActive true", "remote PiggyBankMoneyLimit 100000", "remote PiggyBankRewardAmount 100"});
    Press("HomePiggyBankButton");
    Run("2");
    // The button shows but does not take the press while the bank is below its limit.
    EXPECT_EQ(player.Send("press BreakPiggyBankButton")["taken"], false);
    Press("NoThanksButton");
    player.Send("quit");

    // The limit was lowered to what is in it.
    player.Send("remote PiggyBankMoneyLimit 100");
    player.Send("start");
    Run("2");
    const int before = Money();
    Press("HomePiggyBankButton");
    Run("1");
    Press("BreakPiggyBankButton");
    Run("5");
    EXPECT_GE(Money(), before + 100);
    EXPECT_TRUE(Shows("PlayButton"));
}

TEST_F(RewardScreens, AMilestonesGiftWaitsUntilItIsClaimed) {
    Open({"pref Calendar_Reached_Gift 7"});
    // The box is not claimed before the kill, so the gift has to be offered again at the next
    // start.
    player.Send("kill");
    player.Send("start");
    const int before = Money();
    OpenAndClaimBox();
    EXPECT_EQ(Money(), before + 50);
    EXPECT_GT(CountReports("kestrune", "calendar_level_giftbox"), 0);
    player.Send("kill");
    player.Send("start");
    Run("4");
    // Once claimed, the gift is no longer owed, and another restart brings no second box.
    EXPECT_FALSE(Shows("OpenGiftBoxButton"));
}

TEST_F(RewardScreens, EachPayoutIsReportedOnceToBothServices) {
    // Two payouts are owed at the start: the calendar's box, which is claimed first, and the
    // race's prize.
    Open({"pref Race_UnpaidOrder 1", "pref Race_LevelIndex 1", "pref Calendar_Reached_Gift 7"});
    OpenAndClaimBox();
    Run("1");
    Press("ClaimRaceButton");
    Run("2");
    struct Report {
        // The two services word the same item differently: custom holds the text for the first,
        // such as money with its type and amount, and published the quoted name for the second,
        // such as coin.
        std::string source, placement, custom, published;
    };
    for (const Report& one :
         {Report{"race", "Race", "money;ItemType=currency;ItemAmount=300", R"("coin")"},
          {"race", "Race", "shuffle;ItemType=booster;ItemAmount=1", R"("shuffle")"},
          {"race", "Race", "heart_with_second;ItemType=heart;ItemAmount=1800", R"("heart_with_second")"},
          {"calendar_level_giftbox", "Calendar", "money;ItemType=currency;ItemAmount=50", R"("coin")"},
          {"calendar_level_giftbox", "Calendar", "reverse;ItemType=booster;ItemAmount=1", R"("reverse")"}}) {
        EXPECT_EQ(CountReports("bytebrew", "PurchaseName=" + one.source + ";ItemName=" + one.custom), 1) << one.custom;
        // The item must come first in its Received list, so each of the race's three items needs a
        // report of its own.
        EXPECT_EQ(CountReports("kestrune", R"("PurchaseName":")" + one.source + R"(","Placement":")" + one.placement +
                                               R"(","ProductId":")" + one.source + R"(","TransactionId":")" +
                                               one.source + R"(","Received":[{"Name":)" + one.published),
                  1)
            << one.custom;
    }
}

TEST_F(RewardScreens, TheCalendarGoesBackThreeMonths) {
    Open({"remote CalenderOfferCoinIndex 2"});
    Press("CalendarTab");
    Run("1");
    EXPECT_FALSE(Shows("NextMonthButton"));
    // Three presses reach the oldest month, where the button goes away. At the current month it is
    // the next button that is missing.
    for (int month = 0; month < 3; ++month) Press("PreviousMonthButton");
    EXPECT_FALSE(Shows("PreviousMonthButton"));
    Press("NextMonthButton");
    Press("HomeTab");
    Run("1");
    EXPECT_TRUE(Shows("PlayButton"));
}

TEST_F(RewardScreens, TheCalendarFollowsAPlayerPastMidnight) {
    Open({"clock 2025-03-31T23:58:00", "remote CalenderOfferCoinIndex 2"});
    Press("CalendarTab");
    Run("1");
    Press("PlayCalendarButton");
    Run("3");
    // The number of booster offers is not fixed here, so they are claimed until none shows, with
    // time for the next one after each.
    for (; Shows("ClaimBoosterButton"); Run("3")) Press("ClaimBoosterButton");
    // The clock started two minutes before midnight, so five more minutes carry the player from
    // March 31 into April during the challenge.
    player.Send("advance 300");
    Press("QuitChallengeButton");
    Run("1");
    Press("ConfirmQuitButton");
    Run("1");
    EXPECT_TRUE(Shows("PreviousMonthButton"));
    // April must now count as the current month. A calendar still on March would offer a next
    // month.
    EXPECT_FALSE(Shows("NextMonthButton")) << "it is April";
}

}  // namespace
