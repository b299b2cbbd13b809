/*
 * Lays out the active children from left to right and wraps them into rows, then sets its own
 * height to fit.
 */
#include "features/shop/ShopShelf.h"

namespace game {

void ShopShelf::Arrange() {
    const float width = Rect().SizeDelta().x;
    vec2 corner{0};
    float rowHeight = 0;
    for (GameObject* child : Object().Children()) {
        if (!child->ActiveSelf()) continue;
        UIRect& rect = child->Rect();
        const vec2 size = rect.SizeDelta();
        // The first child of a row never wraps, so one wider than the shelf leaves no empty row
        // above it.
        if (corner.x > 0 && corner.x + size.x > width) {
            corner = {0, corner.y + rowHeight + _spacing};
            rowHeight = 0;
        }
        rect.SetAnchor({0, 1});
        rect.SetPivot(vec2(0.5f));
        // The corner counts downwards, the anchored position upwards: a 100 by 60 child at the
        // corner (0, 0) gets (50, -30).
        rect.SetAnchoredPosition({corner.x + size.x / 2, -corner.y - size.y / 2});
        corner.x += size.x + _spacing;
        rowHeight = std::max(rowHeight, size.y);
    }
    Rect().SetSizeDelta({width, corner.y + rowHeight});
}

}  // namespace game
