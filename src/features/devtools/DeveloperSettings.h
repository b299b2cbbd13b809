#pragma once

#include <string>

#include "table/flow/LevelManager.h"

namespace game {

/// How this build treats developers; see assets/developer.json.
struct DeveloperSettings {
    LevelManager::BuildTypes BuildType = LevelManager::RELEASE;
    /// What hashing the password twice gives.
    std::string UnlockDigest;

    static const DeveloperSettings& Get();
    bool Unlocks(const std::string& password) const;

    FIELDS(BuildType, UnlockDigest)
};

}  // namespace game
