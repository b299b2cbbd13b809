/*
 * Feeds remote values through the whole path, from a file through the services and
 * FirebaseRemoteController into the RemoteConfigData that the game reads. Fetch writes the file,
 * builds a small world with the controllers concerned, runs it past the fetch and returns the
 * record. The tests cover conversion, refusal of bad values, repeated application and failure.
 */
#include "engine/Saving.h"
#include "start/FirebaseRemoteController.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "core/remote/RemoteTables.h"
#include "engine/Files.h"
#include "engine/Preferences.h"
#include "services/Services.h"
#include "table/board/coins/BalanceControllers.h"
#include "table/levels/BalancesController.h"

namespace game {
namespace {

/// The remote configuration alone, without the rest of the start.
class FirebaseRemoteControllerTest : public testing::Test {
protected:
    void SetUp() override {
        _folder = std::filesystem::path(testing::TempDir()) / ("remote-configuration-" + std::to_string(getpid()));
        std::filesystem::remove_all(_folder);
        engine::SetDataFolder(_folder);
        // Preferences and the global record outlive a test, so both are reset once the new folder
        // is set.
        engine::Preferences::Reload();
        GlobalVariables::FirebaseRemoteConfigData = nullptr;
    }
    void TearDown() override {
        // Comes before the removal, while the folder it writes to still exists.
        engine::Saving::Now();
        std::filesystem::remove_all(_folder);
    }

    /// What the game has after a start with these remote values.
    const RemoteConfigData& Fetch(const std::string& remoteValues, const std::string& answer = "ready") {
        engine::WriteFile(_folder / "remote-config.json", remoteValues);
        _world.emplace();
        _services.emplace(services::Services::Options{.isHeadless = true});
        _services->SetAnswer("remote", answer);
        // The balance controllers are added ahead of the remote controller, which has values to
        // hand to them.
        GameObject::Create("Remote", nullptr, [](GameObject& object) {
            object.Add<HiddenCoinBalanceController>();
            object.Add<BalancesController>();
            object.Add<FirebaseRemoteController>();
        });
        Run(1);
        // One frame goes by first so that the controller has started; the twenty after it are two
        // seconds for the answer to arrive and be applied.
        FirebaseRemoteController::Instance()->SetFetchTimeOut();
        Run(20);
        // This is the global record itself and no copy, so a test sees later changes through the
        // same reference.
        return *GlobalVariables::FirebaseRemoteConfigData;
    }
    void Run(int frames) {
        for (; frames > 0; --frames) {
            _services->Frame(0.1f);
            _world->Frame(0.1f);
        }
    }

    // Members are destroyed from the bottom up: the world with its objects goes first, while the
    // services still exist.
    std::filesystem::path _folder;
    std::optional<services::Services> _services;
    std::optional<engine::World> _world;
};

TEST_F(FirebaseRemoteControllerTest, RemoteValuesReachTheRecord) {
    // Numbers and truth values may come as text. 4294967301 is 2 to the power of 32 plus 5, and 5
    // is what remains in 32 bits. A table that names just Active replaces the whole built-in one,
    // so ActivationCheckPoint is 0 and not 11. Keys that weren't sent keep their built-in values.
    const RemoteConfigData& data =
        Fetch(R"({"HomePageActiveKey":"True", "HeartBuyPrice":"75", "RestartInterFrequency":2.5,
        "InGameUndoPrice":4294967301, "ZazEzuzSetup":{"Active":true}, "ABName":"B"})");
    EXPECT_TRUE(data.HomePageActive);
    EXPECT_EQ(data.HeartBuyPrice, 75);
    EXPECT_FLOAT_EQ(data.RestartInterFrequency, 2.5f);
    EXPECT_EQ(data.InGameUndoPrice, 5);
    EXPECT_EQ(data.ABName, "B");
    EXPECT_TRUE(data.ZazEzuzSetup.Active);
    EXPECT_EQ(data.ZazEzuzSetup.ActivationCheckPoint, 0);
    EXPECT_EQ(data.InGameHammerPrice, 90);
    EXPECT_EQ(data.RVCapLimitForSpin, 4);
}

TEST_F(FirebaseRemoteControllerTest, UnusableValuesLeaveThePreviousOnes) {
    // Covers broken JSON, wrong types, an empty list, zero or negative amounts and a limit far too
    // large. Each leaves the built-in value in place. RaceType is usable and comes last, which
    // shows that bad neighbours don't keep it out.
    const RemoteConfigData& data = Fetch(R"({"ZazEzuzSetup":"{broken", "InterstitialAdsSetup":{"MaxIdleTimer":"soon"},
        "RVCapForSessions":[], "HeartBuyPrice":"cheap", "CalendarActive":"maybe", "CModeHeartRefillPeriod":0,
        "CModeHeartCount":-3, "CheckPointStartMoney":-5, "BoostersStartAmount":-1, "BuyBoosterCount":0, "InGameHammerPrice":-90,
        "RVCapLimitForSpin":2000000000,
        "HiddenCoinBalance":"nothing", "TableLevelsData":"{\"TableDatas\":7}", "RaceType":2})");
    EXPECT_EQ(data.ZazEzuzSetup.ActivationCheckPoint, 11);
    EXPECT_EQ(data.InterstitialAdsSetup.MaxIdleTimer, 58);
    EXPECT_EQ(data.RVCapForSessionsData.RVCapDataList.size(), 6u);
    EXPECT_EQ(data.HeartBuyPrice, 50);
    EXPECT_TRUE(data.CalendarActive);
    EXPECT_EQ(data.ChallengeModeHeartSetup.CModeHeartRefillPeriod, 1800);
    EXPECT_EQ(data.ChallengeModeHeartSetup.CModeHeartCount, 5);
    EXPECT_EQ(data.CheckPointStartMoney, 300);
    EXPECT_EQ(data.BoostersStartAmount, 1);
    EXPECT_EQ(data.BuyBoosterCount, 3);
    EXPECT_EQ(data.InGameHammerPrice, 90);
    EXPECT_EQ(data.RVCapLimitForSpin, 4);
    EXPECT_FALSE(data.RemoteAllTables->TableDatas.empty());
    EXPECT_EQ(data.RaceType, 2);
}

TEST_F(FirebaseRemoteControllerTest, TablesAreThereOnceHoweverOftenValuesAreApplied) {
    const RemoteConfigData& data = Fetch("{}");
    std::size_t count = data.RemoteAllTables->TableDatas.size();
    // Applies the same values a second time; the count would grow if the tables were added to the
    // list instead of replacing it.
    FirebaseRemoteController::Instance()->SetRemoteConfigData(false);
    EXPECT_EQ(data.RemoteAllTables->TableDatas.size(), count);
    EXPECT_EQ(data.RemoteAllTables->TableDatas.front().BalanceData.StartMoneyAmount, 300);
    EXPECT_EQ(data.RemoteAllTables->TableDatas.front().BalanceData.StartDeleteCoinAfterLevelX, 13);
}

TEST_F(FirebaseRemoteControllerTest, RemoteBalancesChangeTheirRowsOnly) {
    // Rows are matched by Stage. Stage 1 exists and is changed in place, 999 doesn't and is added
    // at the end, and the row of stage 2 stays second.
    Fetch(R"({"CheckPointBucket":0, "HiddenCoinBalance":{"HiddenCoinBalances":[{"Stage":1,"MaxCoinGroupCountByDeal":9},
        {"Stage":999,"MaxCoinGroupCountByDeal":8}]}})");
    const auto& rows = HiddenCoinBalanceController::Instance()->BalanceSCO.CoinBalanceList;
    ASSERT_GT(rows.size(), 2u);
    EXPECT_EQ(rows.front().MaxCoinGroupCountByDeal, 9);
    EXPECT_EQ(rows.back().Stage, 999);
    EXPECT_EQ(rows[1].Stage, 2);
}

TEST_F(FirebaseRemoteControllerTest, ValuesCountEvenWhenTheyCannotBeKept) {
    // A folder in the place of the file makes writing it fail, and the fetched 75 must count all
    // the same.
    std::filesystem::create_directories(_folder / "remote-config-active.json");
    EXPECT_EQ(Fetch(R"({"HeartBuyPrice":75})").HeartBuyPrice, 75);
}

TEST_F(FirebaseRemoteControllerTest, AFailedFirstFetchKeepsTheDeviceOnTheBuiltInValues) {
    EXPECT_EQ(Fetch(R"({"HeartBuyPrice":1})", "fail").HeartBuyPrice, 50);
    // The choice is written to the preferences, so it holds beyond this start.
    EXPECT_EQ(engine::Preferences::GetInt(FirebaseRemoteController::PrefKeyAlwaysGiveDefaults), 1);
}

}  // namespace
}  // namespace game
