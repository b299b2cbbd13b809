#pragma once

namespace game {

/// What only development builds show. Comes before the level manager, which shows or hides it.
void AddDeveloperTools();

/// Hidden: nobody looks through them before a developer wishes to.
void AddDeveloperCameras();

}  // namespace game
