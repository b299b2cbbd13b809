#pragma once

namespace engine {
class GameObject;
}

namespace game {

/// The popup panels, all hidden. They stand apart from the screens that follow the game state.
void AddPopups(engine::GameObject& canvas);

}  // namespace game
