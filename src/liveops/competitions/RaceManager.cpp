#include "liveops/competitions/RaceManager.h"

#include "engine/Preferences.h"

namespace game {

void RaceManager::ClearRaceData() { Preferences::Delete("Race_Active"); }

}  // namespace game
