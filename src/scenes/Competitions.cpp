#include "scenes/Competitions.h"

#include "core/CurrentGame.h"
#include "core/Engine.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/WinStreakManager.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzOfferController.h"
#include "features/competitions/ZazEzuzRaceCompleteController.h"
#include "features/competitions/ZazEzuzStreakController.h"
#include "kit/pieces/Pieces.h"
#include "kit/pieces/Row.h"
#include "scenes/RaceScreens.h"
#include "scenes/WinStreakScreens.h"
#include "scenes/ZazEzuzScreens.h"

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

std::vector<Ref<GameObject>> AddCompetitionEntries(GameObject& column, GameObject& menu) {
    using namespace kit;
    // Between the money and the shop. The way home stands there when there is one, but then the calendar leaves its place free.
    constexpr Place kBesideShop{.anchor = {1, 1}, .position = {-296, -98}, .size = {0, 112}, .pivot = {1, 0.5f}};
    constexpr Place kBesideHeader{.anchor = {0, 0.8f}, .position = {92, 148}, .size = {0, 112}};
    const bool hasHomePage = Remote().HomePageActive;
    GameObject& row = AddObject(column, "CompetitionEntries", hasHomePage ? kBesideHeader : kBesideShop);
    row.Add<Row>(14.0f);
    AddWinStreakEntry(row);
    AddRaceEntry(row);
    GameObject& strips = AddLayer(menu, "CompetitionStrips");
    AddRaceStrips(strips);
    return {&row, &strips};
}

}  // namespace game
