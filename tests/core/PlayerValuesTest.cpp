/*
 * Tests the player's counters, money and restart values, and the conversion of old money. The
 * functions under test work on GlobalVariables, which CoreScene sets up anew with fresh game data
 * and no current level. Tests that need money therefore create a level first.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/GetSetPlayerDataValues.h"
#include "features/migration/MigrationBetweenControls.h"

namespace game {
namespace {

using Values = GetSetPlayerDataValues;

TEST(PlayerValues, BoosterUsesAreCountedByKind) {
    CoreScene scene;
    int count = 0;
    for (auto type : {BoosterTypes::RENT, BoosterTypes::UNDO, BoosterTypes::FREE_MOVE, BoosterTypes::SHUFFLE,
                      BoosterTypes::REVERSE, BoosterTypes::TIME_FREEZE, BoosterTypes::HAMMER, BoosterTypes::SLOT_BUY}) {
        // The counts run from 1 for RENT to 8 for SLOT_BUY, so a wrong sum shows which kind was
        // mixed up. TIME_FREEZE gets 6 but reads back as 0.
        Values::SetBoosterUsedCount(type, ++count);
        EXPECT_EQ(Values::GetBoosterUsedCount(type), type == BoosterTypes::TIME_FREEZE ? 0 : count);
    }
    EXPECT_EQ(Values::GetBoosterUsedCount(static_cast<BoosterTypes>(20)), -1);
    EXPECT_EQ(Values::GetAllBoostersUsedCount(), 1 + 2 + 3 + 4 + 5 + 7);
    // This sum leaves out UNDO and REVERSE, and like the one above it also leaves out SLOT_BUY.
    EXPECT_EQ(Values::GetBoostersUsedCount(), 1 + 3 + 4 + 7);
}

TEST(PlayerValues, MoneyIsRoundedUp) {
    CoreScene scene;
    // Without a current level there is no money, rather than an error.
    EXPECT_EQ(Values::GetMoney(), 0);
    GlobalVariables::CurrentLevelData = std::make_shared<LevelValuesVirtual>();
    GlobalVariables::CurrentLevelData->CurrentMoneyAmount = 10.2f;
    EXPECT_EQ(Values::GetMoney(), 11);
}

TEST(PlayerValues, RestartsTakeLevelsAndStagesBack) {
    CoreScene scene;
    PlayerData& player = GlobalVariables::GameData->Player;
    // The values differ by source, so each check below tells which field was copied.
    player.Level = 30;
    player.CheckPointStage = player.CheckPointRealStage = 9;
    player.TableStartCheckPointStage = player.TableStartRealCheckPointStage = 4;
    player.TableStartLastReachedCheckPointRealStageIndex = 3;
    player.CheckPointLevel = 25;
    player.CheckPointLevelInTable = 6;
    player.CheckPointTableStartLevel = 20;

    Values::ReorganizePlayerValues(RestartType::RestartFromCheckpoint);
    EXPECT_EQ(player.Level, 25);
    EXPECT_EQ(player.LevelInTable, 6);
    // A restart from the checkpoint keeps the stage; one from the table's start takes back the
    // stage too.
    EXPECT_EQ(player.CheckPointStage, 9);
    Values::ReorganizePlayerValues(RestartType::RestartFromTableStart);
    EXPECT_EQ(player.Level, 20);
    EXPECT_EQ(player.LevelInTable, 1);
    EXPECT_EQ(player.CheckPointStage, 4);
    EXPECT_EQ(player.LastReachedCheckPointRealStageIndex, 3);
    player.TableStartLevel = 1;
    // Here the stages return to their beginning instead of the 4 and 3 stored for the table.
    Values::ReorganizePlayerValues(RestartType::None);
    EXPECT_EQ(player.CheckPointStage, 1);
    EXPECT_EQ(player.LastReachedCheckPointRealStageIndex, 0);
    EXPECT_THROW(Values::ReorganizePlayerValues(static_cast<RestartType>(9)), std::invalid_argument);
}

TEST(Migration, ConvertsTheMoneyOfOldPlayersOnce) {
    CoreScene scene;
    GlobalVariables::CurrentLevelData = std::make_shared<LevelValuesVirtual>();
    // A reference into the level, so it shows what the migration writes.
    float& money = GlobalVariables::CurrentLevelData->CurrentMoneyAmount;
    money = 1269;
    GameObject::Create("migration").Add<MigrationBetweenControls>();
    Raise(EventTypes::CHECKPOINT_MIGRATED);
    EXPECT_EQ(money, 1269) << "a new player has nothing to convert";
    // This key marks an old player.
    Preferences::SetInt("HasSkipItGivenFromStart", 1);
    Raise(EventTypes::CHECKPOINT_MIGRATED);
    // More than rounding alone gives: a tenth of 1269 is 126.9, which rounds to 130.
    EXPECT_EQ(money, 430);
    Raise(EventTypes::CHECKPOINT_MIGRATED);
    EXPECT_EQ(money, 430);
}

// A tenth of the money goes to the nearest ten: 1234 becomes 123.4 and then 120. A half goes to
// the even ten, so 1250 gives 120. The fraction of the tenth is ignored, so 1255.5 counts as 125
// and gives 120 as well.
TEST(Migration, RoundsToTens) {
    for (auto [before, after] : {std::pair{1234.0f, 120}, {1260.0f, 130}, {1250.0f, 120}, {1255.5f, 120}, {0.0f, 0}})
        EXPECT_EQ(MigrationBetweenControls::RoundOldMoneyToNearestTenForNewMoney(before), after) << before;
}

}  // namespace
}  // namespace game
