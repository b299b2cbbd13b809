/*
 * Leads challenge levels to the shared reverse: starting and resetting are passed on to
 * ReverseBoosterController, which checks the stock and switches the mode.
 */
#include "features/boosters/ReverseControllerChallenge.h"

#include "core/events/GameEvents.h"
#include "features/boosters/ReverseBoosterController.h"

namespace game {

template <class Visit>
void ReverseControllerChallenge::ForEachSubscription(Visit visit) {
    using enum EventTypesChallengeMode;
    // Used for both subscribing and unsubscribing, which keeps the two in step.
    for (auto event : {CHALLENGE_LEVEL_INITIALIZED, CHALLENGE_LEVEL_CLOSED, CHALLENGE_LEVEL_COMPLETED})
        visit(event, &ReverseControllerChallenge::ResetReverseCount);
}

void ReverseControllerChallenge::OnEnabled() {
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
}

void ReverseControllerChallenge::OnDisabled() {
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void ReverseControllerChallenge::StartReverse() {
    // Ends a hold before the reverse can start, so no picked coins are carried into the mode.
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
    ReverseBoosterController::Instance()->StartReverse();
}

void ReverseControllerChallenge::ResetReverseCount() { ReverseBoosterController::Instance()->Cancel(); }

}  // namespace game
