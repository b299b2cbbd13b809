/*
 * Tests the tournament on three levels: the field of participants by itself, the scoring and
 * streak controllers in a bare scene, and whole tournaments through the HomePlayer fixture. The
 * rule tests raise the level-up event or hand over results and compare the score and the streak
 * counters. The played ones kill the game around the end and the gift box, and check that rank and
 * prize stay the same.
 */
#include <set>

#include "core/CoreScene.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/HomePlayer.h"
#include "features/competitions/ZazEzuzContent.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzStreakController.h"

namespace game {

namespace {

TEST(ZazEzuzField, EndsAtTwoAtNightButNotWithinFourHours) {
    // At 21:59 the next two o'clock is 4 hours and 1 minute away and is taken. At 23:00 it is only
    // 3 hours away, so the end moves on by a day to 27 hours; at 2:00 sharp a full day is left.
    const std::pair<DateTime, double> cases[] = {{DateTime::Of(2025, 3, 30, 21, 59), 4 * 3600 + 60},
                                                 {DateTime::Of(2025, 3, 30, 23), 27 * 3600},
                                                 {DateTime::Of(2025, 3, 30, 2), 24 * 3600},
                                                 {DateTime::Of(2025, 3, 30, 1), 25 * 3600}};
    for (auto [now, seconds] : cases) EXPECT_EQ(ZazEzuzField::SecondsUntilEnd(now), seconds);
}

TEST(ZazEzuzField, HasFiftyDifferentParticipantsAndNobodyLosesPoints) {
    CoreScene scene;
    const ZazEzuzContent& content = ZazEzuzContent::Get();
    ZazEzuzField field = ZazEzuzField::Create(content.OpponentNames, static_cast<int>(content.OpponentCurves.size()));
    std::set<std::string> names;
    for (const ZazEzuzGamerData& gamer : field.gamerDatas) {
        // Names go into a set, so 50 entries at the end mean that no two participants share one.
        // The scores below are kept by name and rely on it.
        names.insert(gamer.Name);
        // Curve 0 is the player's alone; opponents have one from 1 to 10.
        EXPECT_EQ(gamer.zazEzuzOpponentCurveType == 0, gamer.IsPlayer());
        EXPECT_LE(gamer.zazEzuzOpponentCurveType, 10);
    }
    EXPECT_EQ(names.size(), 50u);
    EXPECT_GT(field.Player()->Rank, 1);
    // Ten checkpoints in a row at one point each, with the multipliers 2, 4, 6 and then 10: 2 + 4
    // + 6 + 7 * 10 = 82.
    field.Player()->Score = 82;
    std::map<std::string, float> before;
    // The share runs a little past 1, so that scores are also checked after the end of the curves.
    for (float share = 0; share < 1.1f; share += 0.05f) {
        field.ScoreOpponents(content.OpponentCurves, share, 150, false);
        field.Rank();
        for (const ZazEzuzGamerData& gamer : field.gamerDatas) {
            // A name not met before reads as 0 from the map, so the first round only asks that no
            // score is negative.
            EXPECT_GE(gamer.Score, before[gamer.Name]);
            before[gamer.Name] = gamer.Score;
        }
    }
    EXPECT_GT(field.Player()->Rank, 1) << "ten checkpoints are good";
    EXPECT_LT(field.Player()->Rank, 25) << "but not the best";
}

struct ZazEzuzRules : testing::Test {
    ZazEzuzRules() {
        auto remote = std::make_shared<RemoteConfigData>();
        // Active from checkpoint 11, with 3 points per checkpoint, which the scoring test
        // multiplies.
        remote->ZazEzuzSetup = {true, 11, 3, 900};
        GlobalVariables::FirebaseRemoteConfigData = remote;
        GlobalVariables::ZazEzuzNotificationAndroidChannelExists = true;
        GameObject::Create("Bus").Add<GameEventManagerZazEzuz>();
        tournament = &GameObject::Create("Tournament").Add<ZazEzuzController>();
        streaks = &GameObject::Create("Streaks").Add<ZazEzuzStreakController>();
    }
    int ReachCheckPoint() {
        const int before = tournament->Score;
        // Goes through the event as the game does. The score is read right after it, so the
        // handler has to run within Raise.
        Raise(EventTypes::LEVEL_UP, LevelUpEParams{5, 12, true});
        return tournament->Score - before;
    }

    CoreScene scene;
    ZazEzuzController* tournament;
    ZazEzuzStreakController* streaks;
};

TEST_F(ZazEzuzRules, CheckpointsBringMoreInARowAndLessAfterALostLevel) {
    EXPECT_EQ(ReachCheckPoint(), 0) << "no tournament runs";
    tournament->SessionActive = true;
    tournament->EndTime = Time::Now().AddHours(9);
    // With 3 points each, the row brings 6, 12, 18, 30 and 30: the multiplier stops growing at 10.
    for (int multiplier : {2, 4, 6, 10, 10}) EXPECT_EQ(ReachCheckPoint(), 3 * multiplier);
    EXPECT_TRUE(ZazEzuzController::CanShowZazEzuzAreYouSureForExit());
    ZazEzuzController::OnLevelFailed();
    // The question before leaving is asked only while there is a row to lose.
    EXPECT_FALSE(ZazEzuzController::CanShowZazEzuzAreYouSureForExit());
    // Back to the first multiplier, 3 * 2 = 6.
    EXPECT_EQ(ReachCheckPoint(), 6);
}

TEST_F(ZazEzuzRules, StreaksFollowTheFirstAttempts) {
    struct Result {
        bool isSuccess, isFirstAttempt;
        int winId, winLevel, failId, failLevel;
    };
    // The rows build on each other, so their order matters. A second failure in the same level
    // changes nothing, and neither does winning it at a later attempt. Only a failed first attempt
    // raises the fail level, and only a first-attempt win ends that streak and opens win streak 2.
    // Ids stay when a level falls to 0.
    for (const Result& result : {Result{true, true, 1, 1, 0, 0},
                                 {true, false, 1, 2, 0, 0},
                                 {false, true, 1, 0, 1, 1},
                                 {false, false, 1, 0, 1, 1},
                                 {true, false, 1, 0, 1, 1},
                                 {false, true, 1, 0, 1, 2},
                                 {true, true, 2, 1, 1, 0}}) {
        streaks->HandleCheckpointResult(result.isSuccess, result.isFirstAttempt);
        EXPECT_EQ(streaks->WinstreakId, result.winId);
        EXPECT_EQ(streaks->WinstreakLevel, result.winLevel);
        EXPECT_EQ(streaks->FailstreakId, result.failId);
        EXPECT_EQ(streaks->FailstreakLevel, result.failLevel);
    }
}

using Tournament = HomePlayer;

TEST_F(Tournament, KeepsTheRankOfItsEnd) {
    Open(12, {"clock 2026-03-03T12:00:00", kWithTournament});
    StartTournament();
    Press("CloseButton");
    player.Send("checkpoint");
    // From noon to two at night are 14 hours or 50400 seconds, so this lands just after the end.
    player.Send("advance 50500");
    // The first round sees the result and dies without claiming; the second has to find it again
    // and leaves the panel open for the claim.
    for (int time = 0; time < 2; ++time) {
        Run("1");
        // The panel may come by itself; if not, the button opens it.
        if (Popup().empty()) Press("HomeTournamentButton");
        Run("1");
        ASSERT_EQ(Popup(), "TournamentEndPanel");
        if (time > 0) break;
        player.Send("kill");
        Begin();
    }
    Press("ClaimTournamentButton");
    ClaimGiftBox();
    EXPECT_EQ(Money(), 1300) << "the first of fifty, as nobody else had the time to score";
}

TEST_F(Tournament, IsPlayedAndPaidOnceWheneverTheGameDies) {
    Open(12, {kWithTournament});
    StartTournament();
    EXPECT_EQ(player.CountRaised("ZazEzuzSessionStarted"), 1);
    EXPECT_EQ(Popup(), "TournamentPanel");
    Press("CloseButton");
    for (int i = 0; i < 40; ++i) player.Send("checkpoint");
    Run("1");
    player.Send("kill");
    player.Send("advance 90000");
    // The balance expected before the prize, written out because the money is not read until the
    // box is claimed.
    const int before = 300;
    // The prize is claimed in both rounds, but the first dies before the box is opened. The end
    // panel has to come back, and the money may still grow by 1000 just once.
    for (int time = 0; time < 2; ++time) {
        Begin();
        if (Popup().empty()) Press("HomeTournamentButton");
        Run("1");
        ASSERT_EQ(Popup(), "TournamentEndPanel");
        Press("ClaimTournamentButton");
        Run("3");
        if (time == 0) player.Send("kill");  // with the box before his eyes
    }
    Press("OpenGiftBoxButton");
    Run("3");
    Press("ClaimGiftsButton");
    Run("2");
    EXPECT_EQ(Money(), before + 1000) << "the first of fifty";
    // One more restart after the payment must leave the money as it is.
    player.Send("kill");
    Begin();
    EXPECT_EQ(Money(), before + 1000);
    EXPECT_EQ(player.CountRaised("ZazEzuzSessionFinished"), 0);
}

}  // namespace

}  // namespace game
