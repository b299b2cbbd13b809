/*
 * Turns three callbacks of the application into one event, ONQUIT, whose QuitType tells them
 * apart; listeners have to look at it, since resuming and regaining focus arrive there too.
 */
#include "core/OnApplicationEventsController.h"

#include "core/events/GameEvents.h"

namespace game {

namespace {

void Tell(OnQuitType type) {
    OnQuitEventParameters parameters;
    parameters.QuitType = type;
    Raise(EventTypes::ONQUIT, parameters);
}

}  // namespace

void OnApplicationEventsController::OnPause(bool isPaused) {
    Tell(isPaused ? OnQuitType::OnPause : OnQuitType::OnResume);
}

void OnApplicationEventsController::OnFocus(bool hasFocus) {
    Tell(hasFocus ? OnQuitType::OnFocus : OnQuitType::OnLostFocus);
}

void OnApplicationEventsController::OnQuit() { Tell(OnQuitType::OnQuit); }

}  // namespace game
