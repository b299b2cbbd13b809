/*
 * Counts a challenge level down and fails it at zero. Time passes only in the Playing state, so a
 * pause needs no handling of its own here.
 */
#include "challenge/ChallengeModeTimerController.h"

#include <algorithm>
#include <cstdio>

#include "challenge/ChallengeModeGamePlayManager.h"
#include "challenge/ChallengeModeUI.h"

namespace game {

std::string ChallengeModeTimerController::ClockText(float seconds) {
    // Negative time shows as zero and fractions are cut off: 75.9 becomes 75 and reads "01:15".
    const int whole = static_cast<int>(std::max(seconds, 0.f));
    char text[32];
    std::snprintf(text, sizeof text, "%02d:%02d", whole / 60, whole % 60);
    return text;
}

void ChallengeModeTimerController::SetTimerLeftValue(float seconds) {
    timeLeft = seconds;
    std::string text = ClockText(seconds);
    // Comparing texts finds the frames in which the shown second changes, without a second timer.
    const bool isNewSecond = text != _shown;
    ChallengeModeUI::Instance()->ShowTime(text, seconds / maxTimer, isNewSecond);
    _shown = std::move(text);
}

void ChallengeModeTimerController::OnFrame() {
    auto& level = *ChallengeModeGamePlayManager::Instance();
    if (level.GetChallengeLevelState() != ChallengeLevelStates::Playing) return;
    SetTimerLeftValue(std::max(timeLeft - Time::Delta(), 0.f));
    // Runs again each frame for as long as the state stays Playing.
    if (timeLeft <= 0) level.FailLevel(ChallengeLevelFailReason::TimeConsumed);
}

}  // namespace game
