#pragma once

#include "core/Engine.h"

namespace game {

class TutorialController;

/// Makes the steps that assets/tutorial.json lists, on objects of their own, and gives them to the controller. Throws when
/// the list can't lead a player to its end.
void AddTutorialSections(TutorialController& tutorial);

}  // namespace game
