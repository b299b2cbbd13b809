#pragma once

namespace engine {
class GameObject;
}

namespace game {

class MainPageUIController;

void AddRacePopups(engine::GameObject& canvas);
void AddHomeRaceButton(MainPageUIController& page);
/// The button in the row of entries.
void AddRaceEntry(engine::GameObject& row);
/// The strip that slides in over the header, and the track of a game without boosters.
void AddRaceStrips(engine::GameObject& column);

}  // namespace game
