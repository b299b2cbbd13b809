/*
 * Fills a tile grid from the cells of a sheet by way of the level editor, then checks the saved
 * text, the tiles' places and which of their parts are shown.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "features/tilegrid/LevelEditor.h"
#include "features/tilegrid/ReadGoogleSheet.h"
#include "features/tilegrid/Tiles.h"

namespace game {
namespace {

// Gives a tile just the child objects that the grid may switch on and off, so no full model is
// needed.
Tiles& BareTile(GameObject& grid) {
    Tiles& tile = GameObject::Create("tile", &grid).Add<Tiles>();
    auto model = [&tile] { return Ref<GameObject>(&GameObject::Create("model", &tile.Object())); };
    for (auto* part : {&tile.InsideTileModel, &tile.OutsideTileModel, &tile.ExitTileModel, &tile.Lock, &tile.Obstacles})
        *part = model();
    for (int color = 0; color < 4; ++color) tile.Cars.push_back(model());
    return tile;
}

TEST(TileGrid, KeepsWhatASheetSays) {
    CoreScene scene;
    auto& grid = GameObject::Create("grid").Add<TileGrid>();
    grid.SampleTile = &BareTile;
    auto& editor = GameObject::Create("editor").Add<LevelEditor>();
    editor.CreatedLevel = &grid;

    const auto cells = ReadGoogleSheet::CellsOf(R"({"values":[["2,1,1","0,0,0"],["4,0,0","9,9,9"]]})");
    editor.SetLevelByGoogleSheet(cells.SheetData, cells.rows, cells.columns);
    // The code 9,9,9 comes back as 0,0,0; the other cells return unchanged.
    EXPECT_EQ(editor.SaveLevel().LevelCodeNames, "2,1,1/0,0,0/4,0,0/0,0,0");
    // Two by two tiles of size 1 lie centred on the origin, hence the halves.
    EXPECT_EQ(grid.TileAt(0, 0)->Transform().Position(), vec3(-0.5f, 0, 0.5f));
    EXPECT_TRUE(grid.TileAt(0, 0)->Lock->ActiveSelf());
    EXPECT_FALSE(grid.TileAt(1, 0)->InsideTileModel->ActiveSelf());
    EXPECT_ANY_THROW(ReadGoogleSheet::CellsOf(R"({"values":[]})"));
}

}  // namespace
}  // namespace game
