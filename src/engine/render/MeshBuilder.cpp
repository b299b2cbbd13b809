/*
 * Builds shapes as rows of points stacked from low to high, joined by walls and, for most shapes,
 * closed by a flat top. The shape methods turn their sizes into rings, a profile or a path; `Add`
 * places and colours each point, `AddRows` and the closing methods add triangles, and `Smooth`
 * then computes the normals for the new part. `Color` and `At` affect the shapes that follow them.
 * Several shapes can be gathered before `Build` hands them over as one mesh.
 */
#include "engine/render/MeshBuilder.h"

#include <glm/gtc/constants.hpp>
#include <glm/gtc/matrix_transform.hpp>

#include <cmath>

#include "engine/render/Convex.h"

namespace engine {

namespace {

constexpr float kPi = glm::pi<float>();
constexpr int kBevelSteps = 4;

// Counterclockwise from +x, without repeating the first point, as the rows wrap around by
// themselves.
std::vector<vec2> Circle(float radius, int segments) {
    std::vector<vec2> points;
    for (int i = 0; i < segments; ++i) {
        const float angle = 2 * kPi * i / segments;
        points.push_back(radius * vec2(std::cos(angle), std::sin(angle)));
    }
    return points;
}

std::vector<vec2> RoundedRectangle(vec2 size, float radius, int cornerSegments) {
    // A tiny half size remains even when the insets use up the whole width, so the corners keep
    // their order.
    const vec2 half = glm::max(size * 0.5f, vec2(1e-5f));
    radius = glm::clamp(radius, 0.0f, glm::min(half.x, half.y));
    std::vector<vec2> points;
    for (int corner = 0; corner < 4; ++corner) {
        const vec2 side(corner == 0 || corner == 3 ? 1 : -1, corner < 2 ? 1 : -1);
        // Each corner gives `cornerSegments` + 1 points even at radius 0, where they coincide, so
        // outlines of different insets can be joined point by point.
        for (int i = 0; i <= cornerSegments; ++i) {
            const float angle = kPi / 2 * (corner + static_cast<float>(i) / cornerSegments);
            points.push_back(side * (half - radius) + radius * vec2(std::cos(angle), std::sin(angle)));
        }
    }
    return points;
}

// A wall that bends over into the top.
std::vector<Ring> RoundedWall(float height, float bevel, int steps = kBevelSteps) {
    // For height 1, bevel 0.2 and 2 steps the rings are, as inset and height, (0, 0), (0, 0.8),
    // (0.059, 0.941) and (0.2, 1).
    std::vector<Ring> rings{{0, 0}};
    for (int i = 0; i <= steps; ++i) {
        const float angle = kPi / 2 * i / steps;
        rings.push_back({bevel * (1 - std::cos(angle)), height - bevel + bevel * std::sin(angle)});
    }
    return rings;
}

// Positive when `b` points to the left of `a`.
float Cross(vec2 a, vec2 b) { return a.x * b.y - a.y * b.x; }

// Positive for a counterclockwise outline, negative for a clockwise one.
float SignedArea(const std::vector<vec2>& outline) {
    float area = 0;
    for (std::size_t i = 0; i < outline.size(); ++i) area += Cross(outline[i], outline[(i + 1) % outline.size()]);
    return area / 2;
}

// Moves each corner of a counterclockwise outline inwards, so that its edges move by `inset`.
std::vector<vec2> Shrunk(const std::vector<vec2>& outline, float inset) {
    std::vector<vec2> shrunk;
    const std::size_t count = outline.size();
    for (std::size_t i = 0; i < count; ++i) {
        const vec2 before = glm::normalize(outline[i] - outline[(i + count - 1) % count]);
        const vec2 after = glm::normalize(outline[(i + 1) % count] - outline[i]);
        // The sum of both edges' inward normals points along the corner's bisector, and dividing
        // by 1 + cosine gives it the right length. At a square's corner the sum is (-1, 1) and the
        // divisor 1, so both edges move by `inset`; on a straight line it is 2 / 2. The floor of
        // 0.4 keeps sharp spikes from shooting far away. Neighbouring points must differ, or the
        // directions can't be normalized.
        const vec2 inward = vec2(-before.y, before.x) + vec2(-after.y, after.x);
        shrunk.push_back(outline[i] + inward * (inset / glm::max(1 + glm::dot(before, after), 0.4f)));
    }
    return shrunk;
}

// Expects a counterclockwise triangle; points on its edges count as inside.
bool IsInside(vec2 point, vec2 a, vec2 b, vec2 c) {
    return Cross(b - a, point - a) >= 0 && Cross(c - b, point - b) >= 0 && Cross(a - c, point - c) >= 0;
}

// Cuts a simple counterclockwise outline into triangles by clipping its ears.
std::vector<uint32_t> Triangulate(const std::vector<vec2>& outline) {
    // `left` holds the corners not yet cut off. Each round removes one, so n corners give n - 2
    // triangles, and fewer than three give none.
    std::vector<uint32_t> left, triangles;
    for (uint32_t i = 0; i < outline.size(); ++i) left.push_back(i);
    const auto isEar = [&](uint32_t a, uint32_t b, uint32_t c) {
        // A corner that is straight or bends inwards can't be an ear.
        if (Cross(outline[b] - outline[a], outline[c] - outline[b]) <= 0) return false;
        for (const uint32_t other : left)
            if (other != a && other != b && other != c && IsInside(outline[other], outline[a], outline[b], outline[c]))
                return false;
        return true;
    };
    while (left.size() > 2) {
        std::size_t ear = 0;
        const std::size_t count = left.size();
        while (ear < count && !isEar(left[(ear + count - 1) % count], left[ear], left[(ear + 1) % count])) ++ear;
        if (ear == count) ear = 0;  // a crossing outline: any cut is as good
        triangles.insert(triangles.end(), {left[(ear + count - 1) % count], left[ear], left[(ear + 1) % count]});
        left.erase(left.begin() + static_cast<std::ptrdiff_t>(ear));
    }
    return triangles;
}

}  // namespace

MeshBuilder& MeshBuilder::Color(vec4 color) {
    _color = color;
    return *this;
}

// Replaces the earlier placement and doesn't add to it. Points are scaled first, then turned, then
// moved.
MeshBuilder& MeshBuilder::At(vec3 position, vec3 degrees, vec3 scale) {
    const glm::mat4 turn = glm::mat4_cast(glm::quat(glm::radians(degrees)));
    _place = glm::scale(glm::translate(glm::mat4(1), position) * turn, scale);
    return *this;
}

MeshBuilder& MeshBuilder::Cylinder(float radius, float height, float bevel, int segments) {
    // Coins come by the hundred: few rows do, as the light is blended between them.
    AddRings(RoundedWall(height, bevel, 2), vec2(radius),
             [&](float inset) { return Circle(radius - inset, segments); });
    return *this;
}

MeshBuilder& MeshBuilder::RoundedBox(vec3 size, float corner, float bevel) {
    return Plate({size.x, size.z}, corner, RoundedWall(size.y, bevel));
}

MeshBuilder& MeshBuilder::Tray(vec3 size, float corner, float rim, float depth, vec4 hollowColor) {
    // The rim carries a bevel on its outer and its inner side; at 0.45 each, a tenth of it stays
    // flat.
    const float bevel = glm::min(rim * 0.45f, depth * 0.6f);
    std::vector<Ring> rings = RoundedWall(size.y, bevel);
    for (int i = 0; i <= kBevelSteps; ++i) {
        const float angle = kPi / 2 * i / kBevelSteps;
        // The second quarter circle, from the rim's top down into the hollow: it starts at inset
        // rim - bevel at full height and ends at inset rim, one bevel lower.
        rings.push_back({rim - bevel + bevel * std::sin(angle), size.y - bevel + bevel * std::cos(angle)});
    }
    const float floor = size.y - depth;
    rings.push_back({rim + depth * 0.05f, floor});
    // The same ring again in another colour: separate points give a sharp change of colour and let
    // the floor have its own normals.
    rings.push_back({rim + depth * 0.05f, floor, hollowColor});
    return Plate({size.x, size.z}, corner, rings);
}

MeshBuilder& MeshBuilder::Plate(vec2 size, float corner, const std::vector<Ring>& rings, int cornerSegments) {
    AddRings(rings, size * 0.5f, [&](float inset) {
        // The corner radius shrinks with the inset, so the rings stay concentric: corner 0.3 at
        // inset 0.1 becomes 0.2.
        return RoundedRectangle(size - 2 * inset, glm::max(corner - inset, 0.0f), cornerSegments);
    });
    return *this;
}

// A profile point is a radius and a height. The profile must run upwards on the outside, as the
// order of the rows decides which way the walls face. The face position 2 lies outside the
// picture.
MeshBuilder& MeshBuilder::Lathe(const std::vector<vec2>& profile, int segments) {
    const std::size_t firstVertex = _vertices.size(), firstIndex = _indices.size();
    std::vector<std::vector<uint32_t>> rows;
    for (const vec2 point : profile) {
        auto& row = rows.emplace_back();
        for (const vec2 place : Circle(point.x, segments))
            row.push_back(Add({place.x, point.y, place.y}, vec4(1), vec2(2)));
    }
    AddRows(rows);
    Smooth(firstVertex, firstIndex);
    return *this;
}

MeshBuilder& MeshBuilder::Sphere(float radius, int segments) {
    std::vector<vec2> profile;
    const int rows = segments / 2;
    for (int i = 0; i <= rows; ++i) {
        const float angle = kPi * i / rows;
        // From the lower pole at height 0 to the upper at twice the radius, so the ball stands on
        // the ground.
        profile.push_back(radius * vec2(std::sin(angle), 1 - std::cos(angle)));
    }
    return Lathe(profile, segments);
}

MeshBuilder& MeshBuilder::Tube(const std::vector<vec3>& path, float radius, bool closed, int segments) {
    const std::size_t firstVertex = _vertices.size(), firstIndex = _indices.size();
    const std::size_t count = path.size();
    // The direction between both neighbours; an open path uses the point itself at its ends, a
    // closed one wraps around.
    const auto along = [&](std::size_t i) {
        const std::size_t before = i > 0 ? i - 1 : (closed ? count - 1 : 0);
        const std::size_t after = i + 1 < count ? i + 1 : (closed ? 0 : count - 1);
        return glm::normalize(path[after] - path[before]);
    };
    // The starting side must not be parallel to the path, or nothing would be left of it after the
    // projection below.
    vec3 side = glm::abs(along(0).y) < 0.9f ? vec3(0, 1, 0) : vec3(1, 0, 0);
    std::vector<std::vector<uint32_t>> rows;
    const auto addRow = [&](vec3 center, vec3 direction, float width) {
        // Each row takes over the previous side and only makes it perpendicular again, which keeps
        // the tube from twisting along a bend.
        side = glm::normalize(side - direction * glm::dot(side, direction));
        // The order of this product makes the walls face outwards.
        const vec3 other = glm::cross(side, direction);
        auto& row = rows.emplace_back();
        for (const vec2 place : Circle(width, segments))
            row.push_back(Add(center + side * place.x + other * place.y, vec4(1), vec2(2)));
    };
    // One row of a half ball: step 0 is its tip, a full radius beyond the end, and `sign` tells
    // which way is out. Step `kBevelSteps` would repeat the path's own row, so both loops leave it
    // out.
    const auto addEnd = [&](vec3 center, vec3 direction, int step, float sign) {
        const float angle = kPi / 2 * step / kBevelSteps;
        addRow(center + direction * (sign * radius * std::cos(angle)), direction, radius * std::sin(angle));
    };
    if (!closed)
        for (int step = 0; step < kBevelSteps; ++step) addEnd(path.front(), along(0), step, -1);
    for (std::size_t i = 0; i < count; ++i) addRow(path[i], along(i), radius);
    if (!closed)
        for (int step = kBevelSteps - 1; step >= 0; --step) addEnd(path.back(), along(count - 1), step, 1);
    // Reuses the first row's points instead of copying them, so the normals are smooth across the
    // seam.
    if (closed) rows.push_back(rows.front());
    AddRows(rows);
    Smooth(firstVertex, firstIndex);
    return *this;
}

MeshBuilder& MeshBuilder::Torus(float radius, float thickness) {
    std::vector<vec3> path;
    // The path runs at the height of the tube's radius, so the ring rests on the ground.
    for (const vec2 place : Circle(radius, 32)) path.emplace_back(place.x, thickness, place.y);
    return Tube(path, thickness, true);
}

MeshBuilder& MeshBuilder::Extrude(const std::vector<vec2>& outline, float height, float bevel) {
    std::vector<vec2> around = outline;
    // Shrinking and clipping need a counterclockwise outline, so one given clockwise is reversed.
    if (SignedArea(around) < 0) around.assign(outline.rbegin(), outline.rend());
    const std::size_t firstVertex = _vertices.size(), firstIndex = _indices.size();
    std::vector<std::vector<uint32_t>> rows;
    std::vector<vec2> top;
    for (const Ring& ring : RoundedWall(height, bevel)) {
        // Shrunk from the original outline every time, so errors don't pile up. The last result
        // has the same order as the last row, which closing the top depends on.
        top = Shrunk(around, ring.inset);
        auto& row = rows.emplace_back();
        for (const vec2 place : top) row.push_back(Add({place.x, ring.height, place.y}, vec4(1), vec2(2)));
    }
    AddRows(rows);
    CloseFlat(rows.back(), top);
    Smooth(firstVertex, firstIndex);
    LayFlat(rows.back());
    return *this;
}

// A single ring has no walls, so just the flat top at height 0 remains.
MeshBuilder& MeshBuilder::Quad(vec2 size) { return Plate(size, 0, {{0, 0}}, 1); }

MeshPtr MeshBuilder::Build() { return std::make_shared<Mesh>(std::move(_vertices), std::move(_indices)); }

uint32_t MeshBuilder::Add(vec3 position, vec4 color, vec2 face) {
    // The normal starts at zero because `Smooth` adds to it. It is computed from placed positions,
    // so it needs no turning later.
    _vertices.push_back({vec3(_place * vec4(position, 1)), vec3(0), color * _color, face});
    return static_cast<uint32_t>(_vertices.size() - 1);
}

// Joins neighbouring rows by two triangles per step around, the last point to the first. Rows must
// have equally many points, as they are paired by index.
void MeshBuilder::AddRows(const std::vector<std::vector<uint32_t>>& rows) {
    for (std::size_t r = 0; r + 1 < rows.size(); ++r) {
        const auto &low = rows[r], &high = rows[r + 1];
        for (std::size_t i = 0; i < low.size(); ++i) {
            const std::size_t next = (i + 1) % low.size();
            _indices.insert(_indices.end(), {low[i], high[i], low[next], high[i], high[next], low[next]});
        }
    }
}

// There must be at least one ring, and `outlineAt` must give equally many points for each inset.
// `faceSize` is half the shape's size, so that the face runs from -1 to 1 across it. Just the last
// ring is closed; the underside stays open.
void MeshBuilder::AddRings(const std::vector<Ring>& rings, vec2 faceSize,
                           const std::function<Outline(float inset)>& outlineAt) {
    const std::size_t firstVertex = _vertices.size(), firstIndex = _indices.size();
    std::vector<std::vector<uint32_t>> rows;
    for (const Ring& ring : rings) {
        auto& row = rows.emplace_back();
        for (const vec2 place : outlineAt(ring.inset))
            row.push_back(Add({place.x, ring.height, place.y}, ring.color, place / faceSize));
    }
    AddRows(rows);
    const auto& top = rows.back();
    FillConvex(static_cast<uint32_t>(top.size()), [&](uint32_t a, uint32_t b, uint32_t c) {
        // Counterclockwise in x and z faces down once y is up, so two corners are swapped to make
        // the top face up.
        _indices.insert(_indices.end(), {top[a], top[c], top[b]});
    });
    Smooth(firstVertex, firstIndex);
    // Has to follow `Smooth`, which would otherwise blend the bevel's slope into the flat top.
    LayFlat(top);
}

void MeshBuilder::CloseFlat(const std::vector<uint32_t>& row, const Outline& outline) {
    // Clipping ears also works for outlines that bend inwards, which `FillConvex` can't fill.
    const std::vector<uint32_t> triangles = Triangulate(outline);
    for (std::size_t i = 0; i < triangles.size(); i += 3)
        _indices.insert(_indices.end(), {row[triangles[i]], row[triangles[i + 2]], row[triangles[i + 1]]});
}

void MeshBuilder::LayFlat(const std::vector<uint32_t>& row) {
    // The inverse transpose keeps the normal perpendicular under uneven scaling; a scale of 0 has
    // no inverse.
    const vec3 up = glm::normalize(glm::transpose(glm::inverse(glm::mat3(_place))) * vec3(0, 1, 0));
    for (const uint32_t vertex : row) _vertices[vertex].normal = up;
}

// Covers the newest shape alone: earlier triangles must not be swapped a second time, and their
// normals are finished.
void MeshBuilder::Smooth(std::size_t firstVertex, std::size_t firstIndex) {
    // A negative scale turns the triangles inside out; swapping two corners turns them back.
    const bool isMirrored = glm::determinant(glm::mat3(_place)) < 0;
    for (std::size_t i = firstIndex; i < _indices.size(); i += 3) {
        if (isMirrored) std::swap(_indices[i + 1], _indices[i + 2]);
        Vertex &a = _vertices[_indices[i]], &b = _vertices[_indices[i + 1]], &c = _vertices[_indices[i + 2]];
        // Its length is twice the triangle's area, so large triangles weigh more and collapsed
        // ones nothing.
        const vec3 normal = glm::cross(b.position - a.position, c.position - a.position);
        a.normal += normal;
        b.normal += normal;
        c.normal += normal;
    }
    for (std::size_t i = firstVertex; i < _vertices.size(); ++i) {
        const float length = glm::length(_vertices[i].normal);
        // Points that belong to collapsed triangles alone have no direction to normalize, so they
        // point up.
        _vertices[i].normal = length > 1e-12f ? _vertices[i].normal / length : vec3(0, 1, 0);
    }
}

}  // namespace engine
