/*
 * Lays out children in a line and keeps columns and menus within a phone's width. A Row measures
 * its shown children, places them one after another and takes their total length, so that whatever
 * holds it can measure it in turn. The column and the bottom menu are built inside a SafeArea,
 * which is handed the menu and its two possible places.
 */
#include "kit/pieces/Row.h"

#include "engine/ui/Label.h"
#include "kit/SafeArea.h"
#include "kit/pieces/Pieces.h"

namespace game::kit {

using engine::vec2;

void Row::Arrange() {
    const int axis = _isVertical ? 1 : 0;
    float way = _margin;
    for (engine::GameObject* child : Object().Children()) {
        if (!child->ActiveSelf()) continue;
        // An inner row takes its new length first, or this one would measure the old.
        if (auto* inner = child->Get<Row>()) inner->Arrange();
        engine::UIRect& rect = child->Rect();
        float length = rect.Size()[axis];
        if (length <= 0) continue;
        vec2 position = rect.AnchoredPosition();
        // The pivot decides which point of the child is placed. Widths of 100, 84 and 60 with a
        // spacing of 20 and central pivots land at 50, 162 and 254.
        position[axis] = _isVertical ? -way - length * (1 - rect.Pivot().y) : way + length * rect.Pivot().x;
        rect.SetAnchor(_isVertical ? vec2(0.5f, 1) : vec2(0, 0.5f));
        rect.SetAnchoredPosition(position);
        way += length + _spacing;
    }
    vec2 size = Rect().SizeDelta();
    // Takes back the spacing after the last child: the example gives 304 - 20 = 284. The lower
    // bound of 0 matters when nothing is shown.
    size[axis] = glm::max(way - _spacing + _margin, 0.0f);
    if (size != Rect().SizeDelta()) Rect().SetSizeDelta(size);
}

void FitsWords::Fit() {
    const float width = Object().Get<engine::Label>()->PreferredWidth() + 4;
    if (Rect().SizeDelta().x != width) Rect().SetSizeDelta({width, Rect().SizeDelta().y});
}

void Column::FitScreen() {
    constexpr float kWidth = 1080;
    float room = Object().Parent()->Rect().Size().x;
    // Anchored from bottom to top, so a size delta of 0 means the parent's full height.
    Rect().SetAnchors({0.5f, 0}, {0.5f, 1});
    Rect().SetSizeDelta({glm::min(room, kWidth), 0});
    Rect().SetAnchoredPosition({0, 0});
}

engine::GameObject& AddSafeColumn(engine::GameObject& canvas) {
    GameObject& safe = AddLayer(canvas, "SafeArea");
    safe.Add<SafeArea>();
    GameObject& column = AddLayer(safe, "Column");
    column.Add<Column>();
    return column;
}

// The column must lie within a SafeArea, as one from AddSafeColumn does.
engine::GameObject& AddBottomMenu(engine::GameObject& column) {
    auto addPlace = [&column](const char* name, float height, float scale) -> GameObject& {
        GameObject& place = AddLayer(column, name);
        // With the pivot at the bottom, the smaller scale draws the menu down to its lower edge,
        // not to its middle.
        place.Rect().SetPivot({0.5f, 0});
        place.Rect().SetAnchoredPosition({0, height});
        place.Transform().SetLocalScale(scale);
        return place;
    };
    // Above a banner there is a little less room below the table of a short phone.
    SafeArea& area = *column.GetInParent<SafeArea>();
    area.noAdsBottomMenuWithoutEnergy = &addPlace("BottomMenuPlace", 0, 1);
    area.bottomMenuWithoutEnergy = &addPlace("BottomMenuPlaceAboveBanner", 112, 0.86f);
    area.BottomMenu = &addPlace("BottomMenu", 0, 1);
    return *area.BottomMenu;
}

}  // namespace game::kit
