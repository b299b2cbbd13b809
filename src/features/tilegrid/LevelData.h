#pragma once

#include <string>

#include "engine/Record.h"

namespace game {

/// A grid level as it is authored in assets/tilegrid/.
struct LevelData {
    int HorizontalTileCount = 0;
    int VerticalTileCount = 0;
    /// The tiles' code names, row by row from the top, with "/" between them.
    std::string LevelCodeNames;
    FIELDS(HorizontalTileCount, VerticalTileCount, LevelCodeNames)
};

}  // namespace game
