#pragma once

#include <memory>
#include <string>

#include "core/Engine.h"
#include "core/records/GameData.h"
#include "engine/Saving.h"

namespace game {

/// Brings the saved game when the game scene is created, before any component's first frame, and keeps it: with every save
/// of a frame (engine/Saving.h), and every few seconds, in turn in the backup and the main file.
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

    /// Also stores the current level record in the tree. The file becomes part of this frame's save.
    void SaveGameData(const std::string& fileName);
    /// The game as it is at the end of this frame will outlive any end of the application. For what the preferences don't
    /// show: their changes have the same effect.
    static void SaveForGood() { Saving::Ask(); }
    /// Brings back the few values of the level that the preferences hold as well.
    static void RestoreCurrentLevel();
    /// Begins anew with the cameras' defaults, on the table that is being played.
    void ResetAllProgress();

    void OnCreated() override;
    void OnDestroyed() override;

private:
    std::shared_ptr<GameData> LoadGameData();
    void PeriodicSaving();
    void JoinSave();
    void MirrorCurrentLevel();

    int _periodicSaveIndex = 0;
    const char* _nextFile = kMainFile;
};

/// Reads a save file; throws when it is missing, damaged or holds a tree that the game can't play on.
GameData ReadGameData(const std::string& fileName);

}  // namespace game
