/*
 * Lays out interface children: Row lines up the active ones and takes their total width, and
 * Column keeps a centred strip at most 1080 wide.
 */
#include "ui/kit/Row.h"

namespace game::kit {

using engine::vec2;

void Row::Arrange() {
    float x = _margin;
    for (engine::GameObject* child : Object().Children()) {
        if (!child->ActiveSelf()) continue;
        engine::UIRect& rect = child->Rect();
        float width = rect.Size().x;
        rect.SetAnchor({0, 0.5f});
        // x is the child's left edge, while the position is that of its pivot: with x 10, width
        // 100 and pivot 0.5 it is 60.
        rect.SetAnchoredPosition({x + width * rect.Pivot().x, rect.AnchoredPosition().y});
        x += width + _spacing;
    }
    // Takes back the spacing after the last child. With margin 10, spacing 5 and widths 100 and
    // 50, x ends at 170 and the row is 175 wide.
    vec2 size{x - _spacing + _margin, Rect().SizeDelta().y};
    if (size != Rect().SizeDelta()) Rect().SetSizeDelta(size);
}

void Column::FitScreen() {
    constexpr float kWidth = 1080;
    float room = Object().Parent()->Rect().Size().x;
    Rect().SetAnchors({0.5f, 0}, {0.5f, 1});
    Rect().SetSizeDelta({glm::min(room, kWidth), 0});
    Rect().SetAnchoredPosition({0, 0});
}

}  // namespace game::kit
