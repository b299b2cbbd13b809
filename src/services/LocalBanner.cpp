/*
 * Draws the banner strip at the bottom of the screen while `isShown` is set, and nothing
 * otherwise.
 */
#include "services/LocalBanner.h"

#include "engine/render/Painter.h"
#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Graphic.h"
#include "services/Advertising.h"

namespace services {

using engine::Area;
using engine::Rgb;

void LocalBanner::Paint(engine::Painter& painter) {
    if (!isShown) return;
    const float width = engine::Canvas::FromPixels(engine::Screen::Size()).x;
    const float bottom = engine::Canvas::FromPixels(engine::Screen::SafeMin()).y;
    // From here on, coordinates are in canvas units and not in pixels.
    painter.SetTransform(glm::scale(glm::mat4(1), {engine::Canvas::ToPixels({1, 1}), 1}));
    // Starts at the screen's edge and fills the unsafe margin too, so the full banner height
    // remains above it.
    painter.Box({{0, 0}, {width, bottom + kBannerHeight}}, {.top = Rgb(0xF6F3FF), .bottom = Rgb(0xE2DCF7)});

    // With a width of 1080 and no margin, `middle` is 66 and `left` 140.
    const float middle = bottom + kBannerHeight / 2, left = width / 2 - 400;
    const Area sign{{left, middle - 34}, {left + 100, middle + 34}};
    painter.Box(sign, {.top = Rgb(0xFFC83D), .bottom = Rgb(0xFFA51E), .radius = 16});
    painter.Text({left + 21, middle - 15}, "AD", {.size = 44, .color = Rgb(0x4A3196)});
    painter.Text({left + 136, middle - 14}, "Your advertisement could be here", {.size = 42, .color = Rgb(0x4A3196)});
}

}  // namespace services
