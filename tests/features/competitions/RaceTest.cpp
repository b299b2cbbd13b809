/*
 * Plays races from the home page through to the prize, with the game killed, closed or busy with
 * something else in between. Most tests start a race with the video button, move the clock or the
 * stage, and then check which popup is up and how much money there is. What has to survive a kill
 * is checked after the next Begin. Several tests also fix the order in which the race panels take
 * turns with those of other features.
 */
#include "features/competitions/HomePlayer.h"

namespace {

using Race = HomePlayer;

TEST_F(Race, IsStartedForAVideoAndPaidOnceWhateverHappens) {
    Open(8, {"pref RaceButtonShow 1"});
    Press("HomeRaceButton");
    Run("1");
    EXPECT_FALSE(Shows("NoThanksButton")) << "it comes later";
    Press("StartRaceForVideoButton");
    Run("3");
    EXPECT_EQ(player.CountRaised("RaceStarted"), 1);
    EXPECT_EQ(Popup(), "RacePanel");
    // Read after the race has begun, so that the difference below comes from the prize alone.
    const int before = Money();
    player.Send("kill");
    player.Send("advance 40000");
    Begin();
    Run("3");
    EXPECT_EQ(Popup(), "RaceEndPanel") << "it ended while the game was closed";
    EXPECT_EQ(player.CountRaised("RaceCompleted"), 1);
    player.Send("kill");
    Begin();
    ASSERT_EQ(Popup(), "RaceEndPanel") << "nothing was claimed yet";
    Press("ClaimRaceButton");
    // The game dies a tenth of a second after the press, so the prize has to be saved at once and
    // not when the panel has finished.
    Run("0.1");
    player.Send("kill");
    Begin();
    const int after = Money();
    EXPECT_GT(after, before);
    EXPECT_EQ(Popup(), "");
    player.Send("kill");
    Begin();
    // One more start must neither pay again nor take anything back.
    EXPECT_EQ(Money(), after);
}

TEST_F(Race, IsWonAtTheTarget) {
    Open(8, {"pref RaceButtonShow 1"});
    Press("HomeRaceButton");
    Run("1");
    Press("StartRaceForVideoButton");
    Run("3");
    Press("CloseButton");
    // Set one step below the finish, so that the single checkpoint after it wins the race.
    player.Send("stage 25");
    player.Send("checkpoint");
    Run("3");
    ASSERT_EQ(Popup(), "RaceEndPanel");
    const int before = Money();
    Press("ClaimRaceButton");
    Run("2");
    EXPECT_EQ(Money(), before + 300);
    EXPECT_TRUE(Shows("PlayButton"));
}

TEST_F(Race, IsWonAtTheFinishNotWhenTheResultIsShown) {
    // Open is not used here, as the race has to be running already at the first start: the prefs
    // give it the target 2 and an end eight hours after the clock. The two raw strings after the
    // booster setting join into one command.
    for (const char* command :
         {"clock 2025-03-30T12:00:00", "tutorial done", "remote InGameBoostersActive false",
          R"(remote LevelUpPointsBalance {"LevelUpPointsList":[{"CoinNumber":4,)"
          R"("PointsList":[{"IsRealCheckPoint":true,"PointNumber":2}]}]})",
          "pref Race_Active 1", "pref Race_TargetCoin 2", "pref Race_EndDate 3/30/2025 8:00:00 PM", "start",
          "board [[2,2,2,2,2,2,2,2,2,2],[],[],[]]", "run 1", "press MergeButton", "run 5",
          "board [[2,2,2,2,2,2,2,2,2,2],[3],[],[]]", "run 1", "press MergeButton", "run 2"})
        ASSERT_EQ(player.Send(command)["ok"], true) << command;
    ASSERT_EQ(Popup(), "CheckPointPanel");
    // Killed while the checkpoint panel still covers the result. The end panel after the restart
    // shows that the win was saved with the checkpoint.
    player.Send("kill");
    Begin();
    EXPECT_EQ(Popup(), "RaceEndPanel");
}

TEST_F(Race, NoResultCoversATimedLevel) {
    Open(12, {kWithTournament, "pref RaceButtonShow 1", "pref Calendar_LastAssaignLevelIndex 2",
              "remote CalenderOfferCoinIndex 2"});
    StartTournament();
    Press("CloseButton");
    Press("HomeRaceButton");
    Run("1");
    Press("StartRaceForVideoButton");
    Run("3");
    Press("CloseButton");
    Press("CalendarTab");
    Run("1");
    Press("PlayCalendarButton");
    AcceptPanels();
    const float before = player.Send("state")["timeLeft"];
    // More than 27 hours pass at once and end both the race and the tournament while the level is
    // on.
    player.Send("advance 100000");
    Run("5");
    EXPECT_EQ(player.CountRaised("RaceCompleted"), 1);
    EXPECT_EQ(Popup(), "");
    // Only the five seconds played count against the level; the jump of the clock does not.
    EXPECT_NEAR(player.Send("state")["timeLeft"], before - 5, 0.1) << "the level is played on";
    Press("QuitChallengeButton");
    Run("1");
    Press("ConfirmQuitButton");
    Run("4");
    // Back home the results come one after another: the tournament with its gift box first, then
    // the race.
    ASSERT_EQ(Popup(), "TournamentEndPanel");
    Press("ClaimTournamentButton");
    ClaimGiftBox();
    EXPECT_EQ(Popup(), "RaceEndPanel");
}

TEST_F(Race, IsOfferedLaterAfterEachRefusal) {
    Open(20, {"pref RaceButtonShow 1"});
    Press("PlayButton");
    AcceptPanels();
    Press("ExitButton");
    Run("60");  // he has just sat down
    // The offer comes with a checkpoint, so each question has to raise one.
    auto isOffered = [this] {
        player.Send("checkpoint");
        Run("2");
        return Popup() == "RaceStartPanel";
    };
    auto refuse = [this] {
        Run("4");
        Press("NoThanksButton");
        Run("1");
    };
    // The wait grows by five minutes per refused offer and stays at 30. For 5 minutes the first
    // question comes about 276 seconds after the refusal, still too early, and 30 more seconds
    // bring the next one past 300. The panel he opened himself is refused as well, which must not
    // lengthen the wait.
    for (int minutes : {5, 10, 15, 20, 25, 30, 30}) {
        ASSERT_TRUE(isOffered()) << minutes;
        refuse();
        Press("HomeRaceButton");
        refuse();  // what he asked for himself
        player.Send("advance " + std::to_string(minutes * 60 - 30));
        EXPECT_FALSE(isOffered()) << minutes;
        player.Send("advance 30");
    }
}

TEST_F(Race, ComesAfterTheStreakAndTheTournamentOnTheWayHome) {
    Open(10, {kWithTournament, "remote WinstreakSystemActive true"});
    Run("60");
    Press("PlayButton");
    AcceptPanels();
    player.Send("checkpoint");
    Run("4");
    EXPECT_EQ(Popup(), "") << "nothing covers the table";
    Press("ExitButton");
    // The first entry names std::pair so that the braces after it are taken as the same type. Each
    // panel must be closed before the next one can come.
    for (auto [panel, wayOut] : {std::pair{"WinStreakPanel", "CloseButton"},
                                 {"TournamentStartPanel", "CloseButton"},
                                 {"RaceStartPanel", "NoThanksButton"}}) {
        Run("8");
        ASSERT_EQ(Popup(), panel);
        Press(wayOut);
    }
    Run("4");
    EXPECT_EQ(Popup(), "");
}

TEST_F(Race, ThePrizesOfTheMorningComeOneByOneAndBeforeWhatCostsMoney) {
    Open(8, {"pref RaceButtonShow 1"});
    Press("HomeRaceButton");
    Run("1");
    Press("StartRaceForVideoButton");
    Run("3");
    player.Send("kill");
    // Sent while the game is dead, so that the next start finds the race over and the spin and the
    // shop switched on.
    for (const char* morning : {"remote SpinActive true", "remote ShopLandingAtNewSession true", "advance 40000"})
        player.Send(morning);
    Begin();
    Run("4");
    for (auto [panel, wayOut] : {std::pair{"SpinPanel", "NoThanksButton"},
                                 {"RaceEndPanel", "ClaimRaceButton"},
                                 {"RemoveAdsUI", "CloseButton"}}) {
        ASSERT_EQ(Popup(), panel);
        Press(wayOut);
        Run("4");
    }
    EXPECT_EQ(Popup(), "");
}

TEST_F(Race, CanBeLookedAtFromTheTable) {
    Open(8, {"pref RaceButtonShow 1"});
    Press("PlayButton");
    Run("4");
    // The number of new boosters is not fixed here, so they are claimed until none is left.
    while (Shows("ClaimBoosterButton")) {
        Press("ClaimBoosterButton");
        Run("3");
    }
    Press("RaceButton");
    Run("1");
    EXPECT_EQ(Popup(), "RaceStartPanel");
}

TEST_F(Race, ALockedButtonExplainsItself) {
    Open(3);
    // Press already checks that the locked button takes the press; the rest is that no panel
    // opens.
    Press("HomeRaceButton");
    Run("1");
    EXPECT_EQ(Popup(), "");
}

}  // namespace
