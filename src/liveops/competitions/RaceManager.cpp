/*
 * Keeps the race state in preferences; clearing removes only the active mark, so the last rank
 * survives.
 */
#include "liveops/competitions/RaceManager.h"

#include "engine/Preferences.h"

namespace game {

void RaceManager::ClearRaceData() { Preferences::Delete("Race_Active"); }
bool RaceManager::GetRaceActive() { return Preferences::GetInt("Race_Active") == 1; }
int RaceManager::GetLastOrder() { return Preferences::GetInt("Race_LastOrder"); }

}  // namespace game
