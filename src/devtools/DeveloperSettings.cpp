/*
 * Reads the developer settings from a file once, at first use, and compares passwords with a
 * digest.
 */
#include "devtools/DeveloperSettings.h"

#include "devtools/Cyrptography.h"
#include "engine/Files.h"
#include "engine/RecordJson.h"

namespace game {

const DeveloperSettings& DeveloperSettings::Get() {
    // A missing file makes value() throw; the static then stays unset and the next call tries
    // again.
    static const auto settings =
        FromJson<DeveloperSettings>(Json::parse(ReadFile(std::string(ASSETS_DIR) + "/developer.json").value()));
    return settings;
}

bool DeveloperSettings::Unlocks(const std::string& password) const {
    // The digest belongs to a password encrypted twice, so a new one needs both passes.
    return Cyrptography::EncryptPassword(Cyrptography::EncryptPassword(password)) == UnlockDigest;
}

}  // namespace game
