#pragma once

#include <vector>

#include "engine/Ref.h"

namespace engine {
class GameObject;
}

namespace game {

class MainPageUIController;

void AddRacePopups(engine::GameObject& canvas);
void AddHomeRaceButton(MainPageUIController& page);
/// The way there from the table.
void AddRaceEntry(engine::GameObject& entries);
/// The strip that slides in over the header, and in the lower menu the track of a game without boosters.
std::vector<engine::Ref<engine::GameObject>> AddRaceStrips(engine::GameObject& column, engine::GameObject& menu);

}  // namespace game
