#pragma once

#include <functional>

#include "kit/pieces/Pieces.h"

namespace game {

/// What the game can show but never does by itself, each behind a button that `addButton(name)` makes. Panels go on the
/// canvas.
void AddPreviews(engine::GameObject& canvas, const std::function<engine::Button&(const char*)>& addButton);

}  // namespace game
