/*
 * Keeps the colours and measures of the shared look in one place. Each function returns a fresh
 * style by value, so a caller may change its copy without touching other pieces. Shapes differ in
 * lip, shadow and gloss to set big buttons apart from quiet controls and flat fields. What a shape
 * doesn't name keeps the default of its style type, and the named members must stay in the order
 * of their declaration.
 */
#include "kit/pieces/Style.h"

#include "engine/ui/Graphic.h"

namespace game::kit {

using engine::Rgb;

namespace {

struct ToneColors {
    unsigned top, bottom, border, lip;
};

const ToneColors& ColorsOf(Tone tone) {
    // Indexed by Tone, so the rows must keep its order, and a new tone needs a row here.
    static const ToneColors colors[] = {
        {0xFFC83D, 0xFF9C00, 0xFFE59A, 0xC26A00},
        {0x60E080, 0x27AF4F, 0xB6F7C6, 0x12803A},
        {0xFF7080, 0xE0344C, 0xFFFFFF, 0xA01E34},
    };
    return colors[static_cast<int>(tone)];
}

}  // namespace

BoxStyle ButtonShape(Tone tone, float radius) {
    const ToneColors& colors = ColorsOf(tone);
    return {.top = Rgb(colors.top),
            .bottom = Rgb(colors.bottom),
            .radius = radius,
            .border = 5,
            .borderColor = Rgb(colors.border),
            .lip = 12,
            .lipColor = Rgb(colors.lip),
            .shadowBlur = 18,
            .shadowOffset = {0, -14},
            .shadowColor = Rgb(0x180C45, 0.45f),
            .gloss = 0.22f};
}

BoxStyle ControlShape(float radius) {
    return {.top = Rgb(0x5B3FA9),
            .bottom = Rgb(0x412A86),
            .radius = radius,
            .border = 4,
            .borderColor = Rgb(0x8F74DD),
            .lip = 7,
            .lipColor = Rgb(0x2A1A5C),
            .shadowBlur = 12,
            .shadowOffset = {0, -9},
            .shadowColor = Rgb(0x180C45, 0.35f),
            .gloss = 0.1f};
}

// AddBarText takes its outline from the bottom colour, so a change here shows there too.
BoxStyle HollowShape(float radius) { return {.top = Rgb(0x24154F), .bottom = Rgb(0x2E1D63), .radius = radius}; }

BoxStyle FieldShape(float radius) { return {.top = Rgb(0x3F2A93), .bottom = Rgb(0x3F2A93), .radius = radius}; }

BoxStyle BarFillShape() { return {.top = Rgb(0xFFDF62), .bottom = Rgb(0xFFB100), .radius = 1000, .gloss = 0.35f}; }

BoxStyle PanelShape() {
    return {.top = Rgb(0x7C5DE0),
            .bottom = Rgb(0x5A3FBE),
            .radius = 76,
            .border = 8,
            .borderColor = Rgb(0xB49BFF),
            .lip = 16,
            .lipColor = Rgb(0x2A1A5C),
            .shadowBlur = 60,
            .shadowOffset = {0, -30},
            .shadowColor = Rgb(0x0C0530, 0.6f)};
}

// Derives the shading from one colour: the top goes 14 percent of the way to white, the bottom
// keeps 93 percent of its brightness and its full alpha.
BoxStyle RoundShape(unsigned color, float border) {
    vec4 middle = Rgb(color);
    return {.top = glm::mix(middle, vec4(1), 0.14f),
            .bottom = middle * vec4(0.93f, 0.93f, 0.93f, 1),
            .radius = 1000,
            .border = border,
            .borderColor = vec4(1),
            .lip = 4,
            .lipColor = Rgb(0x180C45, 0.6f)};
}

// The shadow grows with the letters, so that small and large texts look alike: a size of 100 drops
// it by 7.
TextStyle Letters(float size) {
    return {.size = size,
            .weight = engine::FontWeight::ExtraBold,
            .shadowOffset = {0, -size * 0.07f},
            .shadowColor = Rgb(0x1A0D45, 0.45f)};
}

}  // namespace game::kit
