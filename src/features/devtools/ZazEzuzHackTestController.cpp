/*
 * Changes the tournament's score and stored times directly through the controller's single
 * instance.
 */
#include "features/devtools/ZazEzuzHackTestController.h"

#include "features/competitions/ZazEzuzController.h"

namespace game {

void ZazEzuzHackTestController::IncreaseScore(int value) {
    if (value != 0) ZazEzuzController::Instance()->AddScore(value);
}

void ZazEzuzHackTestController::IncreaseTime() {
    // The end comes 840 seconds nearer, so less of the race is left; UpdateRace runs afterwards so
    // that it works with the new end.
    constexpr int kSeconds = 14 * 60;
    ZazEzuzController& tournament = *ZazEzuzController::Instance();
    tournament.EndTime = tournament.EndTime.Get().AddSeconds(-kSeconds);
    tournament.UpdateRace();
}

void ZazEzuzHackTestController::StartNewRace() {
    constexpr int kSeconds = 30 * 60;
    ZazEzuzController& tournament = *ZazEzuzController::Instance();
    tournament.NextStartTime = tournament.NextStartTime.Get().AddSeconds(-kSeconds);
}

}  // namespace game
