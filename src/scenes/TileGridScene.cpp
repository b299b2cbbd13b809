/*
 * Builds a developers' tool for grid levels, switched off until someone activates the returned
 * object. The editor and the generator work on the same TileGrid, and the sheet reader reaches it
 * through the editor. A row of buttons calls them directly, and the grid has its own camera,
 * placed with it far from the tables.
 */
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "engine/render/MeshBuilder.h"
#include "engine/render/MeshRenderer.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "features/tilegrid/LevelEditor.h"
#include "features/tilegrid/ReadGoogleSheet.h"
#include "features/tilegrid/Tiles.h"
#include "kit/pieces/Pieces.h"
#include "scenes/DeveloperTools.h"

namespace game {

namespace {

using namespace kit;

constexpr int kOverDeveloperTools = 16;
constexpr vec3 kPlace{300, 0, 0};  // out of sight of the tables

GameObject& AddModel(GameObject& tile, const char* name, vec3 size, unsigned color, float height = 0) {
    return GameObject::Create(name, &tile, [&](GameObject& model) {
        model.Transform().SetLocalPosition({0, height, 0});
        model.Add<MeshRenderer>(MeshBuilder().Color(Rgb(color)).RoundedBox(size, 0.12f, 0.05f).Build());
    });
}

// Builds all looks of a tile at once. The three grounds share one place and size, so only one of
// them should be visible at a time. The collider is 0.6 high and centred at 0.3, so it stands on
// the ground instead of reaching below it.
Tiles& AddTile(GameObject& grid) {
    GameObject& object = GameObject::Create("Tile", &grid, [](GameObject& tile) {
        tile.Layer = Tiles::Layer;
        tile.Add<Collider>(vec3(1, 0.6f, 1), vec3(0, 0.3f, 0));
        auto& parts = tile.Add<Tiles>();
        const vec3 ground{0.94f, 0.1f, 0.94f}, car{0.7f, 0.4f, 0.5f};
        parts.InsideTileModel = &AddModel(tile, "Inside", ground, 0xB9A6FF);
        parts.OutsideTileModel = &AddModel(tile, "Outside", ground, 0x4A3A8C);
        parts.ExitTileModel = &AddModel(tile, "Exit", ground, 0x4CC96B);
        parts.Obstacles = &AddModel(tile, "Obstacle", {0.6f, 0.5f, 0.6f}, 0x8A6A4F, 0.1f);
        parts.Lock = &AddModel(tile, "Lock", {0.25f, 0.25f, 0.25f}, 0xFFC94D, 0.5f);
        // The order of the colours is the order in Cars, so an index into that list stands for a
        // colour.
        for (unsigned color : {0x3FA4FF, 0xFF5B61, 0xA65BFF, 0xFF9A3D})
            parts.Cars.push_back(&AddModel(tile, "Car", car, color, 0.1f));
    });
    return *object.Get<Tiles>();
}

}  // namespace

GameObject& AddTileGrid() {
    return GameObject::Create("TileGrid", nullptr, [](GameObject& object) {
        object.SetActive(false);
        GameObject& place = GameObject::Create("Grid", &object);
        place.Transform().SetPosition(kPlace);
        auto& grid = place.Add<TileGrid>();
        // The grid gets the function, not a finished tile; each call makes a new one under the
        // object passed in.
        grid.SampleTile = &AddTile;
        auto& editor = object.Add<LevelEditor>();
        editor.CreatedLevel = &grid;
        auto& generator = object.Add<LevelGenerator>();
        generator.CreatedLevel = &grid;
        auto& sheet = object.Add<ReadGoogleSheet>();
        sheet.Editor = &editor;
        // A child of the grid's place, so it follows if kPlace changes.
        GameObject::Create("Camera", &place, [](GameObject& eye) {
            eye.Transform().SetLocalPosition({0, 14, -7});
            eye.Transform().SetLocalEulerAngles({68, 0, 0});
            eye.Add<Camera>();
        });

        GameObject& buttons = GameObject::CreateUI("TileGridButtons", &object,
                                                   [](GameObject& canvas) { canvas.Add<Canvas>(kOverDeveloperTools); });
        float x = -420;
        // Takes the current x and then moves it on, so the order of the calls is the order on
        // screen: -420, -210, 0, 210 and 420, with gaps of 10. The name is also the caption.
        auto add = [&](const char* name, Tone tone) -> Button& {
            const Place spot{.anchor = {0.5f, 0}, .position = {x, 250}, .size = {200, 96}};
            x += 210;
            return AddBigButton(buttons, name, tone, name, spot);
        };
        add("New grid", Tone::Green).OnClick([&editor] { editor.CreateLevel(); });
        add("Level 1", Tone::Green).OnClick([&generator] { generator.SetLevelData("1"); });
        add("Read sheet", Tone::Yellow).OnClick([&sheet] { sheet.ReadSheet(); });
        add("Print", Tone::Yellow).OnClick([&editor] { Log(LogKind::Info, editor.SaveLevel().LevelCodeNames); });
        // Only switches the tool off; nothing is destroyed, so the references in the handlers stay
        // valid for the next time.
        add("Leave", Tone::Red).OnClick([&object] { object.SetActive(false); });
    });
}

}  // namespace game
