/*
 * Holds a level with a clock until the player presses the button. The button is hidden when the
 * panel is enabled and comes with the event of the initialized level, so the panel must be enabled
 * before that event. The click starts the play, sends off the clock and closes the panel.
 */
#include "features/challenge/ChallengeLevelTimeLimitUI.h"

#include "core/EventTypes.h"
#include "core/TimeConverter.h"
#include "engine/ui/Label.h"
#include "features/boosters/TutorialControllerChallengeBoosters.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void ChallengeLevelTimeLimitUI::OnEnabled() {
    Subscribe(EventTypesChallengeMode::CHALLENGE_LEVEL_INITIALIZED, this,
              &ChallengeLevelTimeLimitUI::OnChallengeLevelInitialized);
    continueButton->SetActive(false);
    // A pulse that was killed midway leaves the button anywhere up to 1.06, so the new one starts
    // from 1 again.
    continueButton->Transform().SetLocalScale(1);
    _pulse = Tween::ScaleTo(continueButton->Transform(), 1.06f, 0.75f);
    _pulse.Delay(2).Loops(-1, true);
    CanvasPanelBase::OnEnabled();
}

void ChallengeLevelTimeLimitUI::OnDisabled() {
    Unsubscribe(EventTypesChallengeMode::CHALLENGE_LEVEL_INITIALIZED, this,
                &ChallengeLevelTimeLimitUI::OnChallengeLevelInitialized);
    _pulse.Kill();
    CanvasPanelBase::OnDisabled();
}

void ChallengeLevelTimeLimitUI::OnChallengeLevelInitialized() { continueButton->SetActive(true); }

void ChallengeLevelTimeLimitUI::SetCompleteTimerText(float seconds) {
    completeTimerText->SetText(TimeConverter::ClockText(seconds));
}

void ChallengeLevelTimeLimitUI::OnClickContinueButton() {
    ChallengeModeGamePlayManager::Instance()->SetStateToPlaying();
    MoneyVirtualController::Instance()->SpawnTimerVirtualAndSetForCanvas(timerTransformPoint->Transform(), 1, nullptr,
                                                                         1);
    ChangeActivation(false);
    // The tutorial opens only while the level is being played, so this relies on SetStateToPlaying
    // above.
    TutorialControllerChallengeBoosters::Instance()->CheckTutorial();
}

}  // namespace game
