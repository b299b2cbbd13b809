#pragma once

namespace engine {
class GameObject;
}

namespace game {

class MainPageUIController;

void AddWinStreakPopup(engine::GameObject& canvas);
void AddHomeWinStreakButton(MainPageUIController& page);
/// The way there from the table.
void AddWinStreakEntry(engine::GameObject& entries);

}  // namespace game
