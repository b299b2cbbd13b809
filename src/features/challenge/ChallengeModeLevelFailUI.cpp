/*
 * Fits the fail panel to the limit that ran out and leads out of the level when the player wants
 * no more of it.
 */
#include "features/challenge/ChallengeModeLevelFailUI.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/rewards/CalendarHandler.h"
#include "reports/ads/AdsController.h"

namespace game {

void ChallengeModeLevelFailUI::OnEnabled() {
    retryButton->SetActive(!Remote().CalendarActive);
    CanvasPanelBase::OnEnabled();
}

// Any reason other than TimeConsumed is shown as being out of moves.
void ChallengeModeLevelFailUI::HandleFailReason(ChallengeLevelFailReason reason) {
    const bool isTime = reason == ChallengeLevelFailReason::TimeConsumed;
    reasonPicture->SetPicture(isTime ? "hourglass" : "hand");
    for (const auto& piece : {plusTimeButton, outOfTimeText}) piece->SetActive(isTime);
    for (const auto& piece : {plusMoveButton, outOfMovesText}) piece->SetActive(!isTime);
}

void ChallengeModeLevelFailUI::OnClickNoThanksButton() {
    // The level closes before the ad and the calendar follow. Its record was marked when it
    // failed, so closing with Fail doesn't mark it again.
    ChallengeModeGamePlayManager::Instance()->CloseLevel(ChallengeLevelCloseType::Fail);
    ChangeActivation(false);
    AdsController::Instance()->ShowInterstitalForChallenge(AdsController::InterTypes::CLEVEL_COMPLETE);
    if (Remote().CalendarActive) CalendarHandler::Instance()->OnLevelFail();
}

}  // namespace game
