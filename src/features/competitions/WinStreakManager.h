#pragma once

#include <string>

#include "core/Saved.h"

namespace game {

struct WinStreakGiftData;
struct WinStreakTypeProperties;

/// The streak of checkpoints reached without giving a level up: the wins so far, the gifts that they earn, and the time in
/// which the streak can be finished.
class WinStreakManager : public Singleton<WinStreakManager> {
public:
    Saved<int> WinCount{"WinStreakEndless_WIN_COUNT"};
    Saved<int> LevelIndex{"WinStreakEndless_WIN_STREAK_LEVEL"};  ///< streaks that have ended
    Saved<int> LastShownLevel{"WinStreakEndless_LAST_SHOWN_LEVEL"};
    /// Wins count from the moment in which the player has seen the streak.
    Saved<bool> FirstEnter{"WinStreakEndless_FIRST_ENTER"};
    Saved<DateTime> WinStreakDurationTime{"WinStreakEndless_WIN_STREAK_DURATION"};  ///< its end
    Saved<DateTime> NextStartTime{"WinStreakEndless_WIN_STREAK_NEXT_START_DATE"};

    const WinStreakTypeProperties& CurrentWinStrikeLevel() const;
    /// The lowest step that is reached and not given yet, the final one included; null without one.
    const WinStreakGiftData* GetLastUnClaimedGiftData() const;
    bool IsRewardClaimed(int step) const;
    void SetGiftClaimed(int step, bool isClaimed) const;
    /// A streak whose time is over still waits for its gifts to be taken.
    bool IsTimeOver() const;
    std::string GetDurationTime() const;

    /// Gives the streak its full time from now on.
    void StartWindow();
    void OnLevelComplete();
    void OnLevelFailed();

    void OnFrame() override;

private:
    /// With its final gift, or with its time once all that was earned is given.
    bool HasEnded() const;
    /// Makes place for the next streak, which comes after a pause.
    void ResetLevel();
    /// False until the first streak has got an end.
    bool IsStarted() const;
    void RestartClock();
    void SendMissionEvent() const;
};

}  // namespace game
