#pragma once

#include <functional>

#include "engine/render/Mesh.h"

namespace engine {

/// One ring of a plate or a turned shape: how far inside the outline it runs, at which height, in which colour.
struct Ring {
    float inset;
    float height;
    vec4 color{1};
};

/// Puts shapes together into a mesh: `MeshBuilder().Color(gold).Cylinder(1, 0.2f, 0.05f).Build()`. Shapes stand on y = 0
/// around the origin of the place set by `At`, up is +y.
class MeshBuilder {
public:
    /// Colour and place of the shapes that follow.
    MeshBuilder& Color(vec4 color);
    MeshBuilder& At(vec3 position, vec3 degrees = vec3(0), vec3 scale = vec3(1));

    /// A disc with rounded edges. Its upper side is a face, on which a renderer can show a number.
    MeshBuilder& Cylinder(float radius, float height, float bevel, int segments = 32);
    /// Rounded corners seen from above (`corner`) and rounded upper and lower edges (`bevel`).
    MeshBuilder& RoundedBox(vec3 size, float corner, float bevel);
    /// A rounded plate with a raised rim around a hollow of another colour.
    MeshBuilder& Tray(vec3 size, float corner, float rim, float depth, vec4 hollowColor);
    /// The general plate: rings from the lower outside to the middle, which is closed. Bends are smoothed; two rings at the
    /// same place make a sharp edge or a change of colour.
    MeshBuilder& Plate(vec2 size, float corner, const std::vector<Ring>& rings, int cornerSegments = 10);
    /// Turns a profile (x = distance from the axis, y = height) around the y axis, from bottom to top.
    MeshBuilder& Lathe(const std::vector<vec2>& profile, int segments = 32);
    MeshBuilder& Sphere(float radius, int segments = 24);
    /// A round bar along a path, with rounded ends when it is not closed.
    MeshBuilder& Tube(const std::vector<vec3>& path, float radius, bool closed = false, int segments = 12);
    MeshBuilder& Torus(float radius, float thickness);
    /// An outline on the ground (x, z), raised, with a bevelled upper edge.
    MeshBuilder& Extrude(const std::vector<vec2>& outline, float height, float bevel);
    /// A flat rectangle on the ground that carries a face.
    MeshBuilder& Quad(vec2 size);

    MeshPtr Build();

private:
    using Outline = std::vector<vec2>;

    uint32_t Add(vec3 position, vec4 color, vec2 face);
    // Rows of equally many points; the points of a row go once around, and rows follow each other from below to above.
    void AddRows(const std::vector<std::vector<uint32_t>>& rows);
    void AddRings(const std::vector<Ring>& rings, vec2 faceSize, const std::function<Outline(float inset)>& outlineAt);
    void CloseFlat(const std::vector<uint32_t>& row, const Outline& outline);
    // The edge of a flat top belongs to the top: the triangles around it are too uneven to tell.
    void LayFlat(const std::vector<uint32_t>& row);
    // Normals of all that was added since, from the triangles that share a point.
    void Smooth(std::size_t firstVertex, std::size_t firstIndex);

    std::vector<Vertex> _vertices;
    std::vector<uint32_t> _indices;
    vec4 _color{1};
    glm::mat4 _place{1};
};

}  // namespace engine
