#pragma once

#include "core/Saved.h"

namespace game {

struct LevelUpEParams;

/// Counts the tournament's streaks of checkpoints reached at the first attempt, and of those that took more.
class ZazEzuzStreakController : public Singleton<ZazEzuzStreakController> {
public:
    enum class StreakType { None, Win, Fail };

    Saved<int> CurrentStreak{"ZazEzuzEndless_ZAZEZUZ_STREAK_TYPE_INDEX"};
    Saved<int> WinstreakId{"ZazEzuzEndless_ZAZEZUZ_WINSTREAK_ID"},
        WinstreakLevel{"ZazEzuzEndless_ZAZEZUZ_WINSTREAK_LEVEL"};
    Saved<int> FailstreakId{"ZazEzuzEndless_ZAZEZUZ_FAILSTREAK_ID"},
        FailstreakLevel{"ZazEzuzEndless_ZAZEZUZ_FAILSTREAK_LEVEL"};

    void HandleCheckpointResult(bool isSuccess, bool isFirstAttempt);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnCheckpointReached(const LevelUpEParams* reached);
    void OnZazEzuzFailed();
    /// Ends the other kind's streak.
    void Start(StreakType type);
};

}  // namespace game
