/*
 * Checks how hearts refill over time and how the limit of five treats a larger stock. Each case
 * stores a heart count and the time left to the next heart, creates a controller on top of them
 * and then moves the world's clock.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/remote/RemoteConfigData.h"
#include "services/Services.h"
#include "table/flow/HeartController.h"

namespace game {
namespace {

struct HeartsTest : testing::Test {
    HeartController& Begin(int amount, int secondsToNext = 1800) {
        GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>();
        // The preferences are written before the controller is added, so that it starts from these
        // values.
        Preferences::SetInt("HeartEndless_HeartAmount", amount);
        Preferences::SetFloat("HeartEndless_HeartRefilRemainingTime", static_cast<float>(secondsToNext));
        auto& hearts = GameObject::Create("Hearts").Add<HeartController>();
        scene.Frame();
        return hearts;
    }
    void StayAway(double seconds) {
        scene.world.Focus(false);
        scene.world.AdvanceClock(seconds);
        scene.world.Focus(true);
    }

    CoreScene scene;
    services::Services services{{.isHeadless = true}};
};

TEST_F(HeartsTest, TheyComeBackWhileThePlayerIsAway) {
    struct Case {
        int hearts, secondsToNext;
        double away;
        int heartsThen;
    };
    // The first heart comes after secondsToNext, each later one after 1800 seconds. From 2 hearts
    // with 600 seconds left, 2400 seconds give two more, at 600 and 2400. From 4 the second one is
    // cut at five, while 8 stay 8.
    for (const auto& [amount, secondsToNext, away, amountThen] :
         {Case{2, 600, 500, 2}, Case{2, 600, 2400, 4}, Case{0, 600, 6600, 4}, Case{4, 600, 4000, 5},
          Case{8, 1800, 2400, 8}, Case{0, 600, 1e10, 5}}) {
        HeartController& hearts = Begin(amount, secondsToNext);
        StayAway(away);
        EXPECT_EQ(hearts.currentHeartAmount, amountThen) << amount << " hearts, away for " << away;
        hearts.Object().Destroy();
        scene.Frame();
    }
}

TEST_F(HeartsTest, WhatWasWonBeyondFiveStays) {
    HeartController& hearts = Begin(8);
    EXPECT_EQ(hearts.GetMissingHeartAmount(), 0);
    hearts.ChangeCurrentHeartAmount(1, true, false);
    hearts.GiveEndlessHeartForXSecond(60);
    scene.world.AdvanceClock(61);
    scene.Frame();
    EXPECT_FALSE(hearts.isEndlessHeartActive);
    EXPECT_EQ(hearts.currentHeartAmount, 8);
    // 8 - 4 leaves 4, and 3 more stop at 5 instead of 7.
    hearts.ChangeCurrentHeartAmount(-4, false, false);
    hearts.ChangeCurrentHeartAmount(3, true, false);
    EXPECT_EQ(hearts.currentHeartAmount, 5);
}

}  // namespace
}  // namespace game
