#pragma once

#include "core/Engine.h"

namespace game {

/// What only development builds show. Comes before the level manager, which shows or hides it.
void AddDeveloperTools();

/// The editor of grid levels, hidden.
GameObject& AddTileGrid();

/// Hidden: nobody looks through them before a developer wishes to.
void AddDeveloperCameras();

}  // namespace game
