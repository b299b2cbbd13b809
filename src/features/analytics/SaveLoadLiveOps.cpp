/*
 * Keeps the mission counters and the last activation of each live-ops feature in the preferences.
 * Key builds the entry name from the kind of value and the feature, and the getters and setters go
 * straight to that entry without a cache of their own.
 */
#include "features/analytics/SaveLoadLiveOps.h"

#include "engine/Names.h"
#include "engine/Preferences.h"

namespace game {

namespace {

using engine::Preferences;

// A mission id is stored under "Mission_MissionId_" followed by the text that EnumName gives. If
// any part of the key changes, saved values are no longer found and the counters read as 1 again.
std::string Key(const char* what, LiveOpsMissionTypes type) {
    return std::string("Mission_") + what + std::string(engine::EnumName(type));
}

constexpr const char* kMissionId = "MissionId_";
constexpr const char* kAttempt = "Attempt_";
constexpr const char* kStep = "MissionStep_";
// Entries with this word hold the number of the last mission.
constexpr const char* kBreak = "Break_";
constexpr const char* kActivation = "Activation_";

}  // namespace

int SaveLoadLiveOps::GetMissionId(LiveOpsMissionTypes type) { return Preferences::GetInt(Key(kMissionId, type), 1); }
void SaveLoadLiveOps::SetMissionId(LiveOpsMissionTypes type, int value) {
    Preferences::SetInt(Key(kMissionId, type), value);
}

int SaveLoadLiveOps::GetAttemptId(LiveOpsMissionTypes type, const std::string& challengelevelIndex) {
    // The index goes at the end of the key, so each challenge level has its own count. Reading and
    // writing must use the same text.
    return Preferences::GetInt(Key(kAttempt, type) + challengelevelIndex, 1);
}
void SaveLoadLiveOps::SetAttemptId(LiveOpsMissionTypes type, int value, const std::string& challengelevelIndex) {
    Preferences::SetInt(Key(kAttempt, type) + challengelevelIndex, value);
}

int SaveLoadLiveOps::GetStepId(LiveOpsMissionTypes type) { return Preferences::GetInt(Key(kStep, type), 1); }
void SaveLoadLiveOps::SetStepId(LiveOpsMissionTypes type, int value) { Preferences::SetInt(Key(kStep, type), value); }

// The fallback equals that of GetMissionId, so 1 can also mean that no mission has been left yet.
int SaveLoadLiveOps::GetLastMissionId(LiveOpsMissionTypes type) { return Preferences::GetInt(Key(kBreak, type), 1); }
void SaveLoadLiveOps::SetLastMissionId(LiveOpsMissionTypes type, int value) {
    Preferences::SetInt(Key(kBreak, type), value);
}

std::string SaveLoadLiveOps::GetLastActivation(LiveOpsMissionTypes type) {
    return Preferences::GetText(Key(kActivation, type));
}
void SaveLoadLiveOps::SetLastActivation(LiveOpsMissionTypes type, const std::string& value) {
    Preferences::SetText(Key(kActivation, type), value);
}

}  // namespace game
