#pragma once

#include "core/Engine.h"

namespace game {

/// Follows the application's pauses and its end, and keeps two marks for the mission reports. Survives scene loads.
class GameManager : public Singleton<GameManager> {
public:
    enum SceneName { SplashSceneFake, SplashScene, GameScene };

    void OnCreated() override;
    void OnPause(bool isPaused) override;
    void OnQuit() override;

    static void SetAbandonedEventTrigger(bool value);
    static void SetHasMissionStartedOnceForThisCheckpoint(bool value);
    static bool GetMissionStartedOnceForThisCheckpoint();
};

}  // namespace game
