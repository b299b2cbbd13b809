/*
 * Checks the table of remote values: its keys must be unique, and a fresh object must hold the
 * built-in values. Both tests need nothing but a default-made RemoteConfigData.
 */
#include "core/remote/RemoteConfigData.h"

#include <gtest/gtest.h>

#include <set>

namespace game {
namespace {

TEST(RemoteConfigData, NoTwoValuesShareAKey) {
    RemoteConfigData data;
    std::set<std::string> keys;
    // The generic lambda accepts values of differing types. Inserting a known key reports false,
    // and the message then names that key.
    RemoteConfigData::VisitValues(data,
                                  [&keys](const char* key, auto&) { EXPECT_TRUE(keys.insert(key).second) << key; });
    EXPECT_TRUE(keys.contains("HomePageActiveKey"));
    // This value sits inside ChallengeModeHeartSetup, so finding its key shows that nested setups
    // are visited too.
    EXPECT_TRUE(keys.contains("CModeHeartRefillPeriod"));
}

TEST(RemoteConfigData, StartsWithTheBuiltInValues) {
    RemoteConfigData data;
    EXPECT_EQ(data.CheckPointBucket, 6);
    EXPECT_FALSE(data.HomePageActive);
    EXPECT_EQ(data.InterstitialAdsSetup.RequiredTimePassAfterLastAdShow, std::vector<float>(8, 120));
    EXPECT_EQ(data.ZazEzuzSetup.OfferNewRaceDelayInSeconds, 900);
    EXPECT_EQ(data.RVCapForSessionsData.GetRvCapLimitBySessionNumber(2)->RVCap, 7);
    EXPECT_EQ(data.RVCapForSessionsData.GetRvCapLimitBySessionNumber(7), nullptr);
    EXPECT_EQ(data.ChallengeModeHeartSetup.CModeHeartRefillPeriod, 1800);
}

}  // namespace
}  // namespace game
