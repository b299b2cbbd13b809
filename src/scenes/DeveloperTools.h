#pragma once

#include <functional>
#include <vector>

#include "core/Engine.h"

namespace game {

/// What only development builds show. Comes before the level manager, which shows or hides it.
void AddDeveloperTools();

/// The editor of grid levels, hidden.
GameObject& AddTileGrid();

/// Something that the game can do and doesn't, to be looked at.
struct DeveloperTrial {
    const char* name;
    std::function<void()> run;
};
std::vector<DeveloperTrial> AddDeveloperTrials();

/// Below the settings, hidden.
GameObject& AddAccountButtons();

/// Hidden: nobody looks through them before a developer wishes to.
void AddDeveloperCameras();

}  // namespace game
