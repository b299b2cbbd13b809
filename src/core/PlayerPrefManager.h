#pragma once

#include "core/TimeConverter.h"
#include "engine/Preferences.h"

namespace game {

/// The preferences that tell about sessions, the first-game tutorial and the purchase of a game without ads.
struct PlayerPrefManager {
    static bool NoAdsBought() { return engine::Preferences::GetInt("Qvt_Version") == 1; }

    static int LoadLevelProgress() { return engine::Preferences::GetInt("CurrentLevel", 1); }
    static void SaveLevelProgress(int level) { engine::Preferences::SetInt("CurrentLevel", level); }

    static bool IsTutorialDone() { return engine::Preferences::GetInt("TutorialShownCount") > 0; }

    /// Loads of the save file, not starts of the application.
    static int GetTotalSessionCount() { return engine::Preferences::GetInt("TotalSessionCount"); }
    static void SetTotalSessionCount(int value) { engine::Preferences::SetInt("TotalSessionCount", value); }
    static void AddTotalSessionCount() { SetTotalSessionCount(GetTotalSessionCount() + 1); }

    static void SetLastSessionDate() { engine::Preferences::SetText("LastSessionDate", TimeConverter::NowEnUs()); }
    /// Seconds since then; 0 when there was none, very many when it can't be read.
    static double GetLastSessionDate();

    static int GetNewUserOpenApp() { return engine::Preferences::GetInt("OpenAppNewUser"); }
    static void SetNewUserOpenApp(int value) { engine::Preferences::SetInt("OpenAppNewUser", value); }
};

}  // namespace game
