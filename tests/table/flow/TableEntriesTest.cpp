/*
 * Lays out the top of the table screen in 36 combinations of buttons, entries and targets and
 * checks that no two visible pieces overlap. Each round builds a new scene with money, buttons and
 * header, adds a layer whose TableEntries knows the header, the bar and the buttons, and lets
 * frames pass. Then the areas are compared in pairs.
 */
#include "table/flow/TableEntries.h"

#include <gtest/gtest.h>

#include "engine/Scene.h"
#include "kit/pieces/Pieces.h"
#include "kit/pieces/Row.h"

namespace game {
namespace {

using namespace kit;

/// On the screen, in canvas units.
struct Area {
    vec2 min, max;

    // Pieces meet only if they overlap by more than one unit on both axes, so touching edges and
    // rounding don't count. Spans 0 to 10 and 9 to 20 pass, as 9 + 1 is not below 10.
    bool Meets(const Area& other) const {
        return glm::all(glm::lessThan(min + 1.0f, other.max)) && glm::all(glm::lessThan(other.min + 1.0f, max));
    }
};

Area AreaOf(GameObject& piece) {
    // Two opposite corners describe the area only as long as the piece is not rotated or mirrored.
    auto toScreen = [&](vec2 corner) { return vec2(piece.Transform().WorldMatrix() * glm::vec4(corner, 0, 1)); };
    const UIRect& rect = piece.Rect();
    return {toScreen(rect.Min()), toScreen(rect.Min() + rect.Size())};
}

TEST(TableEntries, NoTwoPiecesMeetHoweverManyShow) {
    for (int buttons : {2, 3, 4})
        for (int shown : {0, 1, 2, 4})
            for (int targets : {0, 3, 5}) {
                engine::Scene scene;
                GameObject& screen = GameObject::CreateUI("Screen");
                screen.Rect().SetSizeDelta({1080, 1920});
                // Each button adds 126 units and the last 14 fall away: 2 buttons take 238, 4 take
                // 490.
                const float buttonsWidth = static_cast<float>(buttons) * 126 - 14;
                GameObject& money =
                    AddObject(screen, "Money", {.anchor = {0, 1}, .position = {286, -98}, .size = {500, 84}});
                GameObject& topButtons = AddObject(
                    screen, "Buttons",
                    {.anchor = {1, 1}, .position = {-36, -98}, .size = {buttonsWidth, 112}, .pivot = {1, 0.5f}});
                GameObject& header =
                    AddObject(screen, "Header",
                              {.anchor = {0.5f, 0.8f}, .position = {362, 148}, .size = {700, 104}, .pivot = {1, 0.5f}});
                AddObject(header, "Targets", {.size = {static_cast<float>(targets) * 88, 90}});
                GameObject& bar = AddObject(header, "Bar", {.size = {410, 90}});
                header.Add<Row>(14.0f, 12.0f);

                std::vector<GameObject*> pieces{&money, &topButtons, &header};
                GameObject::CreateUI("Entries", &screen, [&](GameObject& layer) {
                    layer.Rect().Stretch();
                    auto& entries = layer.Add<TableEntries>();
                    entries.header = &header;
                    entries.checkPointBar = &bar;
                    entries.topButtons = &topButtons;
                    // Four entries exist in each round, but hidden ones are left out of the
                    // comparison.
                    for (int i = 0; i < 4; ++i) {
                        GameObject& entry = AddObject(layer, "Entry", {.size = vec2(TableEntries::kSize)});
                        entry.SetActive(i < shown);
                        if (i < shown) pieces.push_back(&entry);
                    }
                });
                // Two frames, so that places which depend on another piece's layout have settled
                // before they are measured.
                scene.Frame();
                scene.Frame();

                // With j below i each pair is compared once and no piece with itself.
                for (std::size_t i = 0; i < pieces.size(); ++i)
                    for (std::size_t j = 0; j < i; ++j)
                        EXPECT_FALSE(AreaOf(*pieces[i]).Meets(AreaOf(*pieces[j])))
                            << pieces[i]->Name() << i << " lies on " << pieces[j]->Name() << j << " with " << buttons
                            << " buttons, " << shown << " entries and " << targets << " targets";
            }
}

}  // namespace
}  // namespace game
