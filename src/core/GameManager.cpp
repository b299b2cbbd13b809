/*
 * Passes the engine's pause and quit hooks on to GamePauseQuitHandler and stores two marks in
 * Preferences, where later code can read them by key.
 */
#include "core/GameManager.h"

#include "core/GamePauseQuitHandler.h"
#include "engine/Preferences.h"

namespace game {

void GameManager::OnCreated() { Object().KeepAcrossScenes(); }

void GameManager::OnPause(bool isPaused) { GamePauseQuitHandler::SetPaused(isPaused); }

void GameManager::OnQuit() { GamePauseQuitHandler::SetQuitting(); }

void GameManager::SetAbandonedEventTrigger(bool value) { Preferences::SetInt("AbandonedEventTriggered", value); }

void GameManager::SetHasMissionStartedOnceForThisCheckpoint(bool value) {
    Preferences::SetInt("HasMissionStartedOnceForThisCheckpoint", value);
}

bool GameManager::GetMissionStartedOnceForThisCheckpoint() {
    // The setter stores 0 or 1; a value other than 1 counts as not started.
    return Preferences::GetInt("HasMissionStartedOnceForThisCheckpoint") == 1;
}

}  // namespace game
