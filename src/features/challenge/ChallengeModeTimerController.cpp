/*
 * Counts a level's time down frame by frame, hands each value to the UI and fails the level when
 * nothing is left.
 */
#include "features/challenge/ChallengeModeTimerController.h"

#include <algorithm>

#include "core/TimeConverter.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/challenge/ChallengeModeUI.h"
#include "kit/OpenPanels.h"

namespace game {

void ChallengeModeTimerController::SetTimerLeftValue(float seconds) {
    timeLeft = seconds;
    std::string text = TimeConverter::ClockText(seconds);
    // The clock text itself tells whether a new second has begun. Frames that give the same text
    // move the bar without rewriting or blinking the label.
    const bool isNewSecond = text != _shown;
    ChallengeModeUI::Instance()->ShowTime(text, seconds / maxTimer, isNewSecond);
    _shown = std::move(text);
}

void ChallengeModeTimerController::OnFrame() {
    auto& level = *ChallengeModeGamePlayManager::Instance();
    if (level.GetChallengeLevelState() != ChallengeLevelStates::Playing || IsAnyPanelOpen()) return;
    SetTimerLeftValue(std::max(timeLeft - Time::Delta(), 0.f));
    if (timeLeft <= 0) level.FailLevel(ChallengeLevelFailReason::TimeConsumed);
}

}  // namespace game
