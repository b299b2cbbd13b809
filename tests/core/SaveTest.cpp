/*
 * Exercises saving and loading, from single records up to a process killed in the middle of its
 * work. Some tests write with DataManager::Save and read back with ReadGameData; others call
 * Start, whose controller loads what lies in the folder and then saves in turn to GameData and
 * BackupGameData. Tests that alter a file they have just saved call Saving::Finish first, so that
 * no pending write follows their change. Different player levels tell which save was read.
 */
#include <gtest/gtest.h>
#include <signal.h>
#include <sys/wait.h>

#include <fstream>

#include "core/CoreScene.h"
#include "core/DataManager.h"
#include "core/SaveLoadController.h"

namespace game {
namespace {

// Turns a record into JSON text, so that whole records can be compared without an equality
// operator, and a mismatch shows up readably.
template <class T>
std::string Text(const T& record) {
    std::string json;
    WriteJson(json, record);
    return json;
}

GameData PlayedData() {
    GameData data{CameraValues()};
    data.Player.Level = 12;
    data.Player.HammerUnLocked = true;
    data.Player.SetCurrentLevelValuesVirtual(FullLevel());
    // The getter gives access to the table stored in the player one line above, so the order
    // matters. The amount is negative and has a fraction, to cover both in the round trip.
    data.Player.GetCurrentLevelValuesVirtual()->CurrentMoneyAmount = -12.75f;
    data.IAPPlayerDataList.push_back(
        {"a.product", IAPProductType::hotdeal1_pack3, StoreProductType::NonConsumable, 19.99f});
    return data;
}

void Overwrite(const std::filesystem::path& path, std::size_t from, std::string_view bytes) {
    // Opening for both reading and writing keeps the old content, so the bytes are replaced in
    // place and the rest of the file stays. The file must exist already.
    std::fstream file(path, std::ios::in | std::ios::out | std::ios::binary);
    file.seekp(static_cast<std::streamoff>(from));
    file << bytes;
}

// Adding the controller is what loads the game, so a test must have its files in place before it
// calls this.
SaveLoadController& Start() { return GameObject::Create("SaveLoadController").Add<SaveLoadController>(); }

TEST(Save, EverythingComesBack) {
    OwnDataFolder folder;
    GameData data = PlayedData();
    DataManager::Save(data, "GameData");
    EXPECT_EQ(Text(ReadGameData("GameData")), Text(data));
}

TEST(Save, BytesBehindTheContentAreIgnored) {
    OwnDataFolder folder;
    DataManager::Save(PlayedData(), "GameData");
    Saving::Finish();
    std::ofstream(folder.path / "GameData.yarv", std::ios::app) << "the tail of a longer one";
    EXPECT_EQ(ReadGameData("GameData").Player.Level, 12);
}

// Missing fields get values of their own, not those of a new game: a fresh start has 210 in the
// piggy bank and a CameraMoveMin of 10, while an old save without these fields gets 0 for both.
// The unknown field added below must be skipped without harm.
TEST(Save, FieldsThatAnOldSaveLacksTakeTheirOldSavesDefaults) {
    Json old = ToJson(PlayedData());
    for (const char* field : {"ReleaseVersion", "PiggyBankMoneyAmount"}) old.erase(field);
    old["Settings"].erase("CameraMoveMin");
    old["Player"].erase("CheckPointStage");
    Json& level = old["Player"]["SlotVirtuals"]["1"];
    level.erase("CurrentTableSlotCount");
    level.erase("StartMoneyAmount");
    level["Slots"][0].erase("IcedCoinMoveCounts");
    level["AFieldOfYesterday"] = 5;

    auto data = FromJson<GameData>(old);
    EXPECT_EQ(data.ReleaseVersion, "V1.1.0_31");
    EXPECT_EQ(data.PiggyBankMoneyAmount, 0);
    EXPECT_EQ(data.Settings.CameraMoveMin, 0);
    EXPECT_EQ(data.Player.CheckPointStage, 1);
    EXPECT_EQ(data.Player.Level, 12);
    const auto& record = *data.Player.GetCurrentLevelValuesVirtual();
    EXPECT_EQ(record.CurrentTableSlotCount, 15);
    EXPECT_EQ(record.StartMoneyAmount, 0);
    EXPECT_TRUE(record.Slots[0].IcedCoinMoveCounts.empty());
}

TEST(Save, AFirstStartMakesFreshDataAndAMainFile) {
    CoreScene scene;
    Start();
    EXPECT_EQ(GlobalVariables::GameData->PiggyBankMoneyAmount, 210);
    EXPECT_EQ(GlobalVariables::GameData->Settings.CameraMoveMin, 10);
    EXPECT_TRUE(DataManager::FileExists("GameData"));
    // The first save goes to the main file alone; the backup appears with a later save.
    EXPECT_FALSE(DataManager::FileExists("BackupGameData"));
    EXPECT_EQ(Preferences::GetInt("TotalSessionCount"), 2);
    EXPECT_EQ(Preferences::GetInt("OpenAppNewUser"), 1);
}

TEST(Save, DamagedOrUnplayableMainFilesGiveWayToTheBackup) {
    using Damage = void (*)(const std::filesystem::path&);
    // The first three break the bytes of the file: changed, cut short and emptied. The last two
    // write intact files with unusable content, so checking the bytes alone would not reject them.
    const Damage damages[] = {
        [](const std::filesystem::path& file) { Overwrite(file, 200, "???"); },
        [](const std::filesystem::path& file) { std::filesystem::resize_file(file, 1000); },
        [](const std::filesystem::path& file) { std::filesystem::resize_file(file, 0); },
        [](const std::filesystem::path&) { DataManager::Save(GameSettingsData(), "GameData"); },  // no player
        [](const std::filesystem::path&) {
            GameData data = PlayedData();
            // One slot now has one GUID fewer than it was saved with, which makes the table
            // unplayable although the file can be read.
            data.Player.GetCurrentLevelValuesVirtual()->Slots[3].GUIDList.pop_back();
            DataManager::Save(data, "GameData");
        },
    };
    for (Damage damage : damages) {
        CoreScene scene;
        GameData backup = PlayedData();
        backup.Player.Level = 11;
        DataManager::Save(backup, "BackupGameData");
        // Saved after the backup, so the main file would win if it were sound. Reading level 11
        // rather than 12 therefore proves that the damage was noticed.
        DataManager::Save(PlayedData(), "GameData");
        Saving::Finish();
        damage(scene.path / "GameData.yarv");
        Start();
        EXPECT_EQ(GlobalVariables::GameData->Player.Level, 11);
        EXPECT_TRUE(std::filesystem::exists(scene.path / "GameData.yarv.damaged1"));
    }
}

TEST(Save, TheLaterOfBothFilesIsReadAfterASuddenEnd) {
    CoreScene scene;
    GameData data = PlayedData();
    DataManager::Save(data, "GameData");
    Saving::Finish();
    data.Player.Level = 11;
    DataManager::Save(data, "BackupGameData");
    // Both saves are finished one after the other, so their order is certain. The backup's file
    // time is then set back a day: a loader that compared file times would pick level 12.
    Saving::Finish();
    // Players turn clocks forward and back.
    std::filesystem::last_write_time(scene.path / "BackupGameData.yarv",
                                     std::filesystem::file_time_type::clock::now() - std::chrono::hours(24));
    Start();
    EXPECT_EQ(GlobalVariables::GameData->Player.Level, 11);
}

// With neither file readable the game starts at level 1, but both files must be kept byte for byte
// under their new names, since the next saves reuse the old ones.
TEST(Save, UnreadableFilesAreKeptWhenTheGameBeginsAnew) {
    CoreScene scene;
    for (const char* name : {"GameData.yarv", "BackupGameData.yarv"})
        std::ofstream(scene.path / name) << "precious " << name;
    Start();
    EXPECT_EQ(GlobalVariables::GameData->Player.Level, 1);
    EXPECT_EQ(ReadFile(scene.path / "GameData.yarv.damaged1"), "precious GameData.yarv");
    EXPECT_EQ(ReadFile(scene.path / "BackupGameData.yarv.damaged1"), "precious BackupGameData.yarv");
}

TEST(Save, SavesInTurnInBothFilesAndGoesOnAfterAFailure) {
    CoreScene scene;
    Start();
    GlobalVariables::CurrentLevelData = std::make_shared<LevelValuesVirtual>(FullLevel());
    scene.Frame();  // what a first start notes is saved
    GlobalVariables::GameData->Player.Level = 2;
    // Start has written the main file, so the save that falls due within this time goes to the
    // backup and leaves level 1 in the main file.
    scene.Run(10.5f);
    EXPECT_EQ(ReadGameData("BackupGameData").Player.Level, 2);
    EXPECT_EQ(ReadGameData("GameData").Player.Level, 1);

    LevelValuesVirtual& level = *GlobalVariables::CurrentLevelData;
    const auto [money, number] = std::pair(level.CurrentMoneyAmount, level.LastOpenedCoinNumber);
    level.CurrentMoneyAmount += 100;
    level.LastOpenedCoinNumber += 2;
    // The reference taken above still points to the live table, so the restored values have to be
    // written into that same object.
    SaveLoadController::RestoreCurrentLevel();
    EXPECT_EQ(level.CurrentMoneyAmount, money);
    EXPECT_EQ(level.LastOpenedCoinNumber, number);

    // A folder in the way makes the second save fail.
    std::filesystem::create_directories(scene.path / "GameData.yarv.new");
    GlobalVariables::GameData->Player.Level = 3;
    // Set while the save is blocked; the value must still reach the disk once saving works again.
    Preferences::SetInt("paid", 1);
    scene.Run(10);
    EXPECT_EQ(ReadGameData("GameData").Player.Level, 1);
    std::filesystem::remove(scene.path / "GameData.yarv.new");
    GlobalVariables::GameData->Player.Level = 4;
    // One save falls due in about ten seconds, as the earlier runs show, so twenty give both files
    // their turn.
    scene.Run(20);
    EXPECT_EQ(ReadGameData("BackupGameData").Player.Level, 4);
    EXPECT_EQ(ReadGameData("GameData").Player.Level, 4);
    Preferences::Reload();
    EXPECT_EQ(Preferences::GetInt("paid"), 1);
}

TEST(Save, ATableThatIsBeingPreparedDoesNotEraseTheSavedOne) {
    CoreScene scene;
    auto& saves = Start();
    GlobalVariables::CurrentLevelData = std::make_shared<LevelValuesVirtual>(FullLevel());
    saves.SaveForGood();
    scene.Frame();
    // Without a current table the next save has nothing to store for it, and must keep the 15
    // slots saved before.
    GlobalVariables::CurrentLevelData = nullptr;
    saves.SaveForGood();
    scene.Frame();
    EXPECT_EQ(ReadGameData("GameData").Player.GetCurrentLevelValuesVirtual()->Slots.size(), 15);
}

TEST(Save, PauseSavesUnlessAFullResetIsUnderWay) {
    CoreScene scene;
    Start();
    GlobalVariables::GameData->Player.Level = 7;
    GlobalVariables::IsABReset = true;
    scene.world.Pause(true);
    // Resuming in between makes the second pause a new one. No frame runs before the file is read,
    // so a pause has to save at once.
    scene.world.Pause(false);
    GlobalVariables::IsABReset = false;
    EXPECT_EQ(ReadGameData("GameData").Player.Level, 1);
    scene.world.Pause(true);
    EXPECT_EQ(ReadGameData("GameData").Player.Level, 7);
}

TEST(Save, ADamagedUnfinishedSaveLeavesTheGameAsItWas) {
    OwnDataFolder folder;
    DataManager::Save(PlayedData(), "GameData");
    Saving::Finish();
    // An empty file, one of five bytes and one longer than eight cover different lengths of
    // garbage.
    for (std::string_view damaged : {"", "short", "eightbyt and more"}) {
        std::ofstream(folder.path / "Unfinished.save") << damaged;
        // Setting the folder again stands for a new start, which finds the leftover, discards it
        // and keeps the good save.
        SetDataFolder(folder.path);
        EXPECT_EQ(ReadGameData("GameData").Player.Level, 12);
        EXPECT_FALSE(std::filesystem::exists(folder.path / "Unfinished.save"));
    }
}

/// Saves records and preferences together, again and again, telling through the pipe which saves are surely on the disk.
[[noreturn]] void SaveUntilKilled(int pipe) {
    GameData data = PlayedData();
    for (int i = 1;; ++i) {
        data.Player.Level = i;
        // The preference and the player's level carry the same number and are both set before the
        // frame ends, so the reader can tell whether one was saved without the other.
        Preferences::SetInt("saves", i);
        DataManager::Save(data, "GameData");
        Saving::EndFrame();
        // Just every third save is waited for and reported, so a kill can also strike while others
        // are still under way.
        if (i % 3 == 0) {
            Saving::Finish();
            // _exit ends the forked copy without running the test program's own cleanup.
            if (write(pipe, &i, sizeof i) != sizeof i) _exit(1);
        }
    }
}

TEST(Save, AKillAtAnyMomentLosesNothingThatWasFinishedAndTearsNothing) {
    OwnDataFolder folder;
    DataManager::Save(PlayedData(), "GameData");
    Saving::Finish();
    for (int round = 0; round < 40; ++round) {
        int ends[2];
        ASSERT_EQ(pipe(ends), 0);
        pid_t child = fork();
        if (child == 0) SaveUntilKilled(ends[1]);
        // The parent must give up its writing end, or the loop that drains the pipe would wait
        // forever instead of seeing its end.
        close(ends[1]);
        int finished = 0;
        // Waits for the first report, which comes with save 3. From then on the folder holds
        // numbers of this round and not of the one before.
        ASSERT_EQ(read(ends[0], &finished, sizeof finished), static_cast<ssize_t>(sizeof finished));
        // The delay grows from 0 to 39 * 197 = 7683 microseconds, so the kills hit different
        // moments of a save.
        usleep(static_cast<useconds_t>(round * 197));
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);
        // Reports may still lie in the pipe. At its end read returns 0 and leaves the last number
        // in place.
        while (read(ends[0], &finished, sizeof finished) > 0) {
        }
        close(ends[0]);

        SetDataFolder(folder.path);
        Preferences::Reload();
        // Later saves may have reached the disk unreported, so the number may be higher than the
        // last report, but not lower.
        ASSERT_GE(Preferences::GetInt("saves"), finished) << "round " << round;
        ASSERT_EQ(ReadGameData("GameData").Player.Level, Preferences::GetInt("saves")) << "round " << round;
    }
}

}  // namespace
}  // namespace game
