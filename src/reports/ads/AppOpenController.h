#pragma once

#include "core/Engine.h"

namespace game {

/// Decides whether a player who starts the game or comes back to it is due advertising. Asleep unless the remote values
/// switch it on.
class AppOpenController : public Singleton<AppOpenController> {
public:
    /// What covers the game while it starts.
    Ref<GameObject> SplashSceneCanvas;

    void OnFirstFrame() override;
    void OnFocus(bool hasFocus) override;
    void OnQuit() override;

    static void LoadAppOpenAd();
    static void ShowAppOpenAdd();

    void CheckOpenAppConditions();
    void CheckOpenAppConditionsForPauseState();

    /// Whether this player sees such advertising at all. Answering may make a new player a returning one.
    bool OpenAppUserStatus();
    /// Whether he was away for long enough; true once after each load of the game.
    bool OpenAppTimerStatus();

private:
    float OpenAppPeriod = 0;
    int newUserSessionLimit = 0;
    double openAppTimerStart = 0, openAppTimerEnd = 0;
};

}  // namespace game
