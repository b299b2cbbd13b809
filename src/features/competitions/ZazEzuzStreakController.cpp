/*
 * Turns reached and failed checkpoints into a streak of wins or fails while a tournament session
 * is active. Both event handlers end in HandleCheckpointResult, which lengthens the current
 * streak, starts the other kind or leaves all as it is. The state is kept in saved values.
 */
#include "features/competitions/ZazEzuzStreakController.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "features/competitions/ZazEzuzController.h"

namespace game {

namespace {

bool IsFirstAttempt() { return GetSetPlayerDataValues::GetLastCheckpointPlayedCount() == 0; }

}  // namespace

void ZazEzuzStreakController::OnEnabled() {
    Subscribe(EventTypes::CHECKPOINT_REACHED, this, &ZazEzuzStreakController::OnCheckpointReached);
    Subscribe(EventTypesZazEzuz::ZazEzuzFailed, this, &ZazEzuzStreakController::OnZazEzuzFailed);
}

void ZazEzuzStreakController::OnDisabled() {
    Unsubscribe(EventTypes::CHECKPOINT_REACHED, this, &ZazEzuzStreakController::OnCheckpointReached);
    Unsubscribe(EventTypesZazEzuz::ZazEzuzFailed, this, &ZazEzuzStreakController::OnZazEzuzFailed);
}

void ZazEzuzStreakController::OnCheckpointReached(const LevelUpEParams* reached) {
    if (reached && reached->IsRealCheckPoint && ZazEzuzController::IsZazEzuzSessionActive())
        HandleCheckpointResult(true, IsFirstAttempt());
}

void ZazEzuzStreakController::OnZazEzuzFailed() {
    if (ZazEzuzController::IsZazEzuzSessionActive()) HandleCheckpointResult(false, IsFirstAttempt());
}

void ZazEzuzStreakController::HandleCheckpointResult(bool isSuccess, bool isFirstAttempt) {
    const auto current = static_cast<StreakType>(CurrentStreak.Get());
    // A fail streak counts checkpoints, not attempts. From a win streak, a failed first attempt
    // starts a fail streak at level 1; further fails and a late success at that checkpoint change
    // nothing. Failing the next one at first gives level 2, and a success at the first attempt
    // starts a win streak. With no streak yet, a late success starts a fail streak.
    if (current == StreakType::Win && isSuccess)
        ++WinstreakLevel;
    else if (current == StreakType::Fail && !isSuccess && isFirstAttempt)
        ++FailstreakLevel;
    else if (current != StreakType::Fail || (isSuccess && isFirstAttempt))
        Start(isSuccess && isFirstAttempt ? StreakType::Win : StreakType::Fail);
}

void ZazEzuzStreakController::Start(StreakType type) {
    const bool isWin = type == StreakType::Win;
    CurrentStreak = static_cast<int>(type);
    // Each new streak gets the next id of its kind, while the other kind's level drops to 0.
    ++(isWin ? WinstreakId : FailstreakId);
    WinstreakLevel = isWin ? 1 : 0;
    FailstreakLevel = isWin ? 0 : 1;
}

}  // namespace game
