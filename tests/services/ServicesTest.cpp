#include "services/Services.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <optional>

#include "engine/Files.h"
#include "engine/World.h"
#include "engine/render/Screen.h"
#include "services/Advertising.h"
#include "services/LocalScreen.h"
#include "services/Notifications.h"
#include "services/Store.h"

namespace services {
namespace {

struct Heard : AdvertisingListener, StoreListener {
    std::vector<std::string> events;
    // Makes OnPurchased throw after it has noted the event, as a game does that fails while
    // granting.
    bool failsToGrant = false;

    void OnAdLoaded(const AdInfo&) override { events.push_back("loaded"); }
    void OnAdLoadFailed(const std::string&) override { events.push_back("load failed"); }
    void OnAdDisplayed(const AdInfo&) override {
        // Puts the pause into the text, because it has to hold at the moment of the callback and
        // is gone by the time Run returns.
        events.push_back(engine::World::Current().IsPaused() ? "displayed over a paused game" : "displayed");
    }
    void OnAdDisplayFailed(const AdInfo&, const std::string&) override { events.push_back("display failed"); }
    void OnAdRewardReceived(const AdInfo&) override { events.push_back("reward"); }
    void OnAdHidden(const AdInfo&) override { events.push_back("hidden"); }

    void OnStoreInitialized() override { events.push_back("open"); }
    void OnStoreInitializeFailed(const std::string&, const std::string&) override { events.push_back("closed"); }
    bool OnPurchased(const StoreProduct& product) override {
        events.push_back("bought " + product.id);
        if (failsToGrant) throw std::runtime_error("nothing was granted");
        return true;
    }
    void OnPurchaseFailed(const StoreProduct& product, PurchaseFailure) override {
        events.push_back("refused " + product.id);
    }
};

class ServicesTest : public testing::Test {
protected:
    void SetUp() override {
        std::filesystem::remove_all(_folder);
        // The folder is emptied and set before Services is built, so that no test meets what
        // another one kept.
        engine::SetDataFolder(_folder);
        services.emplace(Services::Options{.isHeadless = true});
    }
    void TearDown() override { std::filesystem::remove_all(_folder); }

    std::vector<std::string> Run(float seconds) {
        // Goes in steps of a tenth, as callbacks come from Frame. Events that aren't wanted are
        // dropped by ignoring the result.
        for (; seconds > 0; seconds -= 0.1f) services->Frame(0.1f);
        return std::exchange(heard.events, {});
    }
    void OpenStore() {
        services->store->Initialize({{.id = "gems"}, {.id = "forever", .isConsumable = false}}, &heard);
    }
    // emplace destroys the old services before it builds the new ones. Listeners and the opened
    // store are gone with them and must be set up again; the files stay.
    void StartAgain() { services.emplace(Services::Options{.isHeadless = true}); }

    using Events = std::vector<std::string>;
    // The process number keeps tests that run at the same time out of each other's folder.
    std::filesystem::path _folder =
        std::filesystem::path(testing::TempDir()) / ("services-" + std::to_string(getpid()));
    engine::World world;
    std::optional<Services> services;
    Heard heard;
};

TEST_F(ServicesTest, AVideoPausesTheGameThenRewardsAndCloses) {
    services->ads->SetListener(AdFormat::Rewarded, &heard);
    services->ads->Load(AdFormat::Rewarded);
    EXPECT_FALSE(services->ads->IsReady(AdFormat::Rewarded));
    EXPECT_EQ(Run(1), Events{"loaded"});
    services->ads->Show(AdFormat::Rewarded, "Rent");
    // Show itself reports nothing; the events come with the following frames.
    EXPECT_TRUE(heard.events.empty());
    EXPECT_EQ(Run(3), (Events{"displayed over a paused game", "reward", "hidden"}));
    EXPECT_FALSE(world.IsPaused());
    // A video is used up by showing it, and the next one has to be loaded first.
    EXPECT_FALSE(services->ads->IsReady(AdFormat::Rewarded));
}

TEST_F(ServicesTest, AVideoThatIsLeftEarlyGivesNoReward) {
    services->SetAnswer("ads", "cancel");
    services->ads->SetListener(AdFormat::Rewarded, &heard);
    services->ads->Load(AdFormat::Rewarded);
    Run(1);
    services->ads->Show(AdFormat::Rewarded, "Rent");
    EXPECT_EQ(Run(3), (Events{"displayed over a paused game", "hidden"}));
}

TEST_F(ServicesTest, TheGameStandsStillAsLongAsAnythingHoldsIt) {
    services->ads->SetListener(AdFormat::Rewarded, &heard);
    // Two holders, the phone and the video, let go in either order. If the phone wakes first, the
    // video still holds the game; if the video ends first, the phone does. The game may go on when
    // both have let go, and the extra Pause(false) of the first round must do no harm.
    for (const bool isPhoneAwakeFirst : {true, false}) {
        services->ads->Load(AdFormat::Rewarded);
        Run(1);
        services->ads->Show(AdFormat::Rewarded, "Rent");
        Run(0.3f);
        world.Pause(true);
        if (isPhoneAwakeFirst) world.Pause(false);
        EXPECT_TRUE(world.IsPaused()) << "the video still shows";
        Run(2);
        EXPECT_EQ(world.IsPaused(), !isPhoneAwakeFirst);
        world.Pause(false);
        EXPECT_FALSE(world.IsPaused());
    }
}

TEST_F(ServicesTest, AQuestionStopsTheGame) {
    // With a screen the question waits for a tap instead of being answered by itself.
    services.emplace(Services::Options{.isHeadless = false});
    services->notifications->AskPermission([](bool) {});
    Run(1);
    EXPECT_TRUE(world.IsPaused());
    // The middle of the width and 36 percent of the height: 500, 720 on a screen of 1000 by 2000.
    const engine::vec2 firstAnswer = engine::Screen::Size() * engine::vec2(0.5f, 0.36f);
    EXPECT_TRUE(services->screen->Tap(firstAnswer));
    EXPECT_FALSE(world.IsPaused());
    EXPECT_TRUE(services->notifications->HasPermission());
}

TEST_F(ServicesTest, APurchaseIsAnsweredOnceAndItsReceiptStays) {
    OpenStore();
    Run(1);
    services->store->Buy("forever");
    EXPECT_EQ(Run(2), Events{"bought forever"});
    StartAgain();
    OpenStore();
    // The purchase was granted, so the next start reports the opening alone, while the receipt is
    // still there.
    EXPECT_EQ(Run(2), Events{"open"});
    EXPECT_TRUE(services->store->Find("forever")->hasReceipt);
    EXPECT_FALSE(services->store->Find("gems")->hasReceipt);
}

TEST_F(ServicesTest, APurchaseThatWasNotGrantedComesAgain) {
    OpenStore();
    Run(1);
    heard.failsToGrant = true;
    services->store->Buy("gems");
    EXPECT_EQ(Run(1), Events{"bought gems"});
    heard.failsToGrant = false;
    StartAgain();
    OpenStore();
    // The first grant threw, so the store offers the purchase again after the next start. This
    // time it is accepted, and the third start stays silent.
    EXPECT_EQ(Run(2), (Events{"open", "bought gems"}));
    StartAgain();
    OpenStore();
    EXPECT_EQ(Run(2), Events{"open"});
}

TEST_F(ServicesTest, NotificationsOutliveTheGameAndAreDeliveredInTime) {
    world.UseManualClock(engine::DateTime::Of(2025, 3, 30, 12));
    int id =
        services->notifications->Schedule({.title = "Full Lives!", .fireTime = engine::Time::Now().AddSeconds(60)});
    StartAgain();
    ASSERT_EQ(services->notifications->List().size(), 1u);
    EXPECT_EQ(services->notifications->List()[0].id, id);
    std::string received;
    // Set after the second start, as a listener of the first services would have gone with them.
    services->notifications->SetReceivedListener([&received](const Notification& one) { received += one.title; });
    Run(3);
    EXPECT_EQ(received, "");
    world.AdvanceClock(60);
    Run(3);
    EXPECT_EQ(received, "Full Lives!");
}

}  // namespace
}  // namespace services
