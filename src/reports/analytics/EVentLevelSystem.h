#pragma once

#include "core/Engine.h"

namespace game {

/// Turns play time into levels for the analytics: one counter runs over the whole game, one starts anew on each table.
class EVentLevelSystem : public Singleton<EVentLevelSystem> {
public:
    float NextLevelTime = 30;

    void OnFirstFrame() override;
    void OnFrame() override;

    /// A new table was built.
    static void ResetTimerTableLevel();

private:
    // Seconds of play; they go on after a reload of the scene.
    static inline float timeElapsed = 0;
    static inline float timeElapsedForTableLevel = 0;
};

}  // namespace game
