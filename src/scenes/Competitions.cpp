#include "scenes/Competitions.h"

#include "core/Engine.h"
#include "liveops/competitions/RaceManager.h"
#include "liveops/competitions/WinStreakEndlessAdapter.h"
#include "liveops/competitions/WinStreakManager.h"
#include "liveops/competitions/ZazEzuzController.h"
#include "liveops/competitions/ZazEzuzOfferController.h"
#include "liveops/competitions/ZazEzuzRaceCompleteController.h"
#include "liveops/competitions/ZazEzuzStreakController.h"
#include "scenes/RaceScreens.h"
#include "scenes/WinStreakScreens.h"
#include "scenes/ZazEzuzScreens.h"
#include "ui/kit/Pieces.h"
#include "ui/kit/Row.h"

namespace game {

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

std::vector<Ref<GameObject>> AddCompetitionEntries(GameObject& column) {
    using namespace kit;
    // Between the money and the shop.
    GameObject& row = AddObject(column, "CompetitionEntries", {.anchor = {1, 1}, .position = {-296, -98}, .size = {0, 112}, .pivot = {1, 0.5f}});
    row.Add<Row>(14.0f);
    AddWinStreakEntry(row);
    AddRaceEntry(row);
    GameObject& strips = AddLayer(column, "CompetitionStrips");
    AddRaceStrips(strips);
    return {&row, &strips};
}

}  // namespace game
