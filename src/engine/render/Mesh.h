#pragma once

#include <cstdint>
#include <memory>
#include <vector>

#include "engine/Pose.h"

namespace engine {

struct Vertex {
    vec3 position;
    vec3 normal;
    vec4 color{1};
    vec2 face{
        0};  ///< place on the picture of a `MeshRenderer`'s face, -1..1 in both directions; outside, there is none
};

/// A shape, as plain data; it is sent to the graphics chip when it is drawn first. All renderers that share a mesh are drawn
/// in one go, so make each shape once and share the pointer.
class Mesh {
public:
    Mesh(std::vector<Vertex> vertices, std::vector<uint32_t> indices);
    ~Mesh();
    Mesh(const Mesh&) = delete;

    const std::vector<Vertex>& Vertices() const { return _vertices; }
    const std::vector<uint32_t>& Indices() const { return _indices; }
    /// The first so many indices are all that is seen from within 30 degrees of straight above.
    std::size_t UpperIndices() const { return _upperIndices; }
    vec3 Min() const { return _min; }
    vec3 Max() const { return _max; }

private:
    friend class ScenePass;

    void SortUpperFirst();

    std::vector<Vertex> _vertices;
    std::vector<uint32_t> _indices;
    std::size_t _upperIndices = 0;
    vec3 _min{0}, _max{0};
    mutable unsigned _vertexArray = 0, _buffers[2]{};
    mutable int _device = 0;  // the device for which they were made
};

using MeshPtr = std::shared_ptr<const Mesh>;

}  // namespace engine
