#include "scenes/Competitions.h"

#include "core/Engine.h"
#include "liveops/competitions/RaceManager.h"
#include "liveops/competitions/WinStreakEndlessAdapter.h"
#include "liveops/competitions/WinStreakManager.h"
#include "scenes/RaceScreens.h"
#include "scenes/WinStreakScreens.h"
#include "ui/kit/Pieces.h"
#include "ui/kit/Row.h"

namespace game {

void AddCompetitions() {
    GameObject::Create("Race").Add<RaceManager>();
    GameObject::Create("WinStreak", nullptr, [](GameObject& object) {
        object.Add<WinStreakManager>();
        object.Add<WinStreakEndlessAdapter>();
    });
}

void AddCompetitionPopups(GameObject& canvas) {
    AddRacePopups(canvas);
    AddWinStreakPopup(canvas);
}

void AddHomeCompetitions(MainPageUIController& page) {
    AddHomeRaceButton(page);
    AddHomeWinStreakButton(page);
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
