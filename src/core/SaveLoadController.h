#pragma once

#include <memory>
#include <string>

#include "core/Engine.h"
#include "core/records/GameData.h"

namespace game {

/// Brings the saved game when the game scene is created, before any component's first frame, and keeps it: every few
/// seconds, in turn in the backup and the main file, and when the application pauses or quits.
class SaveLoadController : public Singleton<SaveLoadController> {
public:
    static constexpr const char* kMainFile = "GameData";
    static constexpr const char* kBackupFile = "BackupGameData";

    bool CanSaveDataOnApplicationQuit = true;
    float SavingPeriod = 10;  ///< seconds
    /// Where the cameras of a new player stand.
    CameraValues Cameras;
    /// Hears the name of each save file that can't be read.
    void (*OnUnreadableFile)(const std::string& fileName) = nullptr;

    /// Also stores the current level record in the tree. The file is complete soon after; the next load waits for it.
    void SaveGameData(const std::string& fileName);
    /// The same for the main file, which is complete when this returns, and so are the preferences.
    void SaveForGood();
    /// Brings back the few values of the level that the preferences hold as well.
    static void RestoreCurrentLevel();
    /// Begins anew with the cameras' defaults, on the table that is being played.
    void ResetAllProgress();

    void OnCreated() override;
    void OnPause(bool isPaused) override;
    void OnQuit() override;

private:
    std::shared_ptr<GameData> LoadGameData();
    void PeriodicSaving();
    void MirrorCurrentLevel();

    int _periodicSaveIndex = 0;
};

/// Reads a save file; throws when it is missing, damaged or holds a tree that the game can't play on.
GameData ReadGameData(const std::string& fileName);

}  // namespace game
