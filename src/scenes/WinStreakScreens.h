#pragma once

namespace engine {
class GameObject;
}

namespace game {

class MainPageUIController;

void AddWinStreakPopup(engine::GameObject& canvas);
void AddHomeWinStreakButton(MainPageUIController& page);
/// The button in the row of entries.
void AddWinStreakEntry(engine::GameObject& row);

}  // namespace game
