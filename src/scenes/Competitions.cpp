#include "scenes/Competitions.h"

#include "core/Engine.h"
#include "liveops/competitions/RaceManager.h"
#include "scenes/RaceScreens.h"
#include "ui/kit/Pieces.h"
#include "ui/kit/Row.h"

namespace game {

void AddCompetitions() { GameObject::Create("Race").Add<RaceManager>(); }

void AddCompetitionPopups(GameObject& canvas) { AddRacePopups(canvas); }

void AddHomeCompetitions(MainPageUIController& page) { AddHomeRaceButton(page); }

std::vector<Ref<GameObject>> AddCompetitionEntries(GameObject& column) {
    using namespace kit;
    // Between the money and the shop.
    GameObject& row = AddObject(column, "CompetitionEntries", {.anchor = {1, 1}, .position = {-296, -98}, .size = {0, 112}, .pivot = {1, 0.5f}});
    row.Add<Row>(14.0f);
    AddRaceEntry(row);
    GameObject& strips = AddLayer(column, "CompetitionStrips");
    AddRaceStrips(strips);
    return {&row, &strips};
}

}  // namespace game
