#pragma once

#include <functional>

#include "core/Engine.h"
#include "features/tilegrid/LevelData.h"

namespace game {

class Tiles;

/// A grid of tiles around the middle of its object, with rows from the top.
class TileGrid : public Component {
public:
    /// Makes one more tile below an object.
    std::function<Tiles&(GameObject&)> SampleTile;
    vec2 TileSize{1};

    /// Replaces the grid by that of a level. Tiles beyond its text are plain.
    void Build(const LevelData& level);
    LevelData Read() const;
    Tiles* TileAt(int row, int column) const;

private:
    Ref<GameObject> _createdLevel;
    int _columns = 0, _rows = 0;
};

}  // namespace game
