#include "features/challenge/ChallengeModeMoveController.h"

#include "core/EventTypes.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/challenge/ChallengeModeUI.h"

namespace game {

void ChallengeModeMoveController::OnEnabled() {
    Subscribe(EventTypes::TRANSFER_COMPLETE, this, &ChallengeModeMoveController::OnHandleDropCoins);
    Subscribe(EventTypes::SLOTCONTROLLER_RESUBSCRIBE, this, &ChallengeModeMoveController::Resubscribe);
}

void ChallengeModeMoveController::OnDisabled() {
    Unsubscribe(EventTypes::TRANSFER_COMPLETE, this, &ChallengeModeMoveController::OnHandleDropCoins);
    Unsubscribe(EventTypes::SLOTCONTROLLER_RESUBSCRIBE, this, &ChallengeModeMoveController::Resubscribe);
}

// The slots see a move first: one that fills a slot with the last move still clears it.
void ChallengeModeMoveController::Resubscribe() {
    Unsubscribe(EventTypes::TRANSFER_COMPLETE, this, &ChallengeModeMoveController::OnHandleDropCoins);
    Subscribe(EventTypes::TRANSFER_COMPLETE, this, &ChallengeModeMoveController::OnHandleDropCoins);
}

void ChallengeModeMoveController::SetMoveLeft(int value) {
    moveLeft = value;
    ChallengeModeUI::Instance()->SetMoveTextValue(value);
}

void ChallengeModeMoveController::OnHandleDropCoins() {
    SetMoveLeft(moveLeft - 1);
    // The move may have won the level, which ends its limits.
    if (moveLeft == 0 && IsEnabled())
        ChallengeModeGamePlayManager::Instance()->FailLevel(ChallengeLevelFailReason::MoveConsumed);
}

}  // namespace game
