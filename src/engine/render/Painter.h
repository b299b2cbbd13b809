#pragma once

#include <cstdint>
#include <functional>
#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Pose.h"
#include "engine/render/TextMeter.h"

namespace engine {

class PictureAtlas;

/// An upright rectangle, y upward.
struct Area {
    vec2 min{0}, max{0};
    vec2 Size() const { return max - min; }
    vec2 Center() const { return (min + max) * 0.5f; }
    Area Grown(float by) const { return {min - by, max + by}; }
};

/// A rounded shape, from its shadow up to its gloss. What has no size or alpha isn't drawn.
struct BoxStyle {
    vec4 top{1}, bottom{1};  ///< colours of the filling, blended from top to bottom
    float radius = 0;        ///< limited to half of the smaller side
    float border = 0;        ///< inside the rectangle
    vec4 borderColor{1};
    float lip = 0;  ///< thickness of the solid lower edge on which a button stands, below the rectangle
    vec4 lipColor{0};
    float shadowBlur = 0;
    vec2 shadowOffset{0};
    vec4 shadowColor{0, 0, 0, 0};
    float gloss = 0;  ///< 0..1, a light sheen on the upper half
};

struct TextStyle {
    float size = 40;  ///< height of a line's letters, in units of the painter
    FontWeight weight = FontWeight::Bold;
    vec4 color{1};
    float outline = 0;
    vec4 outlineColor{0, 0, 0, 1};
    vec2 shadowOffset{0};
    vec4 shadowColor{0, 0, 0, 0};
};

/// What the painter gives to the graphics chip.
struct PaintPoint {
    vec4 position;  ///< in clip space
    vec2 picture;
    uint32_t color;
    float greyness;
    bool operator==(const PaintPoint&) const = default;
};

/// Paints flat things: the user interface over the screen, and signs that stand in the world. Everything goes into as few
/// draw calls as possible, mostly one. Only exists while a frame is drawn.
class Painter {
public:
    /// From here on positions are in a space that this matrix takes to pixels.
    void SetTransform(const glm::mat4& toPixels);
    /// All that follows is multiplied by it.
    void SetAlpha(float alpha) { _alpha = alpha; }
    float Alpha() const { return _alpha; }
    /// 1 paints in greys, for things that can't be used.
    void SetGreyness(float greyness) { _greyness = greyness; }

    void Box(const Area& area, const BoxStyle& style);
    /// A picture of GENERATED_ASSETS_DIR "icons/NAME.svg", as large as fits into the area, in the middle.
    void Icon(std::string_view name, const Area& area, vec4 tint = vec4(1));
    /// Any picture file (path under one of the asset folders), stretched. With `slice` > 0 that many of its pixels on each
    /// side keep their size, scaled by `sliceScale`.
    void Picture(std::string_view path, const Area& area, vec4 tint = vec4(1), float slice = 0, float sliceScale = 1);
    /// Signs from that point of the base line to the right.
    void Text(vec2 baseline, std::string_view text, const TextStyle& style);
    /// A soft round spot, for glows and particles.
    void Glow(vec2 center, float radius, vec4 color);
    /// A turned rectangle of one colour.
    void Chip(vec2 center, vec2 right, vec2 up, vec4 color);

    /// Paints only inside the area (which must be upright on the screen) until `PopClip`; clips within clips intersect.
    void PushClip(const Area& area);
    void PopClip();
    /// Shows a share of what is painted until it is set to 1 again: a round dial that starts at the top and runs clockwise.
    void SetDial(vec2 center, float share);

    /// For those who draw: `pixelsToClip` takes pixels to the target's clip space.
    Painter(PictureAtlas& atlas, const glm::mat4& pixelsToClip, std::function<void(Painter&)> flush);
    ~Painter();
    Painter(const Painter&) = delete;
    /// Draws what has been painted so far.
    void Flush();

    std::vector<PaintPoint> points;
    std::vector<uint32_t> indices;

private:
    // A step on the way from outside a rounded shape to its inside.
    struct Level {
        float inset;
        float alpha;
    };
    enum class Inside { Filled, Open };

    void Rounded(const Area& area, float radius, std::initializer_list<Level> levels, Inside inside, vec4 top,
                 vec4 bottom);
    void Rounded(const Area& area, float radius, const Level* levels, int count, Inside inside, vec4 top, vec4 bottom);
    void Shadow(const Area& area, const BoxStyle& style);
    void Quad(const Area& area, vec2 pictureMin, vec2 pictureMax, vec4 color);
    void Letters(vec2 baseline, std::string_view text, const TextStyle& style, float outline, vec4 color);
    void Add(vec2 position, vec2 picture, vec4 color);
    // Ends a piece: what was added since `firstPoint` and `firstIndex` is cut to the clips.
    void Cut(std::size_t firstPoint, std::size_t firstIndex);
    void CutTriangle(const PaintPoint* corners, const vec3* planes, int count);

    PictureAtlas& _atlas;
    std::function<void(Painter&)> _flush;
    std::vector<Area> _clips;  // in clip space
    std::vector<vec2> _outline;
    glm::mat4 _pixelsToClip, _toClip{1};
    float _unitsPerPixel = 1;
    float _alpha = 1;
    float _greyness = 0;
    float _dialShare = 1;
    vec2 _dialCenter{0}, _dialTop{0, 1}, _dialEnd{0, 1};  // in clip space
};

}  // namespace engine
