#pragma once

#include "features/tilegrid/TileGrid.h"

namespace game {

/// Where developers lay out a grid level: each tap gives a tile its next kind.
class LevelEditor : public Component {
public:
    Ref<TileGrid> CreatedLevel;
    int HorizontalTileCount = 5;
    int VerticalTileCount = 6;

    /// A new grid of plain tiles.
    void CreateLevel();
    /// What an author puts into the next file of assets/tilegrid/.
    LevelData SaveLevel() const;
    void OnFrame() override;
    void SetLevelByGoogleSheet(const std::string& SheetData, int RowCount, int ColumnCount);
};

/// Builds the authored grid levels.
class LevelGenerator : public Singleton<LevelGenerator> {
public:
    Ref<TileGrid> CreatedLevel;

    /// Of "Level-1.json" and so on. Without such a file nothing changes.
    void SetLevelData(const std::string& levelIndex);
};

}  // namespace game
