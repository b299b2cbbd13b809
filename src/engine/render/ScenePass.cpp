/*
 * Draws meshes as instances, and works out which part of the picture and of the shadow map has to
 * be drawn again. Prepare comes first in a frame: it fits the shadow view, gathers what the camera
 * may see as sorted items, redraws the stale part of the shadow map and answers the changed
 * region. Draw then groups the items that touch a region into batches and draws them with the
 * matrices and the shadow map that Prepare left. The GL context must be current throughout,
 * construction and destruction included.
 */
#include "engine/render/ScenePass.h"

#include <GLES3/gl3.h>

#include <glm/gtc/matrix_transform.hpp>

#include <algorithm>
#include <cstddef>
#include <cstring>
#include <iterator>
#include <utility>

#include "engine/render/Camera.h"
#include "engine/render/Device.h"
#include "engine/render/MeshRenderer.h"
#include "engine/render/Renderer.h"
#include "engine/render/Scissors.h"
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

// Only names are made here. The shadow map gets its storage in ResizeShadows, once DrawShadows
// sees a size other than the initial 0.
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

Region ScenePass::Prepare(const Camera* camera, const Environment& look, int shadowMapSize) {
    _drawCalls = 0;
    _items.clear();
    _faces.NextFrame();
    // Compared before DrawShadows, which stores the new size.
    const bool hasNewMap = camera && shadowMapSize != _shadowSize;
    if (camera) {
        _toLight = -glm::normalize(look.LightDirection);
        // Collect projects each item's box with _toLight and _toShadow, so both are set before it;
        // DrawShadows then reads the collected items.
        FitShadow(*camera, look);
        Collect(*camera);
        DrawShadows(shadowMapSize);
    }
    const Region changed = FindChange(_lastItems, _items, &Item::withShadow);
    // TakeChange stands first so that it runs in each call, whatever the other tests say. The zero
    // matrix in _lastToClip makes the first answer the whole picture.
    const bool isWholeNew = _faces.TakeChange() || hasNewMap || _toClip != _lastToClip;
    _lastToClip = _toClip;
    return isWholeNew ? Region::Whole() : changed;
}

// Sorts the new items like the old and keeps those that are in one list only. A thing that moved
// is among them twice, with its old and its new region, so both places are drawn again. `last`
// must be what an earlier call left, as the comparison needs both lists in the same order.
Region ScenePass::FindChange(std::vector<Item>& last, std::vector<Item> items, Region Item::*part) {
    const auto comesFirst = [](const Item& a, const Item& b) {
        if (a.mesh != b.mesh) return a.mesh < b.mesh;
        if (a.castsShadow != b.castsShadow) return a.castsShadow;
        return std::memcmp(&a.instance, &b.instance, sizeof(Instance)) < 0;
    };
    std::sort(items.begin(), items.end(), comesFirst);
    std::vector<Item> changed;
    std::set_symmetric_difference(last.begin(), last.end(), items.begin(), items.end(), std::back_inserter(changed),
                                  comesFirst);
    last = std::move(items);
    Region region;
    for (const Item& item : changed) region.Add((item.*part).WithEdges());
    return region;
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
}

void ScenePass::Add(const MeshRenderer& renderer, const glm::mat4& view, const glm::mat4& projection) {
    const Mesh& mesh = *renderer.GetMesh();
    const glm::mat4& world = renderer.Transform().WorldMatrix();
    const vec3 center = vec3(view * world * vec4((mesh.Min() + mesh.Max()) * 0.5f, 1));
    const float scale =
        glm::max(glm::length(vec3(world[0])), glm::max(glm::length(vec3(world[1])), glm::length(vec3(world[2]))));
    // A sphere around the box: half its diagonal times the largest axis scale. A 2 x 2 x 1 box has
    // a diagonal of 3, so at scale 2 the radius is 3.
    const float radius = scale * glm::distance(mesh.Min(), mesh.Max()) / 2;
    // A generous margin keeps the shadows of things just outside.
    const vec2 reach = (center.z + radius) / vec2(projection[0][0], projection[1][1]) + radius * 3;
    // View z grows ahead of the eye, so a sphere wholly behind it is dropped. At z = 10, radius 1
    // and a projection scale of 2, a centre may lie 11 / 2 + 3 = 8.5 to the side.
    if (center.z < -radius || glm::abs(center.x) > reach.x || glm::abs(center.y) > reach.y) return;

    // The transposed columns are the rows of the world matrix; the fourth would be 0, 0, 0, 1 and
    // isn't sent.
    const glm::mat4 rows = glm::transpose(world);
    const Material& material = renderer.Material;
    // Both the eye and the light must be close to the object's own up axis before its underside is
    // left out; 0.88 is the cosine of about 28 degrees.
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
         {{rows[0], rows[1], rows[2]}, material.Color, {material.Gloss, material.Rim, material.Emission, cell}},
         {},
         {},
         {}});
    SetRegions(_items.back(), world);
}

void ScenePass::SetRegions(Item& item, const glm::mat4& world) const {
    // Shadows fall on the table and on what lies there, and no deeper than this.
    constexpr float kLowest = -1;
    const auto add = [](Region& region, const glm::mat4& toPicture, vec3 place) {
        const vec4 seen = toPicture * vec4(place, 1);
        // Corners beside or behind the eye have a w near or below 0; the lower limit keeps the
        // division finite and the signs unchanged.
        region.Add(vec2(seen) / glm::max(seen.w, 0.01f));
    };
    const vec3 ends[]{item.mesh->Min(), item.mesh->Max()};
    // The bits of the number pick the ends: corner 5, binary 101, is max x, min y, max z.
    for (int corner = 0; corner < 8; ++corner) {
        const vec3 place = world * vec4(ends[corner & 1].x, ends[corner >> 1 & 1].y, ends[corner >> 2].z, 1);
        add(item.onScreen, _toClip, place);
        add(item.inShadowMap, _toShadow, place);
        // Follows the light down to kLowest. From y = 2 with _toLight.y = 0.6 that is 3 / 0.6 = 5
        // units, which ends at 2 - 5 * 0.6 = -1. The limit of 0.05 bounds the length under a very
        // low light.
        if (item.castsShadow)
            add(item.withShadow, _toClip,
                place - _toLight * (glm::max(place.y - kLowest, 0.0f) / glm::max(_toLight.y, 0.05f)));
    }
    item.withShadow.Add(item.onScreen);
}

std::vector<ScenePass::Instance> ScenePass::InstancesOf(const std::vector<Item>& items) {
    std::vector<Instance> instances;
    for (const Item& item : items) instances.push_back(item.instance);
    return instances;
}

// Joins neighbours only, so the order of the items decides how few batches there are: meshes A A B
// A make three. `first` counts in the given list, so the instance buffer must be filled from that
// same list. One item with a face marks the whole batch.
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
    // The up vector must not run along the light, so it changes to y when the light is nearly
    // parallel to z.
    const glm::mat4 view =
        glm::lookAtLH(vec3(0), direction, glm::abs(direction.z) > 0.99f ? vec3(0, 1, 0) : vec3(0, 0, 1));
    // The part of the table that the screen shows, so that the map doesn't change as things move about.
    vec3 min(1e9f), max(-1e9f);
    const vec2 screen = Screen::Size();
    for (const vec2 corner : {vec2(0, 0), vec2(screen.x, 0), vec2(0, screen.y), screen}) {
        const Ray ray = camera.ScreenToRay(corner);
        // Distance to the plane y = 0: from a height of 10 with a direction.y of -0.8 it is 12.5.
        // Rays that are nearly level or rise take 60, which is also the limit.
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
    // With a comparison mode, lookups answer whether a reference depth passes against the stored
    // one, rather than the depth itself.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_COMPARE_MODE, GL_COMPARE_REF_TO_TEXTURE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_COMPARE_FUNC, GL_LEQUAL);
    glBindFramebuffer(GL_FRAMEBUFFER, _shadowTarget);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_TEXTURE_2D, _shadowMap, 0);
}

void ScenePass::DrawShadows(int size) {
    std::vector<Item> casters;
    for (const Item& item : _items)
        if (item.castsShadow && item.instance.tint.a > 0.3f) casters.push_back(item);
    // Runs before the test for a whole redraw, so that _lastCasters is up to date in both cases.
    // It sorts a copy, and `casters` stays as it is.
    Region changed = FindChange(_lastCasters, casters, &Item::inShadowMap);
    if (size != _shadowSize || _toShadow != _lastToShadow) changed = Region::Whole();
    if (changed.IsEmpty()) return;
    _lastToShadow = _toShadow;
    // Unmoved casters that touch the region are drawn too, because the clear wipes their depth
    // there.
    std::erase_if(casters, [&](const Item& item) { return !item.inShadowMap.Touches(changed); });
    std::sort(casters.begin(), casters.end(), [](const Item& a, const Item& b) {
        return a.mesh != b.mesh ? a.mesh < b.mesh : a.isUpright > b.isUpright;
    });

    if (size != _shadowSize) ResizeShadows(size);
    glBindFramebuffer(GL_FRAMEBUFFER, _shadowTarget);
    glViewport(0, 0, size, size);
    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glDepthFunc(GL_LESS);
    // The scissor test also limits glClear, so it has to be on before it.
    const Scissors scissors(changed, {size, size});
    glClear(GL_DEPTH_BUFFER_BIT);
    glEnable(GL_CULL_FACE);
    glFrontFace(GL_CW);
    // Pushes the stored depth a little away from the light, so that lit surfaces don't shade
    // themselves.
    glEnable(GL_POLYGON_OFFSET_FILL);
    glPolygonOffset(2, 4);
    _shadow.Use();
    _shadow.Set("toClip", _toShadow);
    Fill(_shadowBuffer, InstancesOf(casters));
    for (const Batch& batch : Group(casters)) DrawBatch(batch, _shadowBuffer);
    glDisable(GL_POLYGON_OFFSET_FILL);
}

void ScenePass::Draw(const Environment& look, const Region& region) {
    std::vector<Item> items = _items;
    std::erase_if(items, [&](const Item& item) { return !item.onScreen.Touches(region); });
    std::vector<Batch> batches = Group(items);
    // Within a solid batch the first item is the nearest, so it stands for the batch. Transparent
    // batches keep the far-to-near order of the items.
    std::sort(batches.begin(), batches.end(), [&](const Batch& a, const Batch& b) {
        if (a.isTransparent != b.isTransparent) return b.isTransparent;
        return a.isTransparent ? a.first < b.first : items[a.first].distance < items[b.first].distance;
    });

    glEnable(GL_DEPTH_TEST);
    glDepthMask(GL_TRUE);
    glDepthFunc(GL_LEQUAL);
    glEnable(GL_CULL_FACE);
    glFrontFace(GL_CW);
    glDisable(GL_BLEND);
    if (!items.empty()) Fill(_instanceBuffer, InstancesOf(items));
    DrawBatches(batches, look, false);

    // Comes after the solid things, so the depth test can reject what they cover. No buffer feeds
    // the three vertices; the shader has to place them itself.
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
    // Expects colours already multiplied by their alpha: at alpha 0.25, the source is added as it
    // is to 0.75 of what is there.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    DrawBatches(batches, look, true);
    // Later attribute calls would otherwise change the vertex array of the last mesh drawn.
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

void ScenePass::DrawBatches(const std::vector<Batch>& batches, const Environment& look, bool isTransparent) {
    glActiveTexture(GL_TEXTURE1);
    glBindTexture(GL_TEXTURE_2D, _faces.Texture());
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, _shadowMap);
    // Starts empty on each call, because the background's program is in use between the two
    // passes.
    const GlProgram* used = nullptr;
    for (const Batch& batch : batches) {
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
    // OpenGL ES 3.0 has no base instance, so the attributes themselves start at the batch: with 5
    // vec4 of 16 bytes each, first = 3 gives byte 240.
    const std::size_t start = batch.first * sizeof(Instance);
    for (unsigned i = 0; i < 5; ++i) SetAttribute(4 + i, 4, sizeof(Instance), start + i * sizeof(vec4), true);
    // An upright batch draws just the leading indices, so a mesh must keep the triangles of its
    // underside last.
    const std::size_t indices = batch.isUpright ? batch.mesh->UpperIndices() : batch.mesh->Indices().size();
    glDrawElementsInstanced(GL_TRIANGLES, static_cast<GLsizei>(indices), GL_UNSIGNED_INT, nullptr,
                            static_cast<GLsizei>(batch.count));
    ++_drawCalls;
}

// Fills the buffers once per device generation and again when that differs, so a mesh has to keep
// its vertices and indices in memory.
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
    // The vertex array remembers this binding, so it must still be bound here; DrawBatch doesn't
    // bind the indices itself.
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, mesh._buffers[1]);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(mesh._indices.size() * sizeof(uint32_t)),
                 mesh._indices.data(), GL_STATIC_DRAW);
}

}  // namespace engine
