/*
 * Tests the win streak twice: its rules on a WinStreakManager in a bare scene, and its panels
 * through the HomePlayer fixture. The rule tests set the win count directly, move the clock and
 * let a frame pass where the manager has to notice the end. The tests on the home page earn gifts
 * by checkpoints, claim them after a restart, and look at a streak that runs out while its panel
 * is open.
 */
#include "core/CoreScene.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/HomePlayer.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/WinStreakStrip.h"
#include "features/competitions/WinStreakTypeProperties.h"

namespace game {

namespace {

struct WinStreakRules : testing::Test {
    WinStreakRules() {
        auto remote = std::make_shared<RemoteConfigData>();
        remote->WinstreakSystemActive = true;
        GlobalVariables::FirebaseRemoteConfigData = remote;
        GetSetPlayerDataValues::SetCheckPointRealStage(20);
        GameObject::Create("Bus").Add<GameEventManagerWinStreak>();
        // Manager and adapter sit on the same object. The tests keep the manager in streak and
        // reach the adapter through its static functions.
        GameObject::Create("WinStreak", nullptr, [this](GameObject& object) {
            streak = &object.Add<WinStreakManager>();
            object.Add<WinStreakEndlessAdapter>();
        });
        Preferences::SetInt("WinStreakEndless_Offered", 1);
        streak->StartWindow();
    }
    int DueStep() {
        // The gift pointer is null when nothing is due, which becomes step 0.
        const WinStreakGiftData* gifts = streak->GetLastUnClaimedGiftData();
        return gifts ? gifts->GiftLevelIndex : 0;
    }

    CoreScene scene;
    WinStreakManager* streak;
};

TEST_F(WinStreakRules, NothingIsLostBeforeThePlayerHasSeenTheStreak) {
    streak->WinCount = 3;
    WinStreakEndlessAdapter::OnLevelFailed();
    EXPECT_EQ(streak->WinCount, 3);
    // FirstEnter marks that he has seen the streak. Until then a lost level leaves the count at 3;
    // from here on it falls to 0.
    streak->FirstEnter = true;
    WinStreakEndlessAdapter::OnLevelFailed();
    EXPECT_EQ(streak->WinCount, 0);
}

TEST_F(WinStreakRules, AClaimedGiftStaysClaimedAfterALoss) {
    // Seven wins earn the gifts of steps 2 and 5, handed out lowest first. After the loss, eight
    // wins lead straight to step 8, since the claims on the first two outlive the count.
    streak->WinCount = 7;
    EXPECT_EQ(DueStep(), 2);
    streak->SetGiftClaimed(2, true);
    EXPECT_EQ(DueStep(), 5);
    streak->SetGiftClaimed(5, true);
    EXPECT_EQ(DueStep(), 0);
    streak->WinCount = 0;
    streak->WinCount = 8;
    EXPECT_EQ(DueStep(), 8);
}

TEST_F(WinStreakRules, TheEndWaitsForEarnedGiftsAndThenPauses) {
    streak->FirstEnter = true;
    streak->WinCount = 2;
    // One second past the 2880 minutes (48 hours) of the window. The manager notices it only in
    // the frame that follows.
    scene.world.AdvanceClock(2880 * 60 + 1);
    scene.Frame();
    EXPECT_EQ(streak->LevelIndex, 0) << "a gift is still to be taken";
    EXPECT_FALSE(WinStreakEndlessAdapter::WinStreakIsActiveForLevelComplete()) << "but no further win counts";
    streak->SetGiftClaimed(2, true);
    scene.Frame();
    // Once the gift of step 2 is taken, the next frame moves on to the next streak and clears the
    // count.
    EXPECT_EQ(streak->LevelIndex, 1);
    EXPECT_EQ(streak->WinCount, 0);
    EXPECT_FALSE(WinStreakEndlessAdapter::WinStreakIsActive());
    // The pause lasts 15 minutes; one second more and the new streak is active with its claims
    // cleared.
    scene.world.AdvanceClock(15 * 60 + 1);
    EXPECT_TRUE(WinStreakEndlessAdapter::WinStreakIsActive());
    EXPECT_FALSE(streak->IsRewardClaimed(2)) << "the next streak gives anew";
}

TEST(WinStreakStrip, ShowsTheStepsAroundTheWinCount) {
    // Ten steps of fifty are shown. After 20 wins they begin five below, at 15; 4 wins are held at
    // the first step, and 48 at 41, so that the last one shown is 50.
    EXPECT_EQ(WinStreakStrip::StartLevelAfterWin(4, 50, 10), 1);
    EXPECT_EQ(WinStreakStrip::StartLevelAfterWin(20, 50, 10), 15);
    EXPECT_EQ(WinStreakStrip::StartLevelAfterWin(48, 50, 10), 41);
    EXPECT_EQ(WinStreakStrip::StartLevelBeforeLoss(5, 50, 7), 5);
    EXPECT_EQ(WinStreakStrip::StartLevelBeforeLoss(49, 50, 7), 46);
}

using WinStreak = HomePlayer;

TEST_F(WinStreak, GivesEachGiftOnceAndTheLastOneEndsIt) {
    Open(10, {"remote WinstreakSystemActive true"});
    Run("2");
    Press("HomeWinStreakButton");
    Run("6");
    Press("CloseButton");
    const int last = WinStreakTypeProperties::All().front().LevelCount;
    // One checkpoint for each level of the streak earns all its gifts before a single one is
    // claimed.
    for (int i = 0; i < last; ++i) player.Send("checkpoint");
    EXPECT_EQ(player.CountRaised("COMPLETE"), last);
    Press("HomeWinStreakButton");
    Run("8");
    // Killed with everything unclaimed, so the loop below also shows that the gifts outlast a
    // restart.
    player.Send("kill");
    Begin();
    const int before = Money();
    int money = 0;
    for (const WinStreakGiftData& step : WinStreakTypeProperties::All().front().GiftList) {
        // It is offered by itself as well.
        if (Shows("HomeWinStreakButton")) Press("HomeWinStreakButton");
        Run("5");
        ClaimGiftBox();
        // The gift of the last step is also pressed after it was claimed. The sum checked below
        // would show a second payment.
        if (step.GiftLevelIndex == last) Press("StreakGiftButton" + std::to_string(last));
        Press("CloseButton");
        Run("1");
        for (const GiftsInfo& gift : step.GiftList)
            money += gift.GiftType == WinStreakGiftTypes::GOLD ? gift.GiftAmount : 0;
        EXPECT_EQ(Money(), before + money) << step.GiftLevelIndex;
    }
    EXPECT_FALSE(Shows("HomeWinStreakButton")) << "a pause follows";
}

TEST_F(WinStreak, GoesOnUntilThePlayerLooksAway) {
    Open(10, {"remote WinstreakSystemActive true"});
    Run("2");
    Press("HomeWinStreakButton");
    Run("1");
    const int last = WinStreakTypeProperties::All().front().LevelCount;
    // 260000 seconds are about 72 hours, well past the 48 of the window, and they pass with the
    // panel open.
    player.Send("advance 260000");
    Run("0.1");
    // Press fails if the button is gone, so this checks that the panel still works after the end.
    // Closing it is what ends the streak.
    Press("StreakGiftButton" + std::to_string(last));
    Run("6");
    Press("CloseButton");
    Run("1");
    EXPECT_FALSE(Shows("HomeWinStreakButton"));
}

}  // namespace

}  // namespace game
