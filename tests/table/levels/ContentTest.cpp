/*
 * Checks the shipped tables and balance lists against the rules the game relies on. Tables are
 * tested as they are, with one flaw each, and after merging with remote ones, and a bot plays the
 * first table to its end. The balance lists are read from the assets for each bucket and checked
 * for order, gaps and agreement with the checkpoints and tables. The expectations depend on the
 * content, so editing a list or table can break them.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <set>

#include "bot/Game.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/AssetPaths.h"
#include "engine/Files.h"
#include "engine/Random.h"
#include "engine/RecordJson.h"
#include "engine/World.h"
#include "table/board/coins/CoinBalances.h"
#include "table/board/slots/OpenSlotBalance.h"
#include "table/levels/LevelUpActivationSCO.h"
#include "table/levels/LoadDefaultLevels.h"
#include "table/levels/LoadRemoteLevels.h"
#include "table/levels/TableRules.h"

namespace game {
namespace {

// Each number must be a key in the balance files that are read below.
constexpr int kBuckets[]{0, 3, 4, 5, 6};

template <class List>
List Read(const std::string& name, int bucket) {
    // A file that is missing makes value() throw, and an unknown bucket makes at() throw. The test
    // then fails instead of passing on an empty list.
    const auto text = ReadFile(std::string(ASSETS_DIR) + "/balances/" + name + ".json");
    return FromJson<List>(Json::parse(text.value()).at(std::to_string(bucket)));
}

// Returns a copy, so that a test can change its table without touching the shipped one. An unknown
// index is reported as a failure, but the caller goes on with an empty table.
TableRemoteData Table(int index) {
    for (const TableRemoteData& table : LoadDefaultLevels::AllLevels().TableDatas) {
        if (table.TableIndex == index) return table;
    }
    ADD_FAILURE() << "no table " << index;
    return {};
}

TEST(Content, EveryTableCanBePlayed) {
    // A set keeps each count once, so a size of 1 means that the tables agree.
    std::set<std::size_t> targetCounts;
    for (const TableRemoteData& table : LoadDefaultLevels::AllLevels().TableDatas) {
        EXPECT_EQ(FindTableFault(table), "");
        targetCounts.insert(table.LevelTablePropertiesRemote.TargetList.size());
    }
    EXPECT_EQ(targetCounts.size(), 1u) << "races count on the same number of targets everywhere";
    // Called only for the failure they report if one of these tables is missing.
    Table(0);
    Table(1);
}

// A field name that the message must contain, and a function that breaks this field. The lambdas
// capture nothing and so convert to a plain function pointer.
struct Flaw {
    const char* field;
    void (*spoil)(TableRemoteData&);
};

TEST(Content, AnUnsoundTableIsNamedWithItsField) {
    const Flaw flaws[]{
        {"SlotCount", [](TableRemoteData& table) { table.SlotCount = 12; }},
        {"SlotInitialValues",
         [](TableRemoteData& table) { table.LevelTablePropertiesRemote.SlotInitialValues.pop_back(); }},
        {"TargetList", [](TableRemoteData& table) { table.LevelTablePropertiesRemote.TargetList.clear(); }},
        {"targetNumberValue",
         [](TableRemoteData& table) { table.LevelTablePropertiesRemote.TargetList[0].targetNumberValue = 1; }},
        {"coinUsageType",
         [](TableRemoteData& table) {
             table.LevelTablePropertiesRemote.SlotInitialValues[0].PlacedCoinsOnSlot = {
                 {0, 2, CoinUsageType::KeyCoin, "", 0, 0}};
         }},
        {"PlacedCoinsOnSlot",
         [](TableRemoteData& table) {
             // One coin more than the ten of a full slot.
             table.LevelTablePropertiesRemote.SlotInitialValues[0].PlacedCoinsOnSlot = {
                 {0, 11, CoinUsageType::InGameCoin, "", 0, 0}};
         }},
        {"MaxHighBoundForDealSystem", [](TableRemoteData& table) { table.BalanceData.MaxHighBoundForDealSystem = 0; }},
    };
    for (const Flaw& flaw : flaws) {
        // A new copy for each flaw, so that the message can't come from the one before.
        TableRemoteData table = Table(1);
        flaw.spoil(table);
        const std::string fault = FindTableFault(table);
        EXPECT_TRUE(fault.starts_with("table 1: ")) << fault;
        EXPECT_NE(fault.find(flaw.field), std::string::npos) << fault;
    }
}

TEST(Content, RemoteTablesReplaceAddOrAreRefused) {
    RemoteConfigData config;
    config.RemoteAllTables = std::make_shared<RemoteTables>(LoadDefaultLevels::Load());
    const std::size_t shipped = config.RemoteAllTables->TableDatas.size();
    // One table for each outcome: a known index replaces, the new index 40 is appended, and a
    // table with too few slots is refused.
    TableRemoteData changed = Table(2), added = Table(2), spoiled = Table(3);
    changed.BalanceData.LevelEndMinReward = 777;
    added.TableIndex = 40;
    spoiled.SlotCount = 3;
    const RemoteTables remote{{changed, added, spoiled}};
    LoadRemoteLevels::Load(&remote, config);
    const auto& tables = config.RemoteAllTables->TableDatas;
    // Only the added table raises the count. The refused one must not remove the shipped table
    // with its index either.
    ASSERT_EQ(tables.size(), shipped + 1);
    EXPECT_EQ(tables.back().TableIndex, 40);
    for (const TableRemoteData& table : tables) {
        EXPECT_NE(table.SlotCount, 3);
        if (table.TableIndex == 2) {
            EXPECT_EQ(table.BalanceData.LevelEndMinReward, 777);
        }
    }
}

TEST(Content, ACarefulPlayerFinishesTheFirstTable) {
    World world;
    const bot::Content content(6);
    for (int seed = 1; seed <= 3; ++seed) {
        // Seeded before each game, so that a failure can be repeated with the seed in its message.
        Random::Seed(seed);
        EXPECT_TRUE(bot::Game(content).PlayTable().isFinished) << "seed " << seed;
    }
}

class BucketContent : public ::testing::TestWithParam<int> {};
INSTANTIATE_TEST_SUITE_P(All, BucketContent, ::testing::ValuesIn(kBuckets));

TEST(Content, PlayersWithoutAnExperimentPlayTheControlLists) {
    // A fetch without lists answers with those of the control bucket, so others would change from start to start.
    for (const auto& entry : std::filesystem::directory_iterator(std::string(ASSETS_DIR) + "/balances")) {
        const auto lists = Json::parse(ReadFile(entry.path()).value());
        // The bucket of a config that was never fetched may have a number other than 0, but its
        // lists must equal those under "0". JSON values are compared by content.
        EXPECT_EQ(lists.at(std::to_string(RemoteConfigData().CheckPointBucket)), lists.at("0")) << entry.path();
    }
}

TEST_P(BucketContent, CheckpointsRiseAndRepeat) {
    LevelUpActivationSCO list;
    list.LevelUpPointsList = Read<std::vector<LevelUpPoints>>("CheckPoints", GetParam());
    list.Execute();
    const auto& points = list.GetFlatList();
    ASSERT_GE(list.LoopStartPointForStagesIndex, 0);
    // The part after the start is what repeats. If the start were the last point, that part would
    // be empty.
    EXPECT_LT(list.LoopStartPointForStagesIndex + 1, static_cast<int>(points.size()))
        << "something has to follow the loop's start";
    // Pairs compare the coin number first and the points second, so (30, 5) comes before (31, 2).
    // The comparison is strict, so a duplicate fails as well.
    for (std::size_t i = 1; i < points.size(); ++i)
        EXPECT_LT(std::pair(points[i - 1].CoinNumber, points[i - 1].PointNumber),
                  std::pair(points[i].CoinNumber, points[i].PointNumber));
}

template <class Row>
void CheckSpecialCoins(const std::string& name, int bucket) {
    const auto rows = Read<std::vector<Row>>(name, bucket);
    LevelUpActivationSCO list;
    list.LevelUpPointsList = Read<std::vector<LevelUpPoints>>("CheckPoints", bucket);
    list.Execute();
    // Stays 0 until the first row with a share above 0 is found. Stages count from 1, so 0 can't
    // be mistaken for one.
    int firstStage = 0;
    for (std::size_t i = 0; i < rows.size(); ++i) {
        EXPECT_EQ(rows[i].Stage, static_cast<int>(i) + 1) << name << ": a missing stage would read the last row";
        if (firstStage == 0 && rows[i].PercentageOfCoinDeal > 0) firstStage = rows[i].Stage;
        // Only row types with this field get the check; for the others the branch is not compiled.
        if constexpr (requires { rows[i].MaxIceCounter; }) {
            EXPECT_GE(rows[i].MaxIceCounter, 3);
        }
    }
    // The coins appear in the stage after their checkpoint, so the one before firstStage is looked
    // up. Coins dealt from stage 1 on would ask for stage 0, which has no checkpoint, and fail
    // here.
    const auto unlocking = list.GetSpesificStageItem(firstStage - 1);
    ASSERT_TRUE(unlocking) << name;
    EXPECT_TRUE(unlocking->IsRealCheckPoint) << name << " must begin with a real checkpoint";
}

TEST_P(BucketContent, SpecialCoinsBeginWithARealCheckpoint) {
    CheckSpecialCoins<HiddenCoinBalance>("HiddenCoins", GetParam());
    CheckSpecialCoins<RainbowCoinBalance>("RainbowCoins", GetParam());
    CheckSpecialCoins<StickedCoinBalance>("StickedCoins", GetParam());
    CheckSpecialCoins<IcedCoinBalance>("IcedCoins", GetParam());
}

TEST_P(BucketContent, SlotPricesCoverTheirTables) {
    OpenSlotBalance balance{Read<std::vector<OpenSlotData>>("OpenSlots", GetParam())};
    for (int table = 1; table <= 5; ++table) {
        const auto* rows = balance.GetSlotDataListByTable(table);
        // Ends the test before a table without prices is dereferenced, both in the loop and in the
        // comparison after it.
        ASSERT_TRUE(rows) << "table " << table;
        for (const OpenSlotBalanceData& row : *rows) {
            // Slot numbers in the price list count from 1, so the highest one allowed equals
            // SlotCount.
            EXPECT_GE(row.SlotNumber, 1);
            EXPECT_LE(row.SlotNumber, Table(table).SlotCount);
        }
    }
    EXPECT_GE(balance.GetSlotDataListByTable(5)->size(), balance.GetSlotDataListByTable(4)->size());
}

}  // namespace
}  // namespace game
