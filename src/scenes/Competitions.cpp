/*
 * Gathers the race, the win streak and the tournament behind three calls, one for their
 * controllers, one for their popups and one for their buttons on the home page, so that whoever
 * sets up a scene need not know the single competitions.
 */
#include "scenes/Competitions.h"

#include "core/Engine.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzOfferController.h"
#include "features/competitions/ZazEzuzRaceCompleteController.h"
#include "features/competitions/ZazEzuzStreakController.h"
#include "scenes/RaceScreens.h"
#include "scenes/WinStreakScreens.h"
#include "scenes/ZazEzuzScreens.h"

namespace game {

// Race needs a single component; the other two put several on one shared object, within the
// callback that fills it.
void AddCompetitions() {
    GameObject::Create("Race").Add<RaceManager>();
    GameObject::Create("WinStreak", nullptr, [](GameObject& object) {
        object.Add<WinStreakManager>();
        object.Add<WinStreakEndlessAdapter>();
    });
    GameObject::Create("Tournament", nullptr, [](GameObject& object) {
        object.Add<ZazEzuzController>();
        object.Add<ZazEzuzOfferController>();
        object.Add<ZazEzuzRaceCompleteController>();
        object.Add<ZazEzuzStreakController>();
    });
}

void AddCompetitionPopups(GameObject& canvas) {
    AddRacePopups(canvas);
    AddWinStreakPopup(canvas);
    AddZazEzuzPopups(canvas);
}

void AddHomeCompetitions(MainPageUIController& page) {
    AddHomeRaceButton(page);
    AddHomeWinStreakButton(page);
    AddHomeZazEzuzButton(page);
}

}  // namespace game
