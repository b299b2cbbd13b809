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
    Run("0.1");
    player.Send("kill");
    Begin();
    const int after = Money();
    EXPECT_GT(after, before);
    EXPECT_EQ(Popup(), "");
    player.Send("kill");
    Begin();
    EXPECT_EQ(Money(), after);
}

TEST_F(Race, IsWonAtTheTarget) {
    Open(8, {"pref RaceButtonShow 1"});
    Press("HomeRaceButton");
    Run("1");
    Press("StartRaceForVideoButton");
    Run("3");
    Press("CloseButton");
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

TEST_F(Race, ItsEndWaitsForTheEndOfAChallenge) {
    Open(8, {"pref RaceButtonShow 1"});
    Press("HomeRaceButton");
    Run("1");
    Press("StartRaceForVideoButton");
    Run("3");
    Press("CloseButton");
    player.Send("challenge 0");
    player.Send("advance 40000");
    Run("4");
    EXPECT_EQ(player.CountRaised("RaceCompleted"), 1);
    EXPECT_NE(Popup(), "RaceEndPanel");
    while (Shows("ClaimBoosterButton")) {
        Press("ClaimBoosterButton");
        Run("3");
    }
    Press("QuitChallengeButton");
    Run("1");
    Press("ConfirmQuitButton");
    Run("4");
    EXPECT_EQ(Popup(), "RaceEndPanel");
}

TEST_F(Race, CanBeLookedAtFromTheTable) {
    Open(8, {"pref RaceButtonShow 1"});
    Press("PlayButton");
    Run("4");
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
    Press("HomeRaceButton");
    Run("1");
    EXPECT_EQ(Popup(), "");
}

}  // namespace
