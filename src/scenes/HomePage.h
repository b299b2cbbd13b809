#pragma once

#include "core/Engine.h"

namespace game {

/// Fills the home page's canvas and that of its footer.
void AddHomePage(GameObject& canvas, GameObject& footer);

}  // namespace game
