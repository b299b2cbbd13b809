/*
 * Keeps three version texts in the preferences and, when InitVersion is called, moves them on if
 * the running version differs from the stored current one.
 */
#include "start/VersionController.h"

#include "engine/Preferences.h"
#include "services/Services.h"

namespace game {

namespace {

// The stored key contains the name of the enum value, so renaming a value loses what was saved
// under it.
std::string KeyOf(VersionController::KeyTypes type) { return "Version_" + std::string(EnumName(type)); }

}  // namespace

void VersionController::OnCreated() { Object().KeepAcrossScenes(); }

bool VersionController::HasKey(KeyTypes type) { return Preferences::Has(KeyOf(type)); }

void VersionController::Set(KeyTypes type, const std::string& value) { Preferences::SetText(KeyOf(type), value); }

std::string VersionController::Get(KeyTypes type) { return Preferences::GetText(KeyOf(type)); }

void VersionController::InitVersion() {
    const std::string& version = services::Services::Current().device.applicationVersion;
    if (!HasKey(KeyTypes::Install)) {
        for (KeyTypes type : {KeyTypes::Install, KeyTypes::Previous, KeyTypes::Current}) Set(type, version);
    } else if (std::string last = Get(KeyTypes::Current); last != version) {
        // With 1.2 stored and 1.3 running, Previous becomes 1.2 and Current 1.3, while Install
        // stays.
        Set(KeyTypes::Previous, last);
        Set(KeyTypes::Current, version);
    }
}

}  // namespace game
