/*
 * Keeps a shape's data with its bounds, and orders its triangles so that those facing steeply down
 * come last and can be left out when seen from above.
 */
#include "engine/render/Mesh.h"

#include <GLES3/gl3.h>

#include "engine/render/Device.h"

namespace engine {

Mesh::Mesh(std::vector<Vertex> vertices, std::vector<uint32_t> indices)
    : _vertices(std::move(vertices)), _indices(std::move(indices)) {
    if (_vertices.empty()) return;
    _min = _max = _vertices.front().position;
    for (const Vertex& vertex : _vertices) {
        _min = glm::min(_min, vertex.position);
        _max = glm::max(_max, vertex.position);
    }
    SortUpperFirst();
}

void Mesh::SortUpperFirst() {
    std::vector<uint32_t> upper, lower;
    for (std::size_t i = 0; i + 2 < _indices.size(); i += 3) {
        const vec3 a = _vertices[_indices[i]].position;
        const vec3 normal =
            glm::cross(_vertices[_indices[i + 1]].position - a, _vertices[_indices[i + 2]].position - a);
        // -0.5 is the cosine of 120 degrees, beyond which a view within 30 degrees of vertical
        // can't see a face. Triangles without area count as upper.
        auto& half = normal.y < -0.5f * glm::length(normal) ? lower : upper;
        half.insert(half.end(), {_indices[i], _indices[i + 1], _indices[i + 2]});
    }
    _upperIndices = upper.size();
    upper.insert(upper.end(), lower.begin(), lower.end());
    _indices = std::move(upper);
}

Mesh::~Mesh() {
    // After a change of device these names are gone or belong to other objects.
    if (!_device || _device != Device::Generation()) return;
    glDeleteVertexArrays(1, &_vertexArray);
    glDeleteBuffers(2, _buffers);
}

}  // namespace engine
