/*
 * Draws a shape, a picture or both, tinted by the graphic's colour, and limits them to the filled
 * part with a dial or a clip. Greyness, dial and clip belong to the painter, so Paint puts each
 * back; otherwise they would mark what is drawn next.
 */
#include "engine/ui/Image.h"

#include <algorithm>

namespace engine {

void Image::PaintWhole(Painter& painter, const Area& area) const {
    if (_shape || _picture.empty()) {
        BoxStyle style = _shape.value_or(BoxStyle());
        for (vec4* color : {&style.top, &style.bottom, &style.borderColor, &style.lipColor, &style.shadowColor})
            *color *= Color();
        // A pressed button moves down into its own lip.
        style.lip = std::max(0.0f, style.lip - Sinking());
        painter.Box(area, style);
    }
    // With a shape set, the picture lies on top of it.
    if (_picture.empty()) return;
    if (_picture.find('.') == std::string::npos)
        painter.Icon(_picture, area, Color());
    else
        painter.Picture(_picture, area, Color(), _slice);
}

void Image::Paint(Painter& painter) {
    if (_fill <= 0) return;
    Area area = Box();
    painter.SetGreyness(_greyness);
    if (_fill >= 1) {
        PaintWhole(painter, area);
    } else if (_fillMethod == FillMethod::Radial) {
        painter.SetDial(area.Center(), _fill);
        PaintWhole(painter, area);
        painter.SetDial(area.Center(), 1);
    } else if (_shape && _picture.empty() && _fillMethod == FillMethod::Horizontal) {
        // A bar keeps its round end; while it is too short for that, it grows out of the left one.
        Area bar = area, shown = area;
        shown.max.x = area.min.x + area.Size().x * _fill;
        // A bar 200 long and 40 high, filled to 0.1, is drawn 40 long to have room for its round
        // end, and the clip then cuts it at 20.
        bar.max.x = std::min(area.max.x, std::max(shown.max.x, area.min.x + area.Size().y));
        painter.PushClip(shown);
        PaintWhole(painter, bar);
        painter.PopClip();
    } else {
        Area shown = area;
        int axis = _fillMethod == FillMethod::Horizontal ? 0 : 1;
        shown.max[axis] = area.min[axis] + area.Size()[axis] * _fill;
        painter.PushClip(shown);
        PaintWhole(painter, area);
        painter.PopClip();
    }
    painter.SetGreyness(0);
}

}  // namespace engine
