/*
 * Loads the save tree at creation and writes it back periodically, to two files in turn. Loading
 * tries the later file, then the other, and ends with a new player when neither can be used.
 * Ordinary saves run through JoinSave, the handler registered in OnCreated, which writes the tree
 * and then copies three values of the table to the preferences, where RestoreCurrentLevel finds
 * them.
 */
#include "core/SaveLoadController.h"

#include <array>
#include "core/CurrentGame.h"

#include "core/DataManager.h"
#include "core/GlobalVariables.h"
#include "core/PlayerPrefManager.h"
#include "core/TimeConverter.h"

namespace game {

namespace {

// The three lists run in parallel, one entry per coin, so a difference in length makes the whole
// file unusable.
void CheckSlots(const std::vector<SlotVirtual>& slots) {
    for (const SlotVirtual& slot : slots)
        if (slot.PlacedCoinIndexes.size() != slot.CoinUsageTypes.size() ||
            slot.PlacedCoinIndexes.size() != slot.GUIDList.size())
            throw std::runtime_error("the coins of a slot don't match");
}

}  // namespace

// What it finds wrong is thrown, which makes LoadGameData turn to the next file.
GameData ReadGameData(const std::string& fileName) {
    Json json = DataManager::LoadJson(fileName);
    if (!json.contains("Player")) throw std::runtime_error("there is no player");
    auto data = engine::FromJson<GameData>(json);
    if (const LevelValuesVirtual* level = data.Player.GetCurrentLevelValuesVirtual()) {
        if (level->Slots.empty()) throw std::runtime_error("the table has no slots");
        for (const auto* slots : {&level->Slots, &level->SlotInitialDatas, &level->SlotInitialDatasForCheckpoint})
            CheckSlots(*slots);
    }
    return data;
}

void SaveLoadController::OnCreated() {
    GlobalVariables::GameData = LoadGameData();
    GlobalVariables::IsFirstTimeOpen = true;
    Saving::OnSave([this] { JoinSave(); });
    CallLater(SavingPeriod, [this] { PeriodicSaving(); });
}

std::shared_ptr<GameData> SaveLoadController::LoadGameData() {
    // A process that died may have left the backup as the later one of the two.
    std::array files{kMainFile, kBackupFile};
    if (DataManager::NumberOf(kBackupFile) > DataManager::NumberOf(kMainFile)) std::swap(files[0], files[1]);
    for (const char* fileName : files) {
        // Counted for each file tried, so a start that has to go on to the second one adds 2.
        PlayerPrefManager::AddTotalSessionCount();
        try {
            return std::make_shared<GameData>(ReadGameData(fileName));
        } catch (const std::exception& error) {
            if (OnUnreadableFile) OnUnreadableFile(fileName);
            // A new player has none yet.
            Log(DataManager::FileExists(fileName) ? LogKind::Error : LogKind::Info,
                std::string(fileName) + "Loading Error = " + error.what());
        }
        // Only a file that failed gets here, since a good one has returned above.
        DataManager::SetAside(fileName);
    }

    auto fresh = std::make_shared<GameData>(Cameras);
    DataManager::Save(*fresh, kMainFile);
    PlayerPrefManager::SetNewUserOpenApp(1);
    return fresh;
}

void SaveLoadController::SaveGameData(const std::string& fileName) {
    // While a table is being prepared there is no current record; the saved one must outlive that.
    if (GlobalVariables::CurrentLevelData) GlobalVariables::GameData->Player.SetCurrentLevelValuesVirtual(Level());
    DataManager::Save(*GlobalVariables::GameData, fileName);
}

void SaveLoadController::PeriodicSaving() {
    // Booked first, so that the next round comes even if this save throws.
    CallLater(SavingPeriod, [this] { PeriodicSaving(); });
    ++_periodicSaveIndex;
    // Round 1 writes the backup and round 2 the main file, so each periodic save leaves one of the
    // two alone.
    _nextFile = _periodicSaveIndex % 2 == 1 ? kBackupFile : kMainFile;
    SaveForGood();
}

void SaveLoadController::JoinSave() {
    // Taken before the check, so that a skipped save uses up the backup's turn too, and the next
    // save outside the rhythm goes to the main file.
    const char* file = std::exchange(_nextFile, kMainFile);
    if (GlobalVariables::IsABReset || !CanSaveDataOnApplicationQuit) return;
    SaveGameData(file);
    MirrorCurrentLevel();
}

void SaveLoadController::MirrorCurrentLevel() {
    const auto& level = GlobalVariables::CurrentLevelData;
    if (!level) return;
    Preferences::SetInt("LastTableIndex", level->CurrentTableIndex);
    Preferences::SetInt("LastOpedenCoinNumber", level->LastOpenedCoinNumber);
    Preferences::SetFloat("CurrentMoneyAmount", level->CurrentMoneyAmount);
}

void SaveLoadController::RestoreCurrentLevel() {
    LevelValuesVirtual& level = Level();
    level.CurrentTableIndex = Preferences::GetInt("LastTableIndex", level.CurrentTableIndex);
    level.CurrentMoneyAmount = Preferences::GetFloat("CurrentMoneyAmount", level.CurrentMoneyAmount);
    // With nothing stored the setter isn't called at all, and the record keeps its own number.
    if (Preferences::Has("LastOpedenCoinNumber"))
        level.SetLastOpenedCoinNumber(Preferences::GetInt("LastOpedenCoinNumber"));
}

// The handler holds a pointer to this controller, so it has to go when the controller does.
void SaveLoadController::OnDestroyed() { Saving::OnSave(nullptr); }

void SaveLoadController::ResetAllProgress() {
    // The new tree is built from the old one's default cameras before it takes its place.
    GlobalVariables::GameData = std::make_shared<GameData>(GlobalVariables::GameData->Settings.DefaultCameras());
    SaveGameData(kMainFile);
}

}  // namespace game
