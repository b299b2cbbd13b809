/*
 * Plays whole games through text commands and checks when interstitials break in and what a
 * rewarded video pays. Begin prepares the data folder and starts the game; OfferCoins goes on from
 * there until coins are offered. The tests then choose how the ad service answers, let game time
 * run and look at the state, the buttons and the events. Order matters: settings go in before the
 * start, and each look at the events uses them up.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "playtest/Player.h"

namespace {

using Json = nlohmann::json;

class AdvertisingScenario : public testing::Test {
protected:
    /// Interstitials are due after `idle` seconds without a touch and after `limit` seconds; coins are offered every second.
    void Begin(int idle, int limit) {
        // The commands down to "start" only prepare, so the game finds all of it when it starts.
        // The second run at the end already counts as idle time.
        player.Send("seed 3");
        player.Send("tutorial done");
        player.Send("pref MaxReachedCoinNumber 9");
        player.Send("remote InterstitialAdsSetup " + Json{{"MaxIdleTimer", idle},
                                                          {"CoinOfferMaxTimer", 1},
                                                          {"PassedTimeAfterLastAdShowLimit", limit},
                                                          {"RequiredTargetForShowInterstitial", 6},
                                                          {"RequiredMergeCountAfterAdShowInterstitial", {6}},
                                                          {"RequiredTimePassAfterLastAdShow", {120}}}
                                                         .dump());
        ASSERT_TRUE(player.Send("start")["ok"]);
        player.Send("run 1");
    }
    // Limits of 900 seconds keep interstitials out of the way. Slot 0 begins with six coins and
    // gets one more from slot 1, which makes the seven that the tests count on. The final Count
    // also empties the event list, so later counts begin after the offer.
    void OfferCoins() {
        Begin(900, 900);
        player.Send("run 1");
        player.Send("lastopened 7");
        ASSERT_TRUE(player.Send("board [[0,6,6,6,6,6],[1,2,6],[0,1],[2,2]]")["ok"]);
        player.Send("run 1");
        player.Send("tap slot 1");
        player.Send("run 0.4");
        player.Send("tap slot 0");
        player.Send("run 2.5");
        ASSERT_EQ(Count("EXTRA_COIN_OFFERED"), 1);
    }
    std::size_t CoinsOfSlot(int slot) { return player.Send("state")["slots"][slot]["coins"].size(); }
    bool IsOffered() {
        const Json buttons = player.Send("buttons")["buttons"];
        return std::ranges::find(buttons, Json("FreeAdButton")) != buttons.end();
    }
    // Asking for events empties the list, whatever their names. A second Count right after the
    // first gives 0, even for another event.
    int Count(const std::string& name) {
        const Json events = player.Send("events")["events"];
        return static_cast<int>(
            std::ranges::count_if(events, [&](const Json& event) { return event["event"] == name; }));
    }

    playtest::Player player;
};

// Without the tap, 1 + 7 + 7 = 15 idle seconds would have passed the limit of 10. With it only 7
// have gone by at the first look and 11 at the second.
TEST_F(AdvertisingScenario, AnIdlePlayerGetsABreakThatEnds) {
    Begin(10, 900);
    player.Send("run 7");
    player.Send("tap slot 0");
    player.Send("run 7");
    EXPECT_EQ(player.Send("state")["popup"], nullptr) << "the touch began the time anew";
    player.Send("run 4");
    EXPECT_EQ(player.Send("state")["popup"], "BeforeInterstitialShowPanel");
    player.Send("run 4");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 1);
    EXPECT_EQ(player.Send("state")["popup"], nullptr);
    EXPECT_EQ(player.Send("press DealButton")["taken"], true);
}

// INTERSTITIAL_SHOWED is expected even though the service stays silent. Of the 17 seconds since
// the start 10 are idle time, and the rest must be enough for the break to close.
TEST_F(AdvertisingScenario, ABreakWithoutAdvertisingEndsToo) {
    Begin(10, 900);
    player.Send("service ads silent");
    player.Send("run 16");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 1);
    EXPECT_EQ(player.Send("state")["popup"], nullptr);
}

TEST_F(AdvertisingScenario, AFailedInterstitialWaitsBeforeTheNext) {
    // Sent before the start, so the answer holds from the first frame.
    player.Send("service ads fail");
    Begin(10, 900);
    player.Send("run 15");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 1);
    // Each Count covers only its own stretch: the second attempt comes more than 15 and at most 25
    // seconds after the first count.
    player.Send("run 15");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 0);
    player.Send("run 10");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 1);
}

// Begin isn't used here because it would fill in all the limits. Only the idle time is given: 8
// seconds are too few, 16 are enough.
TEST_F(AdvertisingScenario, RemoteValuesThatNameOnlySomeLimitsFloodNobody) {
    player.Send("seed 3");
    player.Send("tutorial done");
    player.Send("pref MaxReachedCoinNumber 9");
    player.Send(R"(remote InterstitialAdsSetup {"MaxIdleTimer":10})");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 8");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 0);
    player.Send("run 8");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 1);

    // The folder outlives the process, so the remote value still holds in the second run. Only the
    // preference changes, and the same 16 seconds now bring no interstitial.
    player.Send("quit");
    player.Send("pref MaxReachedCoinNumber 5");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 16");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 0) << "beginners stay protected";
}

// The 31 seconds since the start are well past both limits of 5 and 10, so an unpaid game would be
// due for an interstitial.
TEST_F(AdvertisingScenario, WhoeverPaidAgainstAdvertisingSeesNone) {
    player.Send("service store silent");
    player.Send("pref Qvt_Version 1");
    Begin(5, 10);
    player.Send("run 30");
    EXPECT_EQ(Count("INTERSTITIAL_SHOWED"), 0);
}

TEST_F(AdvertisingScenario, ThePrivacyButtonIsThereWhereItIsAsked) {
    // "remote" changes one key at a time, so the setup that Begin writes afterwards leaves this
    // one in place.
    player.Send("remote GDPRActive true");
    Begin(900, 900);
    player.Send("press SettingsButton");
    player.Send("run 1");
    EXPECT_EQ(player.Send("press PrivacyButton")["taken"], true);
}

TEST_F(AdvertisingScenario, AWatchedBoosterIsThereWhateverHappens) {
    player.Send("remote RVCapLimitForRent 5");
    const auto askForRent = [&] {
        player.Send("money 0");
        player.Send("booster RENT 0");
        player.Send("run 1");
        player.Send("tap slot 9");
        player.Send("run 1.5");
        // A missing button answers without "taken"; value() then gives false and the check fails
        // with a clear result. A failed ASSERT leaves only the lambda, not the test.
        ASSERT_EQ(player.Send("press BuyBoosterWithVideoButton").value("taken", false), true);
    };
    const auto rents = [&] { return player.Send("state")["boosters"]["RENT"]; };
    Begin(900, 900);
    askForRent();
    while (Count("REWARDED_AD_RECEIVED") == 0) player.Send("frames 1");
    // Stepping by single frames puts the kill right behind the frame that raised the reward, with
    // no later frame to save it.
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    EXPECT_EQ(rents(), 1) << "the process died in the moment of the reward";

    player.Send("run 1");
    player.Send("service ads late");
    askForRent();
    // The video is still on its way while these presses lead to the restart, and a second between
    // them lets each panel appear.
    for (const char* button : {"CloseButton", "SettingsButton", "RestartButton", "ConfirmButton", "ConfirmButton"}) {
        ASSERT_EQ(player.Send(std::string("press ") + button).value("taken", false), true) << button;
        player.Send("run 1");
    }
    player.Send("run 30");
    EXPECT_EQ(Count("RESTART"), 1);
    EXPECT_EQ(rents(), 1) << "the video came after the restart";
}

// The video adds three coins to the seven. The second press follows at once and must not bring a
// second reward.
TEST_F(AdvertisingScenario, AWatchedVideoTurnsOfferedCoinsReal) {
    OfferCoins();
    ASSERT_EQ(CoinsOfSlot(0), 7u);
    EXPECT_EQ(player.Send("press FreeAdButton")["taken"], true);
    player.Send("press FreeAdButton");
    player.Send("run 4");
    EXPECT_EQ(CoinsOfSlot(0), 10u);
    EXPECT_FALSE(IsOffered());
    EXPECT_EQ(Count("REWARDED_AD_RECEIVED"), 1);
}

TEST_F(AdvertisingScenario, APhoneThatSleepsDuringTheVideoWakesToIt) {
    OfferCoins();
    player.Send("press FreeAdButton");
    player.Send("run 0.2");
    player.Send("pause");
    player.Send("resume");
    EXPECT_EQ(player.Send("press DealButton")["taken"], false) << "the video still covers the game";
    player.Send("run 2");
    EXPECT_EQ(CoinsOfSlot(0), 10u);
    EXPECT_EQ(player.Send("press DealButton")["taken"], true);
}

// The offer is still there 15 seconds after OfferCoins and gone after 21. It leaves without
// EXTRA_COIN_OFFER_REMOVED, and the slot keeps its seven coins.
TEST_F(AdvertisingScenario, AnOfferGoesByItselfAndWhenTheVideoIsLeftEarly) {
    OfferCoins();
    player.Send("run 15");
    EXPECT_TRUE(IsOffered());
    player.Send("run 6");
    EXPECT_FALSE(IsOffered());
    EXPECT_EQ(Count("EXTRA_COIN_OFFER_REMOVED"), 0);
    EXPECT_EQ(CoinsOfSlot(0), 7u);
}

TEST_F(AdvertisingScenario, AVideoThatIsLeftEarlyTakesTheOfferAway) {
    OfferCoins();
    player.Send("service ads cancel");
    player.Send("press FreeAdButton");
    player.Send("run 4");
    EXPECT_FALSE(IsOffered());
    EXPECT_EQ(CoinsOfSlot(0), 7u);
}

// Seven coins after the new start mean that the move made before the video was kept and that the
// unfinished video paid nothing.
TEST_F(AdvertisingScenario, AGameKilledDuringTheVideoGoesOnAsItStood) {
    OfferCoins();
    player.Send("press FreeAdButton");
    player.Send("run 0.2");
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 1");
    EXPECT_EQ(CoinsOfSlot(0), 7u);
    EXPECT_EQ(player.Send("press DealButton")["taken"], true);
}

// After 9 + 3 = 12 seconds the offer must still stand, and the second press has to pay as usual: 7
// + 3 = 10.
TEST_F(AdvertisingScenario, AVideoThatNeverComesStopsNothing) {
    OfferCoins();
    player.Send("service ads silent");
    player.Send("press FreeAdButton");
    player.Send("run 9");
    player.Send("service ads ready");
    player.Send("run 3");
    EXPECT_TRUE(IsOffered());
    player.Send("press FreeAdButton");
    player.Send("run 4");
    EXPECT_EQ(CoinsOfSlot(0), 10u);
}

// The taps on slot 0 take the offer away while the video is still due. The three coins must come
// all the same.
TEST_F(AdvertisingScenario, WhoeverWatchesALateVideoIsPaidWithoutTheOffer) {
    OfferCoins();
    player.Send("service ads late");
    player.Send("press FreeAdButton");
    player.Send("run 1");
    player.Send("tap slot 0");
    player.Send("run 1");
    player.Send("tap slot 0");
    EXPECT_FALSE(IsOffered());
    player.Send("run 26");
    EXPECT_EQ(CoinsOfSlot(0), 10u);
}

}  // namespace
