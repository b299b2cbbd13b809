/*
 * Asks whether to quit a challenge level. Opening the panel raises the pause event, closing it
 * raises the cancel event, and confirming ends the level as quit.
 */
#include "challenge/ChallengeModeQuitUI.h"

#include "ads/AdsController.h"
#include "challenge/ChallengeModeGamePlayManager.h"
#include "core/EventTypes.h"
#include "core/GlobalVariables.h"
#include "liveops/rewards/CalendarHandler.h"
#include "remoteconfig/RemoteConfigData.h"

namespace game {

void ChallengeModeQuitUI::OnEnabled() {
    Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_PAUSED);
    CanvasPanelBase::OnEnabled();
}

void ChallengeModeQuitUI::OnClickCloseButton() {
    Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_QUITCANCEL);
    ChangeActivation(false);
}

void ChallengeModeQuitUI::OnClickConfirmButton() {
    // The level is closed before the interstitial is requested, so the ad doesn't come over a
    // running level.
    ChallengeModeGamePlayManager::Instance()->CloseLevel(ChallengeLevelCloseType::Quit);
    ChangeActivation(false);
    AdsController::Instance()->ShowInterstitalForChallenge(AdsController::InterTypes::CLEVEL_CLOSE);
    // For the calendar, quitting counts as failing the level.
    if (GlobalVariables::FirebaseRemoteConfigData->CalendarActive) CalendarHandler::Instance()->OnLevelFail();
}

}  // namespace game
