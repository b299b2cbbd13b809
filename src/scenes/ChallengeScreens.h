#pragma once

namespace engine {
class GameObject;
}

namespace game {

/// The challenge mode's controllers.
void AddChallengeMode();
/// What surrounds the table of a challenge level.
void AddChallengeScreen(engine::GameObject& canvas);
/// Its panels: time, result and the way out.
void AddChallengePopups(engine::GameObject& canvas);

}  // namespace game
