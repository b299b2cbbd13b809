#pragma once

#include <cstdint>
#include <string>

namespace game {

/// The live-ops features that are reported as missions. Stored by name.
enum class LiveOpsMissionTypes : uint8_t { race, calendar, piggy_bank, video_meter, spin, win_streak, hat_rush };

/// The saved numbers of each feature's missions; all start at 1.
struct SaveLoadLiveOps {
    static int GetMissionId(LiveOpsMissionTypes type);
    static void SetMissionId(LiveOpsMissionTypes type, int value);
    static void IncreaseMissionId(LiveOpsMissionTypes type) { SetMissionId(type, GetMissionId(type) + 1); }

    /// Calendar levels count their attempts each for itself, under their number.
    static int GetAttemptId(LiveOpsMissionTypes type, const std::string& challengelevelIndex = {});
    static void SetAttemptId(LiveOpsMissionTypes type, int value, const std::string& challengelevelIndex = {});
    static void IncreaseAttempt(LiveOpsMissionTypes type, const std::string& challengelevelIndex = {}) {
        SetAttemptId(type, GetAttemptId(type, challengelevelIndex) + 1, challengelevelIndex);
    }
    static void ResetAttempt(LiveOpsMissionTypes type, const std::string& challengelevelIndex = {}) {
        SetAttemptId(type, 1, challengelevelIndex);
    }

    static int GetStepId(LiveOpsMissionTypes type);
    static void SetStepId(LiveOpsMissionTypes type, int value);
    /// The mission that ended last.
    static int GetLastMissionId(LiveOpsMissionTypes type);
    static void SetLastMissionId(LiveOpsMissionTypes type, int value);
    static std::string GetLastActivation(LiveOpsMissionTypes type);
    static void SetLastActivation(LiveOpsMissionTypes type, const std::string& value);
};

}  // namespace game
