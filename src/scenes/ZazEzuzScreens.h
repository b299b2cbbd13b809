/*
 * Declares what puts the tournament's popups and home button in place.
 */
#pragma once

namespace engine {
class GameObject;
}

namespace game {

class MainPageUIController;

void AddZazEzuzPopups(engine::GameObject& canvas);
void AddHomeZazEzuzButton(MainPageUIController& page);

}  // namespace game
