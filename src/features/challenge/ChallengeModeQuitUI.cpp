/*
 * Announces a pause when the panel is enabled, then either announces that quitting was cancelled
 * or closes the level as quit. Both answers deactivate the panel.
 */
#include "features/challenge/ChallengeModeQuitUI.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/rewards/CalendarHandler.h"
#include "reports/ads/AdsController.h"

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
    ChallengeModeGamePlayManager::Instance()->CloseLevel(ChallengeLevelCloseType::Quit);
    ChangeActivation(false);
    AdsController::Instance()->ShowInterstitalForChallenge(AdsController::InterTypes::CLEVEL_CLOSE);
    // Giving up is reported to the calendar as a failed level, but just while the calendar is
    // switched on.
    if (Remote().CalendarActive) CalendarHandler::Instance()->OnLevelFail();
}

}  // namespace game
