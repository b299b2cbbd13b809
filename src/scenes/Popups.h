#pragma once

namespace engine {
class GameObject;
}

namespace game {

/// The popup panels, all hidden. They stand apart from the screens that follow the game state.
void AddPopups(engine::GameObject& canvas);

// Those that are built in files of their own.
/// A stuck board, a level that is given up, and hearts.
void AddGiveUpPopups(engine::GameObject& canvas);
/// What explains the special coins, and the bar that tells of the next kind.
void AddCoinTutorials(engine::GameObject& canvas);
void AddSettingsPanel(engine::GameObject& canvas);
/// Gifts and what is won each day.
void AddRewardPopups(engine::GameObject& canvas);

}  // namespace game
