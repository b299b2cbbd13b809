/*
 * Once a second, shows or hides the race display by the remote settings and the state of the race,
 * and hands its racers the latest data while it shows.
 */
#include "features/competitions/RaceTable.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/RaceLine.h"
#include "features/competitions/RaceManager.h"

namespace game {

void RaceTable::OnFrame() {
    // The counter starts at 1, so the first frame refreshes without a wait.
    if ((_updateTimeElapsed += Time::Delta()) < 1) return;
    _updateTimeElapsed = 0;
    const RemoteConfigData& remote = Remote();
    RaceManager& race = *RaceManager::Instance();
    RaceUi->SetActive(remote.RaceActive && !remote.InGameBoostersActive && race.RaceActive);
    if (RaceUi->ActiveSelf()) racers->Show(race.GetPlayersData(), 0.9f);
}

}  // namespace game
