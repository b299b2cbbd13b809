/*
 * Leaves the screen unlocked and lets the player play on until a target event reports the awaited
 * coin, then tells the controller to move on.
 */
#include "features/tutorial/TutorialSectionDealComplete.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "features/tutorial/TutorialController.h"

namespace game {

void TutorialSectionDealComplete::OnEnter() {
    Subscribe(EventTypes::TARGET_REACHED, this, &TutorialSectionDealComplete::CatchEvent);
    LockGamePlayScreen(false);
}

void TutorialSectionDealComplete::OnExit() {
    Unsubscribe(EventTypes::TARGET_REACHED, this, &TutorialSectionDealComplete::CatchEvent);
    RaiseTutorialStateChangeEvent();
}

bool TutorialSectionDealComplete::IsPossible() const {
    return GetSetPlayerDataValues::GetLastOpenedCoinNumber() < TargetCoinIndex;
}

void TutorialSectionDealComplete::CatchEvent(const TargetReachEventParameters& reached) {
    // The new target lies one past the coin just reached: with TargetCoinIndex 6, a NewTarget of 7
    // ends the step, while 6 doesn't.
    if (reached.NewTarget == TargetCoinIndex + 1) TutorialController::Instance()->OnNextSection();
}

}  // namespace game
