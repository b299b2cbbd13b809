#include "features/devtools/DeveloperSettings.h"

#include "core/Authored.h"
#include "features/devtools/Cyrptography.h"

namespace game {

const DeveloperSettings& DeveloperSettings::Get() {
    static const auto settings = ReadAuthored<DeveloperSettings>("developer.json");
    return settings;
}

bool DeveloperSettings::Unlocks(const std::string& password) const {
    return Cyrptography::EncryptPassword(Cyrptography::EncryptPassword(password)) == UnlockDigest;
}

}  // namespace game
