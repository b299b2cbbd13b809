#pragma once

#include <string>

#include "table/flow/LevelManager.h"

namespace game {

/// How this build treats developers; see assets/developer.json.
struct DeveloperSettings {
    LevelManager::BuildTypes BuildType = LevelManager::RELEASE;
    /// What hashing the password twice gives.
    std::string UnlockDigest;
    /// Fits the picture to the device's memory alone.
    bool QualityManagerAvailable = false;
    bool IsIOS = false;

    static const DeveloperSettings& Get();
    /// The build's own, or development where a developer unlocked it.
    static LevelManager::BuildTypes CurrentBuildType();
    bool Unlocks(const std::string& password) const;

    FIELDS(BuildType, UnlockDigest, QualityManagerAvailable, IsIOS)
};

}  // namespace game
