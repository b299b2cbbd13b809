/*
 * Turns boxes, pictures, letters and other flat shapes into triangles with points in clip space,
 * and leaves the drawing to the callback given to the constructor. A shape notes where its points
 * and indices begin, adds corners through Add, which applies the current transform, alpha and
 * greyness, and hands that range to Cut, which trims it to the innermost clip and the dial. So
 * state must be set before the shape it is meant for, and later shapes lie over earlier ones.
 */
#include "engine/render/Painter.h"

#include <glm/gtc/constants.hpp>

#include <algorithm>
#include <array>
#include <cmath>

#include "engine/render/Convex.h"
#include "engine/render/PictureAtlas.h"

namespace engine {

namespace {

uint32_t Packed(vec4 color) {
    const vec4 bytes = glm::clamp(color, 0.0f, 1.0f) * 255.0f + 0.5f;
    return static_cast<uint32_t>(bytes.r) | static_cast<uint32_t>(bytes.g) << 8 | static_cast<uint32_t>(bytes.b) << 16 |
           static_cast<uint32_t>(bytes.a) << 24;
}

vec4 Unpacked(uint32_t color) { return vec4(color & 255, color >> 8 & 255, color >> 16 & 255, color >> 24) / 255.0f; }

vec2 Project(const glm::mat4& matrix, vec2 point) {
    const vec4 projected = matrix * vec4(point, 0, 1);
    return vec2(projected) / projected.w;
}

// Directions of a quarter turn; corners of all sizes share them.
const std::vector<vec2>& QuarterTurn(int segments) {
    // Has room for up to 16 segments. Both ends belong to a turn, so 2 segments give three
    // directions, at 0, 45 and 90 degrees.
    static std::array<std::vector<vec2>, 17> turns;
    auto& turn = turns[segments];
    if (turn.empty())
        for (int i = 0; i <= segments; ++i) {
            const float angle = glm::half_pi<float>() * i / segments;
            turn.emplace_back(std::cos(angle), std::sin(angle));
        }
    return turn;
}

// Adds 4 * (segments + 1) points, anticlockwise from the upper right corner. An inset shrinks half
// size and radius alike, so rings share their corner centres: 100 by 40 with radius 10 has one at
// (40, 10) from the middle, and so has inset 2, with half size (48, 18) and radius 8. At radius 0
// the points of a corner coincide but keep their number, which joining the rings relies on.
void AddOutline(std::vector<vec2>& outline, const Area& area, float radius, float inset, int segments) {
    const vec2 center = area.Center();
    const vec2 half = glm::max(area.Size() * 0.5f - inset, vec2(0));
    const float round = glm::clamp(radius - inset, 0.0f, glm::min(half.x, half.y));
    const std::vector<vec2>& turn = QuarterTurn(segments);
    for (int corner = 0; corner < 4; ++corner) {
        const vec2 side(corner == 0 || corner == 3 ? 1 : -1, corner < 2 ? 1 : -1);
        for (const vec2 direction : turn) {
            const vec2 turned = corner == 0   ? direction
                                : corner == 1 ? vec2(-direction.y, direction.x)
                                : corner == 2 ? -direction
                                              : vec2(direction.y, -direction.x);
            outline.push_back(center + side * (half - round) + turned * round);
        }
    }
}

// Left of the line from `from` to `to`, as a plane for points with a third part of 1.
vec3 LeftOf(vec2 from, vec2 to) {
    // Positive on the left: from (0, 0) to (1, 0) the plane is (0, 1, 0), and the point (0, 1)
    // gives 1. The normal has no fixed length, so only signs and ratios count.
    const vec2 normal(from.y - to.y, to.x - from.x);
    return {normal, -glm::dot(normal, from)};
}

PaintPoint Between(const PaintPoint& a, const PaintPoint& b, float share) {
    return {glm::mix(a.position, b.position, share), glm::mix(a.picture, b.picture, share),
            Packed(glm::mix(Unpacked(a.color), Unpacked(b.color), share)), a.greyness};
}

}  // namespace

// The atlas holds a callback to this painter until the destructor takes it away, so an atlas
// serves one painter at a time, and the painter must not move in memory.
Painter::Painter(PictureAtlas& atlas, const glm::mat4& pixelsToClip, std::function<void(Painter&)> flush)
    : _atlas(atlas), _flush(std::move(flush)), _pixelsToClip(pixelsToClip) {
    _atlas.OnRestart = [this] { Flush(); };
    SetTransform(glm::mat4(1));
}

Painter::~Painter() { _atlas.OnRestart = nullptr; }

void Painter::Flush() {
    if (!indices.empty()) _flush(*this);
    points.clear();
    indices.clear();
}

// Measures the pixels of a unit with a step of 0.01 from the origin along x and y, taking the
// larger: at scale 2 a step covers 0.02 pixels, so a unit covers 2 and _unitsPerPixel is 0.5. The
// floor avoids dividing by zero. Soft edges and letter sizes depend on this value.
void Painter::SetTransform(const glm::mat4& toPixels) {
    _toClip = _pixelsToClip * toPixels;
    const vec2 origin = Project(toPixels, {0, 0});
    const float pixels = glm::max(glm::distance(Project(toPixels, {0.01f, 0}), origin),
                                  glm::distance(Project(toPixels, {0, 0.01f}), origin)) *
                         100;
    _unitsPerPixel = 1 / glm::max(pixels, 1e-4f);
}

// Paints from back to front: shadow, lip, filling, gloss, border. Apart from the shadow, outer
// edges fade over one pixel, half of it on either side.
void Painter::Box(const Area& area, const BoxStyle& style) {
    const float half = _unitsPerPixel / 2;
    const vec2 size = area.Size();
    if (size.x <= 0 || size.y <= 0) return;
    const float radius = glm::min(style.radius, glm::min(size.x, size.y) / 2);
    if (style.shadowColor.a > 0) Shadow(area, style);
    if (style.lip > 0 && style.lipColor.a > 0) {
        // The lip reaches up behind the box, but is at least two radii high so that its corners
        // keep their rounding: a box from 0 to 20 with radius 10 and lip 4 gets one from -4 to 16.
        const float bottom = area.min.y - style.lip;
        const Area below{{area.min.x, bottom}, {area.max.x, glm::max(area.max.y - radius, bottom + 2 * radius)}};
        Rounded(below, radius, {{-half, 0}, {half, 1}}, Inside::Filled, style.lipColor, style.lipColor);
    }
    const bool hasBorder = style.border > 0 && style.borderColor.a > 0;
    // Under the middle of an opaque border, so that the filling never shows outside of it.
    const float start = hasBorder && style.borderColor.a > 0.99f ? style.border / 2 : 0;
    Rounded(area, radius, {{start - half, 0}, {start + half, 1}}, Inside::Filled, style.top, style.bottom);
    if (style.gloss > 0) {
        const float edge = style.border + size.y * 0.06f;
        const Area sheen{{area.min.x + edge, area.min.y + size.y * 0.52f}, area.max - edge};
        const float light = style.gloss * 0.4f;
        Rounded(sheen, glm::max(radius - edge, size.y * 0.1f), {{-half, 0}, {half, 1}}, Inside::Filled,
                vec4(1, 1, 1, light), vec4(1, 1, 1, light * 0.25f));
    }
    if (hasBorder)
        Rounded(area, radius, {{-half, 0}, {half, 1}, {style.border - half, 1}, {style.border + half, 0}}, Inside::Open,
                style.borderColor, style.borderColor);
}

void Painter::Shadow(const Area& area, const BoxStyle& style) {
    constexpr int steps = 6;
    const float blur = glm::max(style.shadowBlur, _unitsPerPixel / 2);
    const Area place{area.min + style.shadowOffset - vec2(0, style.lip), area.max + style.shadowOffset};
    const float radius = glm::max(glm::min(style.radius, glm::min(area.Size().x, area.Size().y) / 2), blur);
    Level levels[steps + 2];
    for (int i = 0; i <= steps; ++i) {
        // Alpha rises in an S-curve, from 0 at blur outside the outline through 0.5 on it to 1 at
        // blur inside.
        const float share = static_cast<float>(i) / steps;
        levels[i] = {blur * (2 * share - 1), share * share * (3 - 2 * share)};
    }
    // What an opaque box covers anyway needn't be filled.
    const bool isCovered = style.top.a * style.bottom.a * _alpha > 0.99f;
    // Deep enough to stay under the box despite offset, lip and round corners: blur 4, offset 3,
    // lip 2 and radius 10 make 19. If the shorter side is not more than twice that, no hole fits
    // and the shadow is filled.
    const float hidden =
        blur + glm::max(glm::abs(style.shadowOffset.x), glm::abs(style.shadowOffset.y)) + style.lip + radius;
    levels[steps + 1] = {hidden, 1};
    const bool isOpen = isCovered && hidden < glm::min(place.Size().x, place.Size().y) / 2;
    Rounded(place, radius, levels, isOpen ? steps + 2 : steps + 1, isOpen ? Inside::Open : Inside::Filled,
            style.shadowColor, style.shadowColor);
}

void Painter::Rounded(const Area& area, float radius, std::initializer_list<Level> levels, Inside inside, vec4 top,
                      vec4 bottom) {
    Rounded(area, radius, levels.begin(), static_cast<int>(levels.size()), inside, top, bottom);
}

// Lays one ring of points per level and joins neighbouring rings with two triangles per step. This
// works because point i of one ring faces point i of the next. Filled also closes the last ring,
// so it needs at least one level.
void Painter::Rounded(const Area& area, float radius, const Level* levels, int count, Inside inside, vec4 top,
                      vec4 bottom) {
    const std::size_t firstPoint = points.size(), firstIndex = indices.size();
    const float pixels = radius / _unitsPerPixel;
    // Grows with the root of the radius: 16 pixels give 6 segments, 81 give 13. The limit of 16 is
    // also the last entry in QuarterTurn's table.
    const int segments = pixels < 0.5f ? 1 : glm::clamp(static_cast<int>(std::sqrt(pixels) * 1.4f) + 1, 2, 16);
    const auto around = static_cast<uint32_t>(4 * (segments + 1));
    const float height = glm::max(area.Size().y, 1e-6f);
    for (int level = 0; level < count; ++level) {
        _outline.clear();
        AddOutline(_outline, area, radius, levels[level].inset, segments);
        for (const vec2 place : _outline) {
            vec4 color = glm::mix(bottom, top, glm::clamp((place.y - area.min.y) / height, 0.0f, 1.0f));
            color.a *= levels[level].alpha;
            Add(place, _atlas.White(), color);
        }
    }
    const auto base = static_cast<uint32_t>(firstPoint);
    for (int level = 0; level + 1 < count; ++level) {
        const uint32_t outer = base + level * around, inner = outer + around;
        for (uint32_t i = 0; i < around; ++i) {
            const uint32_t next = (i + 1) % around;
            indices.insert(indices.end(), {outer + i, outer + next, inner + i, inner + i, outer + next, inner + next});
        }
    }
    if (inside == Inside::Filled) {
        const uint32_t last = base + (count - 1) * around;
        FillConvex(around, [&](uint32_t a, uint32_t b, uint32_t c) {
            indices.insert(indices.end(), {last + a, last + b, last + c});
        });
    }
    Cut(firstPoint, firstIndex);
}

void Painter::Icon(std::string_view name, const Area& area, vec4 tint) {
    const vec2 size = area.Size();
    // Asked for before Quad notes its first point: if the atlas begins anew here, the flush
    // empties the lists, and a position noted earlier would be out of date.
    const PictureAtlas::Entry entry = _atlas.Icon(name, glm::min(size.x, size.y) / _unitsPerPixel);
    if (entry.pixels.x <= 0) return;
    const vec2 half = entry.pixels * glm::min(size.x / entry.pixels.x, size.y / entry.pixels.y) * 0.5f;
    Quad({area.Center() - half, area.Center() + half}, entry.min, entry.max, tint);
}

void Painter::Picture(std::string_view path, const Area& area, vec4 tint, float slice, float sliceScale) {
    const PictureAtlas::Entry entry = _atlas.File(path);
    if (entry.pixels.x <= 0) return;
    if (slice <= 0) return Quad(area, entry.min, entry.max, tint);
    // Nine parts: corners keep their size, edges stretch one way, the middle both. Slice counts
    // pixels of the picture, so 16 at scale 0.5 gives sides of 8 units. The cap at half the
    // shorter side keeps opposite corners from overlapping.
    const float side = glm::min(slice * sliceScale, glm::min(area.Size().x, area.Size().y) / 2);
    const vec2 inPicture = (entry.max - entry.min) * slice / entry.pixels;
    const vec2 places[] = {area.min, area.min + side, area.max - side, area.max};
    const vec2 cuts[] = {entry.min, entry.min + inPicture, entry.max - inPicture, entry.max};
    for (int y = 0; y < 3; ++y)
        for (int x = 0; x < 3; ++x)
            Quad({{places[x].x, places[y].y}, {places[x + 1].x, places[y + 1].y}}, {cuts[x].x, cuts[y].y},
                 {cuts[x + 1].x, cuts[y + 1].y}, tint);
}

void Painter::Text(vec2 baseline, std::string_view text, const TextStyle& style) {
    // Each layer goes over the whole text, so no letter's outline covers its neighbour's filling.
    // The shadow takes the outline's width to match the outlined letters.
    if (style.shadowColor.a > 0) Letters(baseline + style.shadowOffset, text, style, style.outline, style.shadowColor);
    if (style.outline > 0 && style.outlineColor.a > 0)
        Letters(baseline, text, style, style.outline, style.outlineColor);
    Letters(baseline, text, style, 0, style.color);
}

void Painter::Letters(vec2 baseline, std::string_view text, const TextStyle& style, float outline, vec4 color) {
    const float pixels = style.size / _unitsPerPixel;
    if (pixels < 2) return;
    for (std::size_t at = 0; at < text.size();) {
        // NextSign moves `at` on, which is what ends the loop; the look ahead uses a copy. The
        // next sign, or 0 at the end, goes into the advance below.
        const uint32_t sign = Fonts::NextSign(text, at);
        std::size_t ahead = at;
        const uint32_t next = ahead < text.size() ? Fonts::NextSign(text, ahead) : 0;
        if (sign != ' ') {
            const PictureAtlas::Entry letter = _atlas.Letter(sign, style.weight, pixels, outline / _unitsPerPixel);
            const float scale = letter.scale * _unitsPerPixel;
            const vec2 corner = baseline + letter.corner * scale;
            if (letter.pixels.x > 0) Quad({corner, corner + letter.pixels * scale}, letter.min, letter.max, color);
        }
        baseline.x += Fonts::Advance(sign, next, style.weight) * style.size;
    }
}

void Painter::Glow(vec2 center, float radius, vec4 color) {
    const PictureAtlas::Entry glow = _atlas.Glow();
    Quad({center - radius, center + radius}, glow.min, glow.max, color);
}

void Painter::Chip(vec2 center, vec2 right, vec2 up, vec4 color) {
    const std::size_t firstPoint = points.size(), firstIndex = indices.size();
    for (const vec2 corner : {-right - up, right - up, right + up, -right + up})
        Add(center + corner, _atlas.White(), color);
    const auto base = static_cast<uint32_t>(firstPoint);
    indices.insert(indices.end(), {base, base + 1, base + 2, base, base + 2, base + 3});
    Cut(firstPoint, firstIndex);
}

void Painter::Quad(const Area& area, vec2 pictureMin, vec2 pictureMax, vec4 color) {
    const std::size_t firstPoint = points.size(), firstIndex = indices.size();
    Add(area.min, pictureMin, color);
    Add({area.max.x, area.min.y}, {pictureMax.x, pictureMin.y}, color);
    Add(area.max, pictureMax, color);
    Add({area.min.x, area.max.y}, {pictureMin.x, pictureMax.y}, color);
    const auto base = static_cast<uint32_t>(firstPoint);
    indices.insert(indices.end(), {base, base + 1, base + 2, base, base + 2, base + 3});
    Cut(firstPoint, firstIndex);
}

// Multiplies the colour by its alpha for the blending: red 1 with alpha 0.5, under a painter alpha
// of 0.5, is stored as red 0.25 and alpha 0.25.
void Painter::Add(vec2 position, vec2 picture, vec4 color) {
    color.a *= _alpha;
    points.push_back(
        {_toClip * vec4(position, 0, 1), picture, Packed(vec4(vec3(color) * color.a, color.a)), _greyness});
}

// Kept in clip space, so later transforms don't move it. Each area is cut to the one below, hence
// the last alone counts. If two don't meet, min ends up above max and nothing passes Cut.
void Painter::PushClip(const Area& area) {
    const vec2 a = Project(_toClip, area.min), b = Project(_toClip, area.max);
    Area clip{glm::min(a, b), glm::max(a, b)};
    if (!_clips.empty()) clip = {glm::max(clip.min, _clips.back().min), glm::min(clip.max, _clips.back().max)};
    _clips.push_back(clip);
}

void Painter::PopClip() {
    if (!_clips.empty()) _clips.pop_back();
}

// The share runs clockwise from the top: 0.25 ends at (1, 0) from the center. The lines are fixed
// with the transform of this moment. 1 turns the dial off, 0 hides the shapes that follow.
void Painter::SetDial(vec2 center, float share) {
    _dialShare = glm::clamp(share, 0.0f, 1.0f);
    const float angle = _dialShare * glm::two_pi<float>();
    _dialCenter = Project(_toClip, center);
    _dialTop = Project(_toClip, center + vec2(0, 1));
    _dialEnd = Project(_toClip, center + vec2(std::sin(angle), std::cos(angle)));
}

// Takes the shape's triangles out of the lists and puts back what remains of each. With the dial
// off, a shape inside the clip stays untouched; one outside is gone after the resize. Indices
// count from the start of the whole list, hence the subtraction of firstPoint.
void Painter::Cut(std::size_t firstPoint, std::size_t firstIndex) {
    if (_clips.empty() && _dialShare >= 1) return;
    vec2 min(1e9f), max(-1e9f);
    for (std::size_t i = firstPoint; i < points.size(); ++i) {
        min = glm::min(min, vec2(points[i].position));
        max = glm::max(max, vec2(points[i].position));
    }
    const Area clip = _clips.empty() ? Area{vec2(-1e9f), vec2(1e9f)} : _clips.back();
    const bool isInside = glm::all(glm::greaterThanEqual(min, clip.min)) && glm::all(glm::lessThanEqual(max, clip.max));
    if (isInside && _dialShare >= 1) return;

    const std::vector<PaintPoint> cutPoints(points.begin() + static_cast<std::ptrdiff_t>(firstPoint), points.end());
    const std::vector<uint32_t> cutIndices(indices.begin() + static_cast<std::ptrdiff_t>(firstIndex), indices.end());
    points.resize(firstPoint);
    indices.resize(firstIndex);
    const bool isOutside =
        glm::any(glm::greaterThanEqual(min, clip.max)) || glm::any(glm::lessThanEqual(max, clip.min));
    if (isOutside || _dialShare <= 0) return;

    // Going down from the top to the center, left is the right half. At a share of 0.25 the end
    // line then keeps its upper part.
    const vec3 rightOfTop = LeftOf(_dialTop, _dialCenter), leftOfTop = -rightOfTop,
               beforeEnd = LeftOf(_dialCenter, _dialEnd);
    const vec3 inClip[] = {{1, 0, -clip.min.x}, {0, 1, -clip.min.y}, {-1, 0, clip.max.x}, {0, -1, clip.max.y}};
    vec3 planes[6];
    std::copy_n(inClip, 4, planes);
    for (std::size_t i = 0; i < cutIndices.size(); i += 3) {
        const PaintPoint corners[] = {cutPoints[cutIndices[i] - firstPoint], cutPoints[cutIndices[i + 1] - firstPoint],
                                      cutPoints[cutIndices[i + 2] - firstPoint]};
        if (_dialShare >= 1) {
            CutTriangle(corners, planes, 4);
            continue;
        }
        // Up to half a turn both lines limit the slice, beyond that it has a whole right half.
        planes[4] = rightOfTop;
        planes[5] = beforeEnd;
        CutTriangle(corners, planes, _dialShare <= 0.5f ? 6 : 5);
        // At a share of 0.75 the right half is whole, and the end line keeps the lower part of the
        // left half.
        planes[4] = leftOfTop;
        if (_dialShare > 0.5f) CutTriangle(corners, planes, 6);
    }
}

// Cuts a convex polygon by one plane after another. A plane adds at most one corner, so a triangle
// and six planes reach 9 of the 12 places.
void Painter::CutTriangle(const PaintPoint* corners, const vec3* planes, int count) {
    std::array<PaintPoint, 12> polygon, kept;
    int size = 3;
    std::copy_n(corners, 3, polygon.begin());
    for (int plane = 0; plane < count && size > 0; ++plane) {
        int keptSize = 0;
        const auto distance = [&](const PaintPoint& point) {
            return glm::dot(planes[plane], vec3(vec2(point.position), 1));
        };
        for (int i = 0; i < size; ++i) {
            const PaintPoint &here = polygon[i], &next = polygon[(i + 1) % size];
            const float a = distance(here), b = distance(next);
            if (a >= 0) kept[keptSize++] = here;
            // The signs differ here, so a - b isn't zero: distances 3 and -1 put the new corner at
            // 0.75 of the way.
            if ((a >= 0) != (b >= 0)) kept[keptSize++] = Between(here, next, a / (a - b));
        }
        polygon = kept;
        size = keptSize;
    }
    const auto base = static_cast<uint32_t>(points.size());
    points.insert(points.end(), polygon.begin(), polygon.begin() + size);
    // A fan around the first corner; fewer than three corners give no triangle.
    for (int i = 1; i + 1 < size; ++i)
        indices.insert(indices.end(), {base, base + static_cast<uint32_t>(i), base + static_cast<uint32_t>(i) + 1});
}

}  // namespace engine
