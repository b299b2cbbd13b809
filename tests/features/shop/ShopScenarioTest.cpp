/*
 * Plays the shop through the whole game: commands go to a Player as text, and its state, popup and
 * buttons come back as JSON. Remote values and preferences are sent before the start that has to
 * see them, and a "run" gives the game time to act before the state is read. Between two starts,
 * "quit" or "kill" ends the game, so what was bought has to come from what was saved or from the
 * store. The fixture holds the steps that the tests share.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>

#include "playtest/Player.h"

namespace {

using Json = nlohmann::json;

class Shop : public ::testing::Test {
protected:
    // Called by the tests instead of from SetUp, so that they can first send remote values,
    // preferences and the clock. The seed makes the play repeatable.
    void Begin() {
        player.Send("seed 3");
        player.Send("tutorial done");
        ASSERT_TRUE(player.Send("start")["ok"]);
        player.Send("run 1");
    }
    // Each press is a check as well: a button that doesn't take it fails the test under its name.
    // The run lets the popup or the purchase that follows come through.
    void Press(const std::string& name) {
        EXPECT_EQ(player.Send("press " + name)["taken"], true) << name;
        player.Send("run 1");
    }
    // A button counts as shown if the player's list names it. CloseShopButton, for example, is
    // missing from the list while the store is at work.
    bool IsShown(const std::string& button) {
        const Json buttons = player.Send("buttons")["buttons"];
        return std::ranges::any_of(buttons, [&](const Json& one) { return one == button; });
    }
    Json State() { return player.Send("state"); }
    int Money() { return State()["money"]; }
    /// Leaves the store as it is after a payment whose product the game never took.
    void Pay(const std::string& product, const std::string& transaction) {
        // The file is replaced as a whole: no receipts are left, and one undelivered product waits
        // under its transaction. The callers end the game first and start it afterwards, so that
        // the new game finds the file.
        const Json store{{"receipts", Json::object()},
                         {"undelivered", {{"com.yarvgames.dunmerel." + product, transaction}}}};
        std::ofstream(player.Home() + "/store.json") << store;
    }

    playtest::Player player;
};

TEST_F(Shop, APaymentIsGrantedOnceWheneverTheProcessDies) {
    Begin();
    const int before = Money();
    // Each grant is counted from the money at the beginning, not from the row before. Three times
    // 1500 therefore means a single grant, although "first" is delivered again in the third row;
    // "second" is a new transaction and makes it 1500 + 1500 = 3000.
    const struct {
        const char* payment;
        int granted;
        const char* why;
    } deaths[] = {{"first", 1500, "it died before the grant"},
                  {"", 1500, "it died right after the grant"},
                  {"first", 1500, "it died before the store heard of the grant"},
                  {"second", 3000, "who pays again gets it again"}};
    for (const auto& death : deaths) {
        player.Send("kill");
        // A row without a payment leaves the store's file as the last game left it.
        if (*death.payment) Pay("coinpack2", death.payment);
        ASSERT_TRUE(player.Send("start")["ok"]);
        player.Send("run 1");
        EXPECT_EQ(Money(), before + death.granted) << death.why;
    }
}

TEST_F(Shop, WithoutMoneyForASlotThePlayerFindsCoins) {
    Begin();
    player.Send("money 10");
    player.Send("run 1");
    int locked = 0;
    while (State()["slots"][locked]["type"] != "SlotLocked") ++locked;
    player.Send("tap slot " + std::to_string(locked));
    player.Send("run 1");
    ASSERT_EQ(State()["popup"], "Shop");
    Press("Buy_coinpack1");
    // 310 is the 10 from before plus the 300 of the pack, so the tap on the slot has taken
    // nothing.
    EXPECT_EQ(Money(), 310);
    EXPECT_EQ(player.CountRaised("PURCHASE_SUCCEED"), 1);
    Press("CloseShopButton");
    EXPECT_EQ(State()["popup"], nullptr);
    // A second way into the same shop, besides a slot that costs too much.
    Press("Money");
    EXPECT_TRUE(IsShown("Buy_coinpack1"));
}

TEST_F(Shop, ARefusedPaymentCostsAndBringsNothing) {
    Begin();
    const int before = Money();
    Press("ShopButton");
    // The shop is opened once, before the loop. Closing the failure popup has to lead back to it,
    // or the second round would find no button to buy with.
    for (const char* answer : {"fail", "cancel"}) {
        player.Send(std::string("service store ") + answer);
        Press("Buy_noadsv2");
        EXPECT_EQ(State()["popup"], "IapFailUI");
        Press("PurchaseFailedButton");
    }
    // With no answer at all, the shop has to end the wait by itself and give its buttons back.
    player.Send("service store silent");
    Press("Buy_noadsv2");
    EXPECT_FALSE(IsShown("CloseShopButton")) << "the store is at work";
    player.Send("run 30");
    EXPECT_TRUE(IsShown("CloseShopButton")) << "a store that never answers locks nobody out";
    EXPECT_TRUE(IsShown("Buy_noadsv2"));
    EXPECT_EQ(Money(), before);
}

TEST_F(Shop, AGameWithoutAdsStaysBought) {
    Begin();
    Press("ShopButton");
    // This bundle contains no-ads, so noadsv2 goes away and the bundle gives way to mega_pack_v5,
    // its counterpart for owners.
    Press("Buy_mega_pack_v4");
    EXPECT_FALSE(IsShown("Buy_noadsv2"));
    EXPECT_TRUE(IsShown("Buy_mega_pack_v5")) << "what it contained besides is still sold";
    player.Send("quit");
    // With the store failing, the game has to know of the purchase from its own saved data.
    player.Send("service store fail");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 1");
    Press("ShopButton");
    EXPECT_FALSE(IsShown("Buy_noadsv2")) << "also while the store can't be reached";
}

TEST_F(Shop, AGameWithoutAdsComesAgainWithItsPayment) {
    Begin();
    player.Send("kill");
    // The same transaction is delivered twice, and the preference is reset before each start.
    // Coins would be granted once for it, but a lasting purchase has to be given again.
    for (int delivery = 0; delivery < 2; ++delivery) {
        Pay("noadsv2", "once");
        player.Send("pref Qvt_Version 0");
        ASSERT_TRUE(player.Send("start")["ok"]);
        player.Send("run 1");
        player.Send("kill");
    }
    // The last start gets no help from the store, so it shows what the second delivery has saved.
    player.Send("service store fail");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 1");
    Press("ShopButton");
    EXPECT_FALSE(IsShown("Buy_noadsv2")) << "the preferences had lost it";
}

TEST_F(Shop, TheStarterBundleIsOfferedUntilItIsBought) {
    player.Send("remote StarterBundleType 1");
    player.Send("remote ShopLandingAfterInter 1/6");
    player.Send("pref MaxReachedCoinNumber 9");
    player.Send(R"(remote InterstitialAdsSetup {"MaxIdleTimer":10,"CoinOfferMaxTimer":900,)"
                R"("PassedTimeAfterLastAdShowLimit":900,"RequiredTargetForShowInterstitial":6,)"
                R"("RequiredMergeCountAfterAdShowInterstitial":[6],"RequiredTimePassAfterLastAdShow":[900]})");
    Begin();
    player.Send("run 4");
    ASSERT_EQ(State()["popup"], "StarterBundleUI");
    Press("CloseButton");
    player.Send("run 16");
    ASSERT_EQ(State()["popup"], "StarterBundleUI") << "again after the first advertisement";
    Press("CloseButton");
    // Nothing is pressed to open this popup: it waited behind the bundle and comes up when that
    // closes.
    EXPECT_EQ(State()["popup"], "RemoveAdsUI") << "who has seen one may want to see no more";
    // Sent while the game still runs, but meant for the next start, where the same two popups
    // follow each other without an advertisement.
    player.Send("remote ShopLandingAtNewSession true");
    player.Send("quit");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 4");
    ASSERT_EQ(State()["popup"], "StarterBundleUI");
    Press("CloseButton");
    EXPECT_EQ(State()["popup"], "RemoveAdsUI") << "one after the other";
    player.Send("quit");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 4");
    const int before = Money();
    Press("Buy_starter_bundle1_pack3");
    EXPECT_EQ(Money(), before + 2000);
    // Closing the bundle would bring up RemoveAdsUI here, as before. Buying it takes away the
    // reason for that offer.
    EXPECT_EQ(State()["popup"], nullptr) << "the pack holds a game without ads, too";
    player.Send("quit");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 4");
    // With the bundle sold and the advertisements gone, the landing of a new session falls back to
    // the shop itself.
    EXPECT_EQ(State()["popup"], "Shop") << "what is left to offer";
}

TEST_F(Shop, WhoOwnsAGameWithoutAdsIsOfferedBundlesWithoutThat) {
    Begin();
    Press("ShopButton");
    Press("Buy_noadsv2");
    player.Send("quit");
    // Sent after the purchase, so the bundle is offered for the first time to a player who owns
    // no-ads. The third pack is then pack3v2, which brings 3000 coins instead of 2000.
    player.Send("remote StarterBundleType 1");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 4");
    ASSERT_EQ(State()["popup"], "StarterBundleUI");
    EXPECT_FALSE(IsShown("Buy_starter_bundle1_pack3"));
    const int before = Money();
    Press("Buy_starter_bundle1_pack3v2");
    EXPECT_EQ(Money(), before + 3000);
    EXPECT_EQ(State()["popup"], nullptr);
}

TEST_F(Shop, AfterSomeInterstitialsTheShopShowsWaysOut) {
    player.Send("remote ShopLandingAfterInter 1/2/9");
    player.Send("pref MaxReachedCoinNumber 9");
    player.Send(R"(remote InterstitialAdsSetup {"MaxIdleTimer":10,"RequiredTargetForShowInterstitial":6})");
    Begin();
    // Each run of 16 is to bring one interstitial. The first two are in the list 1/2/9 and lead to
    // different popups; the third is not.
    player.Send("run 16");
    EXPECT_EQ(State()["popup"], "RemoveAdsUI");
    Press("CloseButton");
    player.Send("run 16");
    EXPECT_EQ(State()["popup"], "Shop");
    Press("CloseShopButton");
    player.Send("run 16");
    EXPECT_EQ(State()["popup"], nullptr) << "the third isn't in the list";
}

TEST_F(Shop, EachHotDealIsSoldOnce) {
    player.Send("clock 2025-03-03T12:00:00");  // a Monday
    player.Send("remote HotDealsType 1");
    Begin();
    player.Send("run 3");
    ASSERT_EQ(State()["popup"], "HotDeal1Pack1UI");
    // Declining doesn't withdraw the deal: HotDealsButton still leads to it until it is bought.
    Press("NoThanksButton");
    Press("HotDealsButton");
    Press("Buy_hotdeal1_pack1");
    EXPECT_EQ(State()["popup"], nullptr);
    EXPECT_FALSE(IsShown("HotDealsButton"));
    // Ends the game, lets whole days of 86400 seconds pass, and starts again. Starting from noon
    // keeps the visits well away from midnight, where the deals change.
    const auto comeBackAfter = [&](int days) {
        player.Send("quit");
        player.Send("advance " + std::to_string(days * 86400));
        ASSERT_TRUE(player.Send("start")["ok"]);
        player.Send("run 4");
    };
    // Two weeks later it is Monday the 17th, the time of the first deal again, which is sold. Two
    // days on, Wednesday the 19th brings the second deal. Five more lead to Monday the 24th, and
    // having offered another deal in between makes the first available again.
    comeBackAfter(14);
    EXPECT_EQ(State()["popup"], nullptr) << "no other deal has been offered since";
    EXPECT_FALSE(IsShown("HotDealsButton"));
    comeBackAfter(2);
    EXPECT_EQ(State()["popup"], "HotDeal1Pack2UI");
    comeBackAfter(5);
    EXPECT_EQ(State()["popup"], "HotDeal1Pack1UI") << "all may come again";
}

TEST_F(Shop, ADiscountLastsADay) {
    player.Send("remote NoAdsDiscountType 3");
    player.Send("remote ShopLandingAtNewSession true");
    // Two stored days and the start on the 3rd make three login days, the day on which discount
    // type 3 begins its first offer.
    player.Send("pref LoginDays \"2025-03-01,2025-03-02\"");
    player.Send("clock 2025-03-03T12:00:00");
    Begin();
    player.Send("run 3");
    EXPECT_EQ(State()["popup"], "RemoveAdsLimitedOfferUI");
    // The day passes while the popup is open, and nothing is pressed: the offer has to close by
    // itself.
    player.Send("advance 86400");
    player.Send("run 5");
    EXPECT_EQ(State()["popup"], nullptr);
}

TEST_F(Shop, NothingIsOfferedOverARace) {
    player.Send("remote ShopLandingAtNewSession true");
    Begin();
    // Opened before the landing of the new session comes up. The landing has to be dropped, not
    // put off: once the race panel is closed, nothing may follow it.
    player.Send("open RaceStartPanel");
    player.Send("run 1");
    ASSERT_EQ(State()["popup"], "RaceStartPanel");
    player.Send("run 3");
    Press("NoThanksButton");
    EXPECT_EQ(State()["popup"], nullptr);
}

}  // namespace
