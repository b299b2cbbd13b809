#pragma once

namespace engine {
class GameObject;
}

namespace game {

class MainPageUIController;

// The race, the win streak and the tournament.
void AddCompetitions();
void AddCompetitionPopups(engine::GameObject& canvas);
void AddHomeCompetitions(MainPageUIController& page);

}  // namespace game
