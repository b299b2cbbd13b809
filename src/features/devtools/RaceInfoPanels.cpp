#include "features/devtools/RaceInfoPanels.h"

#include "features/competitions/RaceManager.h"

namespace game {

void RaceInfoPanels::ForwardNextRaceOffer() {
    constexpr int kSeconds = 10 * 60;
    RaceManager& race = *RaceManager::Instance();
    race.NextRaceDate = race.NextRaceDate.Get().AddSeconds(-kSeconds);
}

void RaceInfoPanels::ForwardRaceTime(int minutes) {
    RaceManager& race = *RaceManager::Instance();
    race.EndDate = race.EndDate.Get().AddSeconds(-60 * minutes);
    race.StartDate = race.StartDate.Get().AddSeconds(-60 * minutes);
}

}  // namespace game
