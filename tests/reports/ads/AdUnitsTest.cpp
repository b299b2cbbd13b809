/*
 * Checks how a full-screen ad unit copes with ads that fail to load or never answer. The services
 * are given fixed answers, and Run moves them and the world on in steps of a tenth of a second.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "reports/ads/FullScreenAdUnit.h"
#include "services/Services.h"

namespace game {
namespace {

struct Unit : FullScreenAdUnit {
    Unit() : FullScreenAdUnit(services::AdFormat::Rewarded) {}
    // The base class goes first and keeps its own handling; the override only adds the time.
    void OnAdLoadFailed(const std::string& errorCode) override {
        FullScreenAdUnit::OnAdLoadFailed(errorCode);
        failures.push_back(Time::SinceStart());
    }
    std::vector<double> failures;
};

class AdUnitsTest : public testing::Test {
protected:
    // A paused world stands still while the services go on, so an ad can still end the pause.
    void Run(float seconds) {
        for (; seconds > 0; seconds -= 0.1f) {
            services.Frame(0.1f);
            if (!scene.world.IsPaused()) scene.world.Frame(0.1f);
        }
    }

    CoreScene scene;
    services::Services services{{.isHeadless = true}};
    Unit& unit = GameObject::Create("Unit").Add<Unit>();
};

// The eight failures leave seven gaps: 2, 4, 8, 16, 32, 64 and 64 seconds. The last 4 seconds are
// slack.
TEST_F(AdUnitsTest, FailedLoadsAreRepeatedEverMoreSeldom) {
    services.SetAnswer("ads", "none");
    unit.Initialize();
    Run(2 + 4 + 8 + 16 + 32 + 64 + 64 + 4);
    ASSERT_EQ(unit.failures.size(), 8u);
    double expected = 2;
    for (std::size_t i = 1; i < unit.failures.size(); ++i, expected = std::min(expected * 2, 64.0))
        EXPECT_NEAR(unit.failures[i] - unit.failures[i - 1], expected, 0.5);
}

// The silent ad still counts as showing after 5 seconds and is given up by the 11th.
TEST_F(AdUnitsTest, SilenceIsNotForEver) {
    unit.Initialize();
    Run(1);
    ASSERT_TRUE(unit.IsReady());
    services.SetAnswer("ads", "silent");
    EXPECT_TRUE(unit.Show("Rent"));
    EXPECT_FALSE(unit.Show("Rent")) << "one at a time";
    Run(5);
    EXPECT_TRUE(unit.IsShowing());
    services.SetAnswer("ads", "ready");
    Run(6);
    EXPECT_TRUE(unit.IsReady());
}

}  // namespace
}  // namespace game
