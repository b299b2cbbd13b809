#include "engine/render/ScenePass.h"

#include <GLES3/gl3.h>

#include <glm/gtc/matrix_transform.hpp>

#include <algorithm>
#include <cstddef>
#include <cstring>
#include <utility>

#include "engine/render/Camera.h"
#include "engine/render/Device.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"

namespace engine {

namespace {

void SetAttribute(unsigned place, int parts, std::size_t stride, std::size_t offset, bool isPerInstance) {
    glEnableVertexAttribArray(place);
    glVertexAttribPointer(place, parts, GL_FLOAT, GL_FALSE, static_cast<GLsizei>(stride),
                          reinterpret_cast<void*>(offset));
    glVertexAttribDivisor(place, isPerInstance ? 1 : 0);
}

template <class T>
void Fill(unsigned buffer, const std::vector<T>& data) {
    glBindBuffer(GL_ARRAY_BUFFER, buffer);
    glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(data.size() * sizeof(T)), data.data(), GL_STREAM_DRAW);
}

}  // namespace

ScenePass::ScenePass(bool isFast)
    : _plain("mesh", isFast ? "#define FAST\n" : ""),
      _faced("mesh", isFast ? "#define FAST\n#define FACE\n" : "#define FACE\n"),
      _shadow("shadow"),
      _background("background") {
    glGenBuffers(1, &_instanceBuffer);
    glGenBuffers(1, &_shadowBuffer);
    glGenVertexArrays(1, &_emptyArray);
    glGenTextures(1, &_shadowMap);
    glGenFramebuffers(1, &_shadowTarget);
}

ScenePass::~ScenePass() {
    glDeleteBuffers(1, &_instanceBuffer);
    glDeleteBuffers(1, &_shadowBuffer);
    glDeleteVertexArrays(1, &_emptyArray);
    glDeleteTextures(1, &_shadowMap);
    glDeleteFramebuffers(1, &_shadowTarget);
}

bool ScenePass::Prepare(const Camera* camera, const Environment& look, int shadowMapSize) {
    _drawCalls = 0;
    _items.clear();
    _faces.NextFrame();
    _batches.clear();
    _instances.clear();
    bool hasNewShadows = false;
    if (camera) {
        _toLight = -glm::normalize(look.LightDirection);
        Collect(*camera);
        FitShadow(*camera, look);
        hasNewShadows = DrawShadows(shadowMapSize);
    }
    return HasChanged() || hasNewShadows;
}

bool ScenePass::HasChanged() {
    const bool isSame = _toClip == _lastToClip && _batches == _lastBatches && AreEqual(_instances, _lastInstances) &&
                        !_faces.TakeChange();
    _lastToClip = _toClip;
    _lastBatches = _batches;
    _lastInstances = _instances;
    return !isSame;
}

bool ScenePass::AreEqual(const std::vector<Instance>& a, const std::vector<Instance>& b) {
    return a.size() == b.size() && (a.empty() || std::memcmp(a.data(), b.data(), a.size() * sizeof(Instance)) == 0);
}

void ScenePass::Collect(const Camera& camera) {
    const glm::mat4 view = camera.View(), projection = camera.Projection();
    _toClip = projection * view;
    _eye = camera.Transform().Position();
    MeshRenderer::ForEach([&](const MeshRenderer& renderer) {
        if (renderer.IsEnabled() && renderer.GetMesh() && renderer.Material.Color.a > 0.002f)
            Add(renderer, view, projection);
    });
    // Equal shapes together, near ones first: what they cover isn't shaded. Transparent things from far to near.
    std::sort(_items.begin(), _items.end(), [](const Item& a, const Item& b) {
        if (a.isTransparent != b.isTransparent) return b.isTransparent;
        if (a.isTransparent) return a.distance > b.distance;
        if (a.mesh != b.mesh) return a.mesh < b.mesh;
        if (a.isUpright != b.isUpright) return a.isUpright;
        return a.distance < b.distance;
    });
    _batches = Group(_items);
    for (const Item& item : _items) _instances.push_back(item.instance);
    std::sort(_batches.begin(), _batches.end(), [&](const Batch& a, const Batch& b) {
        if (a.isTransparent != b.isTransparent) return b.isTransparent;
        return a.isTransparent ? a.first < b.first : _items[a.first].distance < _items[b.first].distance;
    });
}

void ScenePass::Add(const MeshRenderer& renderer, const glm::mat4& view, const glm::mat4& projection) {
    const Mesh& mesh = *renderer.GetMesh();
    const glm::mat4& world = renderer.Transform().WorldMatrix();
    const vec3 center = vec3(view * world * vec4((mesh.Min() + mesh.Max()) * 0.5f, 1));
    const float scale =
        glm::max(glm::length(vec3(world[0])), glm::max(glm::length(vec3(world[1])), glm::length(vec3(world[2]))));
    const float radius = scale * glm::distance(mesh.Min(), mesh.Max()) / 2;
    // A generous margin keeps the shadows of things just outside.
    const vec2 reach = (center.z + radius) / vec2(projection[0][0], projection[1][1]) + radius * 3;
    if (center.z < -radius || glm::abs(center.x) > reach.x || glm::abs(center.y) > reach.y) return;

    const glm::mat4 rows = glm::transpose(world);
    const Material& material = renderer.Material;
    const vec3 up = glm::normalize(vec3(world[1]));
    const vec3 toEye = glm::normalize(_eye - vec3(world[3]));
    // 30 degrees, less a little for the size of things.
    const bool isUpright = glm::min(glm::dot(up, toEye), glm::dot(up, _toLight)) > 0.88f;
    const auto cell = static_cast<float>(_faces.CellOf(renderer.Face()));
    _items.push_back(
        {&mesh,
         center.z,
         material.Color.a < 0.995f,
         renderer.CastsShadow,
         isUpright,
         {{rows[0], rows[1], rows[2]}, material.Color, {material.Gloss, material.Rim, material.Emission, cell}}});
}

std::vector<ScenePass::Batch> ScenePass::Group(const std::vector<Item>& items) {
    std::vector<Batch> batches;
    for (std::size_t i = 0; i < items.size(); ++i) {
        const Item& item = items[i];
        if (batches.empty() || batches.back().mesh != item.mesh || batches.back().isTransparent != item.isTransparent ||
            batches.back().isUpright != item.isUpright)
            batches.push_back({item.mesh, i, 0, item.isTransparent, item.isUpright, false});
        ++batches.back().count;
        batches.back().hasFace |= item.instance.look.w > 0;
    }
    return batches;
}

void ScenePass::FitShadow(const Camera& camera, const Environment& look) {
    const vec3 direction = glm::normalize(look.LightDirection);
    const glm::mat4 view =
        glm::lookAtLH(vec3(0), direction, glm::abs(direction.z) > 0.99f ? vec3(0, 1, 0) : vec3(0, 0, 1));
    // The part of the table that the screen shows, so that the map doesn't change as things move about.
    vec3 min(1e9f), max(-1e9f);
    const vec2 screen = Screen::Size();
    for (const vec2 corner : {vec2(0, 0), vec2(screen.x, 0), vec2(0, screen.y), screen}) {
        const Ray ray = camera.ScreenToRay(corner);
        const float toGround = ray.direction.y < -0.05f ? -ray.origin.y / ray.direction.y : 60;
        const vec3 place = vec3(view * vec4(ray.origin + ray.direction * glm::clamp(toGround, 0.0f, 60.0f), 1));
        min = glm::min(min, place);
        max = glm::max(max, place);
    }
    const float depth = 30;
    _toShadow =
        glm::orthoLH_NO(min.x - 0.5f, max.x + 0.5f, min.y - 0.5f, max.y + 0.5f, min.z - depth, max.z + depth) * view;
}

void ScenePass::ResizeShadows(int size) {
    _shadowSize = size;
    glBindTexture(GL_TEXTURE_2D, _shadowMap);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_DEPTH_COMPONENT16, size, size, 0, GL_DEPTH_COMPONENT, GL_UNSIGNED_SHORT, nullptr);
    for (const GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER})
        glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
    for (const GLenum side : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T})
        glTexParameteri(GL_TEXTURE_2D, side, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_COMPARE_MODE, GL_COMPARE_REF_TO_TEXTURE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_COMPARE_FUNC, GL_LEQUAL);
    glBindFramebuffer(GL_FRAMEBUFFER, _shadowTarget);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_TEXTURE_2D, _shadowMap, 0);
}

bool ScenePass::DrawShadows(int size) {
    _casters.clear();
    for (const Item& item : _items)
        if (item.castsShadow && item.instance.tint.a > 0.3f) _casters.push_back(item);
    std::sort(_casters.begin(), _casters.end(), [](const Item& a, const Item& b) {
        return a.mesh != b.mesh ? a.mesh < b.mesh : a.isUpright > b.isUpright;
    });
    _shadowInstances.clear();
    for (const Item& item : _casters) _shadowInstances.push_back(item.instance);

    const bool isSame =
        size == _shadowSize && _toShadow == _lastToShadow && AreEqual(_shadowInstances, _lastShadowInstances);
    if (isSame) return false;
    _lastShadowInstances = _shadowInstances;
    _lastToShadow = _toShadow;

    if (size != _shadowSize) ResizeShadows(size);
    glBindFramebuffer(GL_FRAMEBUFFER, _shadowTarget);
    glViewport(0, 0, size, size);
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glDepthFunc(GL_LESS);
    glClear(GL_DEPTH_BUFFER_BIT);
    glEnable(GL_CULL_FACE);
    glFrontFace(GL_CW);
    glEnable(GL_POLYGON_OFFSET_FILL);
    glPolygonOffset(2, 4);
    _shadow.Use();
    _shadow.Set("toClip", _toShadow);
    Fill(_shadowBuffer, _shadowInstances);
    for (const Batch& batch : Group(_casters)) DrawBatch(batch, _shadowBuffer);
    glDisable(GL_POLYGON_OFFSET_FILL);
    return true;
}

void ScenePass::Draw(const Environment& look) {
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glDepthFunc(GL_LEQUAL);
    glEnable(GL_CULL_FACE);
    glFrontFace(GL_CW);
    glDisable(GL_BLEND);
    if (!_items.empty()) Fill(_instanceBuffer, _instances);
    DrawBatches(look, false);

    glDisable(GL_CULL_FACE);
    _background.Use();
    _background.Set("top", look.BackgroundTop);
    _background.Set("middle", look.BackgroundMiddle);
    _background.Set("bottom", look.BackgroundBottom);
    glBindVertexArray(_emptyArray);
    glDrawArrays(GL_TRIANGLES, 0, 3);
    ++_drawCalls;

    glEnable(GL_CULL_FACE);
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    DrawBatches(look, true);
    glBindVertexArray(0);
}

void ScenePass::SetUp(const GlProgram& program, const Environment& look) const {
    program.Use();
    program.Set("toClip", _toClip);
    program.Set("toShadow", _toShadow);
    program.Set("eye", _eye);
    program.Set("toLight", -glm::normalize(look.LightDirection));
    program.Set("sky", look.SkyColor);
    program.Set("ground", look.GroundColor);
    program.Set("sunColor", look.LightColor);
    program.Set("shadowStrength", look.ShadowStrength);
    program.Set("texel", 1.0f / static_cast<float>(_shadowSize));
    program.SetTexture("shadowMap", 0);
    program.SetTexture("faces", 1);
}

void ScenePass::DrawBatches(const Environment& look, bool isTransparent) {
    glActiveTexture(GL_TEXTURE1);
    glBindTexture(GL_TEXTURE_2D, _faces.Texture());
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, _shadowMap);
    const GlProgram* used = nullptr;
    for (const Batch& batch : _batches) {
        if (batch.isTransparent != isTransparent) continue;
        const GlProgram& program = batch.hasFace ? _faced : _plain;
        if (used != &program) SetUp(program, look);
        used = &program;
        DrawBatch(batch, _instanceBuffer);
    }
}

void ScenePass::DrawBatch(const Batch& batch, unsigned instances) {
    Upload(*batch.mesh);
    glBindVertexArray(batch.mesh->_vertexArray);
    glBindBuffer(GL_ARRAY_BUFFER, instances);
    const std::size_t start = batch.first * sizeof(Instance);
    for (unsigned i = 0; i < 5; ++i) SetAttribute(4 + i, 4, sizeof(Instance), start + i * sizeof(vec4), true);
    const std::size_t indices = batch.isUpright ? batch.mesh->UpperIndices() : batch.mesh->Indices().size();
    glDrawElementsInstanced(GL_TRIANGLES, static_cast<GLsizei>(indices), GL_UNSIGNED_INT, nullptr,
                            static_cast<GLsizei>(batch.count));
    ++_drawCalls;
}

void ScenePass::Upload(const Mesh& mesh) {
    if (mesh._device == Device::Generation()) return;
    mesh._device = Device::Generation();
    glGenVertexArrays(1, &mesh._vertexArray);
    glGenBuffers(2, mesh._buffers);
    glBindVertexArray(mesh._vertexArray);
    glBindBuffer(GL_ARRAY_BUFFER, mesh._buffers[0]);
    glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(mesh._vertices.size() * sizeof(Vertex)),
                 mesh._vertices.data(), GL_STATIC_DRAW);
    SetAttribute(0, 3, sizeof(Vertex), offsetof(Vertex, position), false);
    SetAttribute(1, 3, sizeof(Vertex), offsetof(Vertex, normal), false);
    SetAttribute(2, 4, sizeof(Vertex), offsetof(Vertex, color), false);
    SetAttribute(3, 2, sizeof(Vertex), offsetof(Vertex, face), false);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, mesh._buffers[1]);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(mesh._indices.size() * sizeof(uint32_t)),
                 mesh._indices.data(), GL_STATIC_DRAW);
}

}  // namespace engine
