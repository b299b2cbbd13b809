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
}

Mesh::~Mesh() {
    if (!_device || _device != Device::Generation()) return;
    glDeleteVertexArrays(1, &_vertexArray);
    glDeleteBuffers(2, _buffers);
}

}  // namespace engine
