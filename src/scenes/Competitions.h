#pragma once

#include <vector>

#include "engine/Ref.h"

namespace engine {
class GameObject;
}

namespace game {

class MainPageUIController;

// The race, the win streak and the tournament.
void AddCompetitions();
void AddCompetitionPopups(engine::GameObject& canvas);
void AddHomeCompetitions(MainPageUIController& page);
/// What stands around the table, some of it in the lower menu. Returns what a challenge level hides.
std::vector<engine::Ref<engine::GameObject>> AddCompetitionEntries(engine::GameObject& column,
                                                                   engine::GameObject& menu);

}  // namespace game
