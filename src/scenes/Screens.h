#pragma once

namespace game {

/// One object for each sound of the game.
void AddSounds();

/// The screens over the table: the groups that follow the game state, the counters, and the canvases for popups (named
/// "PopupCanvas") and for flying rewards.
void AddScreens();

}  // namespace game
