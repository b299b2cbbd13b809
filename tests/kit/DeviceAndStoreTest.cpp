/*
 * Checks what depends on the device and on the store's review service: the quality chosen by
 * memory and corrected by the measured frame rate, and the review offered after a new coin.
 * MeasuredQuality and Play each build a scene with its services, let time pass in small frames and
 * return the outcome, which the tests compare.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/events/GameEvents.h"
#include "kit/IARManager.h"
#include "kit/quality/QualityController.h"
#include "services/Review.h"
#include "services/Services.h"

namespace game {
namespace {

using Quality = QualityController::QualityTypes;

TEST(QualityTest, TheMemoryDecidesWithStrictLimits) {
    struct Case {
        int megabytes;
        Quality quality;
    };
    // The cases stand in pairs on both sides of each limit: high needs more than 5222, medium more
    // than 3481 and low more than 2560.
    for (auto [megabytes, quality] :
         {Case{5223, Quality::HIGH}, Case{5222, Quality::MEDIUM}, Case{3482, Quality::MEDIUM}, Case{3481, Quality::LOW},
          Case{2561, Quality::LOW}, Case{2560, Quality::VERYLOW}})
        EXPECT_EQ(QualityController::QualityOfMemory(megabytes), quality) << megabytes;
}

/// The first run of a device with 3 gigabytes that draws so many frames a second.
Quality MeasuredQuality(float framesPerSecond) {
    CoreScene scene;
    services::Services services({.isHeadless = true});
    // By memory alone, 3000 is LOW, so a lower result has to come from the frame rate.
    services.device.memoryMegabytes = 3000;
    auto& controller = GameObject::Create("Quality").Add<QualityController>();
    for (float time = 0; time < 40; time += 1 / framesPerSecond) scene.world.Frame(1 / framesPerSecond);
    const QualityData& saved = GlobalVariables::GameData->QualityData;
    // The cleared flag and the saved result keep later runs from measuring again.
    EXPECT_FALSE(saved.IsFirstInstall);
    EXPECT_EQ(saved.IsVeryLowQuality, controller.ActiveQuality == Quality::VERYLOW);
    return controller.ActiveQuality;
}

TEST(QualityTest, AWeakDeviceIsMeasuredOnce) {
    EXPECT_EQ(MeasuredQuality(19), Quality::VERYLOW);
    EXPECT_EQ(MeasuredQuality(21), Quality::LOW);
}

// Counts the calls and answers each within the call itself. The review info is null even on
// success, as the counts are all that matters here.
struct CountingStore : services::Review {
    int requests = 0, launches = 0;
    bool refuses = false;

    void RequestReviewFlow(
        std::function<void(services::ReviewErrorCode, std::shared_ptr<services::ReviewInfo>)> answered) override {
        ++requests;
        answered(refuses ? services::ReviewErrorCode::ErrorRequestingFlow : services::ReviewErrorCode::NoError,
                 nullptr);
    }
    void LaunchReviewFlow(std::shared_ptr<services::ReviewInfo>,
                          std::function<void(services::ReviewErrorCode)> answered) override {
        ++launches;
        answered(services::ReviewErrorCode::NoError);
    }
};

/// Opens a coin after some seconds of play and waits for what follows.
CountingStore Play(float seconds, int coinIndex, bool refuses = false) {
    CoreScene scene;
    services::Services services({.isHeadless = true});
    auto owned = std::make_unique<CountingStore>();
    // The reference is taken before the ownership moves to the services, which live until the end
    // of Play. The return then copies the counts out.
    CountingStore& store = *owned;
    store.refuses = refuses;
    services.review = std::move(owned);
    GameObject::Create("IARManager").Add<IARManager>();
    auto run = [&scene](float time) {
        for (; time > 0; time -= 0.1f) scene.world.Frame(0.1f);
    };
    run(seconds);
    Raise(EventTypes::NEW_COIN_OPENED, NewCoinOpenedEventParameters{coinIndex});
    run(4);
    return store;
}

TEST(ReviewTest, IsOfferedForTheSixthCoinAfterHalfAMinute) {
    // Indexes start at 0, so 5 is the sixth coin. After 29 seconds it is enough; after 27 it
    // isn't, and the four seconds waited afterwards don't make up for it. The fifth coin brings
    // nothing even after a minute.
    EXPECT_EQ(Play(29, 5).launches, 1);
    EXPECT_EQ(Play(27, 5).requests, 0);
    EXPECT_EQ(Play(60, 4).requests, 0);
}

TEST(ReviewTest, ARefusedRequestLaunchesNothing) {
    CountingStore store = Play(40, 5, true);
    EXPECT_EQ(store.requests, 1);
    EXPECT_EQ(store.launches, 0);
}

}  // namespace
}  // namespace game
