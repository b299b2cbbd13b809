/*
 * Builds tiles from a level's text and reads them back into the same form. Build makes them row by
 * row, and Read and TileAt rely on finding the children in that order. SampleTile has to be set
 * before Build makes a tile.
 */
#include "features/tilegrid/TileGrid.h"

#include <sstream>

#include "features/tilegrid/Tiles.h"

namespace game {

void TileGrid::Build(const LevelData& level) {
    if (_createdLevel) _createdLevel->Destroy();
    _columns = level.HorizontalTileCount;
    _rows = level.VerticalTileCount;
    GameObject& grid = GameObject::Create("CreatedLevel", &Object());
    _createdLevel = &grid;
    std::istringstream codes(level.LevelCodeNames);
    for (int row = 0; row < _rows; ++row)
        for (int column = 0; column < _columns; ++column) {
            Tiles& tile = SampleTile(grid);
            // Centres the grid in half steps: 5 columns give x from -2 to 2, and 6 rows give y
            // from 2.5 at the top down to -2.5.
            const vec2 place(static_cast<float>(2 * column + 1 - _columns) / 2,
                             static_cast<float>(_rows - 1 - 2 * row) / 2);
            tile.Transform().SetLocalPosition({place.x * TileSize.x, 0, place.y * TileSize.y});
            std::string code;
            // Past the end of the text the code stays empty, which the tile reads as plain.
            std::getline(codes, code, '/');
            tile.SetTileByCodeName(code);
        }
}

LevelData TileGrid::Read() const {
    LevelData level{_columns, _rows, ""};
    if (!_createdLevel) return level;
    for (const Tiles* tile : _createdLevel->GetAllInChildren<Tiles>())
        level.LevelCodeNames += (level.LevelCodeNames.empty() ? "" : "/") + tile->CreateCodeName();
    return level;
}

Tiles* TileGrid::TileAt(int row, int column) const {
    if (!_createdLevel || row < 0 || row >= _rows || column < 0 || column >= _columns) return nullptr;
    // With 5 columns, row 1 and column 2 give index 7.
    return _createdLevel->GetAllInChildren<Tiles>().at(static_cast<std::size_t>(row * _columns + column));
}

}  // namespace game
