#pragma once

namespace game {

/// Whether any panel lies over the game.
bool IsAnyPanelOpen();

}  // namespace game
