/*
 * Keeps a history for challenge levels, separate from the one of the normal game. An initialized
 * level starts it with one step, snapshots add to it, and closing the level empties it.
 */
#include "features/boosters/UndoControllerChallenge.h"

#include "core/GameStateManager.h"
#include "features/boosters/TableRest.h"

namespace game {

using enum EventTypesChallengeMode;

void UndoControllerChallenge::OnCreated() { _stock.GiveOnce("Calendar_UndoFirstValue", 1); }

void UndoControllerChallenge::OnEnabled() {
    Subscribe(CHALLENGE_LEVEL_INITIALIZED, this, &UndoControllerChallenge::OnLevelInitialized);
    Subscribe(CHALLENGE_LEVEL_CLOSED, this, &UndoControllerChallenge::OnLevelClosed);
    Subscribe(EventTypes::SNAP_SHOT, this, &UndoControllerChallenge::AddLastStep);
}

void UndoControllerChallenge::OnDisabled() {
    Unsubscribe(CHALLENGE_LEVEL_INITIALIZED, this, &UndoControllerChallenge::OnLevelInitialized);
    Unsubscribe(CHALLENGE_LEVEL_CLOSED, this, &UndoControllerChallenge::OnLevelClosed);
    Unsubscribe(EventTypes::SNAP_SHOT, this, &UndoControllerChallenge::AddLastStep);
}

void UndoControllerChallenge::OnLevelInitialized() {
    currentUndo.ClearAllSteps();
    // The table at the start is the first step. A click needs two steps, so this one is never
    // taken off.
    AddLastStep();
}

void UndoControllerChallenge::AddLastStep() {
    // Snapshots outside challenge mode must stay out, or an undo would put coins of another table
    // into the level.
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) currentUndo.SaveLastStep();
}

void UndoControllerChallenge::OnClickUndo() {
    if (GetUndoStepCount() < 2 || !IsTableAtRest()) return;
    currentUndo.GoBack();
    ChangeAmount(-1);
    Raise(EventTypesBooster::BOOSTER_UNDO_CLICKED);
    _stock.ReportUse();
}

}  // namespace game
