/*
 * Reads the developer settings once and keeps them for the rest of the run. A preference of 1
 * overrides the build type.
 */
#include "features/devtools/DeveloperSettings.h"

#include "core/Authored.h"
#include "engine/Preferences.h"
#include "features/devtools/Cyrptography.h"

namespace game {

const DeveloperSettings& DeveloperSettings::Get() {
    static const auto settings = ReadAuthored<DeveloperSettings>("developer.json");
    return settings;
}

LevelManager::BuildTypes DeveloperSettings::CurrentBuildType() {
    return Preferences::GetInt("Debug_DevelopmentModeActive") == 1 ? LevelManager::DEVELOPMENT : Get().BuildType;
}

bool DeveloperSettings::Unlocks(const std::string& password) const {
    // The second pass hashes the first one's hexadecimal text, not its raw bytes. UnlockDigest
    // must be in upper case, as the comparison is exact.
    return Cyrptography::EncryptPassword(Cyrptography::EncryptPassword(password)) == UnlockDigest;
}

}  // namespace game
