/*
 * Fills a TileGrid from an empty text, a sheet's text or an authored file, and lets taps change
 * single tiles in between. SaveLevel reads the result back in the form that Build takes.
 */
#include "features/tilegrid/LevelEditor.h"

#include "core/Authored.h"
#include "engine/Input.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "features/tilegrid/Tiles.h"

namespace game {

void LevelEditor::CreateLevel() { CreatedLevel->Build({HorizontalTileCount, VerticalTileCount, ""}); }

void LevelEditor::OnFrame() {
    if (!Input::WentDown() || Canvas::PointerIsOverUI(Input::Pointer())) return;
    const Ray ray = Camera::Main()->ScreenToRay(Input::Pointer());
    // The layer mask keeps other colliders from catching the tap, and tiles farther than 100 units
    // along the ray are not hit.
    const RayHit hit = Raycast(ray.origin, ray.direction, 100, LayerMask(Tiles::Layer));
    if (Tiles* tile = hit ? hit.object->Get<Tiles>() : nullptr) tile->NextKind();
}

LevelData LevelEditor::SaveLevel() const { return CreatedLevel->Read(); }

void LevelEditor::SetLevelByGoogleSheet(const std::string& SheetData, int RowCount, int ColumnCount) {
    CreatedLevel->Build({ColumnCount, RowCount, SheetData});
}

void LevelGenerator::SetLevelData(const std::string& levelIndex) {
    try {
        // The file is read before Build is entered, so when reading throws, the present grid
        // stays.
        CreatedLevel->Build(ReadAuthored<LevelData>("tilegrid/Level-" + levelIndex + ".json"));
    } catch (const std::exception& problem) {
        Log(LogKind::Info, problem.what());
    }
}

}  // namespace game
