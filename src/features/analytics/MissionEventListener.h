/*
 * Declares the handlers that follow the main game through level-ups, failures, revivals and
 * quitting. They are private because Listen, which binds them to their events, is the way they are
 * meant to be reached.
 */
#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

struct LevelCompleteEventParameters;
struct LevelFailEParams;
struct LevelUpEParams;
struct OnQuitEventParameters;
struct PlayOnEventParameters;
struct RestartEventParameters;

/// Reports the main game as a chain of missions: each leads to the next real checkpoint.
class MissionEventListener : public AnalyticsListener {
protected:
    void Listen() override;

private:
    void CustomLevelComplete(const LevelCompleteEventParameters& level);
    // Hears the same level-up as CustomLevelStart_Checkpoint and has to run before it.
    void CustomLevelComplete_Checkpoint(const LevelUpEParams& stage);
    void CustomLevelStart_Checkpoint(const LevelUpEParams& stage);
    void CustomEventRestart_CheckPoint(const RestartEventParameters& restart);
    void CustomLevelSoftFailed_Checkpoint(const LevelFailEParams& level);
    void OnPlayOn(const PlayOnEventParameters& playOn);
    void OnRevive();
    // Has to run before GameInitializationStart_Checkpoint, which depends on the flag that is
    // cleared here.
    void GameInitializationStartForAbandonedEvent();
    void GameInitializationStart_Checkpoint();
    void CustomApplicationEvent(const OnQuitEventParameters& quit);
    void OnReturnHomePageEvent();
};

}  // namespace game
