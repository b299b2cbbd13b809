/*
 * Shows or hides the header's parts by the remote switches and makes the exit button unclickable
 * while the table is busy. Events that start work lock it and events that end work unlock it, with
 * a delay after a merge. Locks are not counted, so the latest event decides.
 */
#include "kit/HeaderController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"

namespace game {

// The one list of events and handlers for both subscribing and unsubscribing, so the two cannot
// drift apart. The visitor must be generic, because the events come from two enum types.
template <class Visit>
void HeaderController::ForEachSubscription(Visit visit) {
    using enum EventTypes;
    using enum EventTypesBooster;
    for (EventTypes event : {GAME_INITIALIZATION_END, TRANSFER_COMPLETE, DealFunctionEnded})
        visit(event, &HeaderController::Unlock);
    for (EventTypes event : {TRANSFER_START, MERGE_STARTED, DealFunctionStarted, NMM_Calculation_Started})
        visit(event, &HeaderController::Lock);
    visit(MERGE_ENDED, &HeaderController::UnlockAfterMerge);
    for (EventTypesBooster event : {BOOSTER_SHUFFLE_ENDED, BOOSTER_HAMMER_CANCELED, BOOSTER_HAMMER_RETURN_ENDED,
                                    BOOSTER_FREE_MOVE_CANCELED, BOOSTER_FREE_MOVE_ENDED})
        visit(event, &HeaderController::Unlock);
    for (EventTypesBooster event : {BOOSTER_SHUFFLE_STARTED, BOOSTER_HAMMER_HIT_STARTED, BOOSTER_FREE_MOVE_STARTED})
        visit(event, &HeaderController::Lock);
}

void HeaderController::OnEnabled() {
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
}

void HeaderController::OnDisabled() {
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void HeaderController::OnFirstFrame() {
    // The targets and the checkpoint bar lie on the header; without it they stand on their own.
    header->Get<Image>()->SetEnabled(Remote().HeaderActive);
    // The restart button is hidden only when both the header and the restart from the checkpoint
    // are active.
    restartButton->SetActive(!Remote().HeaderActive || !Remote().RestartFromCheckpoint);
    SetExitButtonInHeader(true);
}

void HeaderController::SetExitButtonInHeader(bool value) {
    exitButtonInHeader->Object().SetActive(value && Remote().HeaderActive && Remote().HomePageActive);
}

void HeaderController::InteractionExitButtonInHeader(bool value) { exitButtonInHeader->SetInteractable(value); }

void HeaderController::Lock() {
    // If a merge ends and the next starts 0.6 seconds later, the unlock planned for 1 second would
    // otherwise free the button in the middle of it.
    CancelCalls();  // the end of the merge before doesn't matter any more
    InteractionExitButtonInHeader(false);
}

void HeaderController::UnlockAfterMerge() {
    CallLater(1, [this] { Unlock(); });
}

}  // namespace game
