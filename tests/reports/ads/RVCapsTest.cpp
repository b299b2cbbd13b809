/*
 * Checks the daily caps on videos watched for a reward. A cap takes its limit from the remote
 * config, keeps its used count in the preferences and tells listeners about changes through the
 * event bus. The fixture gives each test a fresh config and a scene with that bus, and the caps
 * are added as components afterwards, because some tests have to change the config or the
 * preferences first. The last test adds the adaptive controller, which decides once a frame has
 * run whether the player belongs to the group with more videos.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/ads/RVCapAdaptiveController.h"
#include "reports/ads/RVCapControllers.h"

namespace game {
namespace {

struct Listener : Component {
    std::vector<std::pair<int, int>> counts;
    void OnCount(const RVCapEParams& count) { counts.emplace_back(count.RVCap, count.RVCount); }
};

class RVCapsTest : public testing::Test {
protected:
    RVCapsTest() {
        GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>();
        // The flag is global and outlives a test, so it is cleared here and again in the
        // destructor.
        GlobalVariables::RVSegmentedUser = false;
        GameObject::Create("GameEventManagerRVCap").Add<GameEventManagerRVCap>();
    }
    ~RVCapsTest() override { GlobalVariables::RVSegmentedUser = false; }

    template <class Cap>
    Cap& Add() {
        return GameObject::Create("Cap").Add<Cap>();
    }
    static RemoteConfigData& Remote() { return *GlobalVariables::FirebaseRemoteConfigData; }

    CoreScene scene;
};

// The eleventh claim finds nothing left: the used count stays at 10, yet listeners are told once
// more, with limit 10 and remainder 0.
TEST_F(RVCapsTest, ADayHasItsLimit) {
    auto& cap = Add<RVCapControllerForHeart>();
    auto& listener = GameObject::Create("Listener").Add<Listener>();
    Subscribe(RVCapEventTypes::HEART_RVCAP_COUNT_CHANGED, &listener, &Listener::OnCount);
    EXPECT_TRUE(cap.IsFull());
    for (int i = 0; i < 11; ++i) cap.ClaimReward();
    EXPECT_FALSE(cap.HasVideoLeft());
    EXPECT_EQ(cap.GetUsedCount(), 10);
    EXPECT_EQ(listener.counts.size(), 11u);
    EXPECT_EQ(listener.counts.back(), std::pair(10, 0));

    EXPECT_EQ(Add<RVCapControllerForHeart>().GetUsedCount(), 10) << "a new scene remembers";
    Raise(EventTypes::NewDay);
    EXPECT_TRUE(cap.IsFull());
    EXPECT_EQ(listener.counts.size(), 11u) << "a new day is quiet";
}

// Without a limit in force the stored 3 survives both a claim and a new day, and a video is still
// on offer.
TEST_F(RVCapsTest, AnInactiveCapNeitherCountsNorForgets) {
    Preferences::SetInt("RVCap_Revive_UsedCount", 3);
    auto& cap = Add<RVCapControllerForRevive>();
    cap.ClaimReward();
    Raise(EventTypes::NewDay);
    EXPECT_EQ(cap.GetUsedCount(), 3);
    EXPECT_TRUE(cap.HasVideoLeft());
}

// A limit of 2 with 5 already used gives 2 - 5 = -3 charges, and claiming does not lower that
// further. Listeners get the remainder cut off at 0.
TEST_F(RVCapsTest, ALoweredLimitReadsAsEmpty) {
    Remote().RVCapLimitForHeart = 2;
    Preferences::SetInt("RVCap_Heart_UsedCount", 5);
    auto& cap = Add<RVCapControllerForHeart>();
    auto& listener = GameObject::Create("Listener").Add<Listener>();
    Subscribe(RVCapEventTypes::HEART_RVCAP_COUNT_CHANGED, &listener, &Listener::OnCount);
    cap.ClaimReward();
    EXPECT_EQ(cap.GetCurrentCharges(), -3);
    EXPECT_EQ(listener.counts.back(), std::pair(2, 0));
}

TEST_F(RVCapsTest, FaithfulPlayersWhoNeverPaidGetMore) {
    struct Case {
        int purchases, days, stage, releaseDay, releaseStage;
        bool isReleased;
    };
    // Reaching either threshold is enough: 10 days meet day 10, and stage 70 meets stage 70 on the
    // first day. One purchase rules the player out, a release stage of -1 is met by nobody, and
    // with both thresholds at 0 even 99 days at stage 99 do not count.
    for (const Case& one : {Case{0, 10, 1, 10, 70, true}, Case{0, 9, 1, 10, 70, false}, Case{0, 0, 70, 10, 70, true},
                            Case{1, 10, 70, 10, 70, false}, Case{0, 0, 1, 10, 0, true}, Case{0, 99, 99, 0, 0, false},
                            Case{0, 0, 99, 10, -1, false}}) {
        SCOPED_TRACE(testing::Message() << one.days << " days, stage " << one.stage);
        GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>();
        GlobalVariables::RVSegmentedUser = false;
        Remote().RVCapReleaseAtDay = one.releaseDay;
        Remote().RVCapReleaseAtLevelup = one.releaseStage;
        GlobalVariables::GameData->Player.IAP_Count = one.purchases;
        GlobalVariables::GameData->Player.CheckPointRealStage = one.stage;
        const DateTime installed = Time::Now().AddDays(-one.days);
        char text[32];
        // The install date is stored as day, month and year, so 1 March 2025 reads 01.03.2025.
        std::snprintf(text, sizeof text, "%02d.%02d.%04d", installed.Day(), installed.Month(), installed.Year());
        Preferences::SetText("NewInstallDate", text);

        auto& shuffle = Add<RVCapControllerForShuffle>();
        auto& spin = Add<RVCapContollerForSpin>();
        Add<RVCapAdaptiveController>();
        scene.Frame();
        EXPECT_EQ(GlobalVariables::RVSegmentedUser, one.isReleased);
        // Only the shuffle depends on the group, going from 0 to 6, while the spin keeps its 4.
        EXPECT_EQ(shuffle.GetMaxCharges(), one.isReleased ? 6 : 0);
        EXPECT_EQ(spin.GetMaxCharges(), 4);
        // Every case needs caps of its own, so the old ones go before the next pass. The loop
        // walks a copy, because destroying roots may change the list it came from.
        for (GameObject* root : std::vector(scene.world.Roots()))
            if (root->Name() == "Cap") root->Destroy();
        scene.Frame();
    }
}

}  // namespace
}  // namespace game
