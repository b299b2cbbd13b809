#pragma once

#include <vector>

#include "engine/render/FaceAtlas.h"
#include "engine/render/GlProgram.h"
#include "engine/render/Mesh.h"
#include "engine/render/Region.h"

namespace engine {

class Camera;
class MeshRenderer;
struct Environment;

/// Draws all mesh renderers: each shape once for its shadows and once for the eye, however many objects show it.
class ScenePass {
public:
    /// `isFast` takes simpler shadows, for machines without a graphics chip.
    explicit ScenePass(bool isFast);
    ~ScenePass();
    ScenePass(const ScenePass&) = delete;

    /// Collects what is to be seen and brings the shadow map up to date. Answers the part of the picture that changes.
    Region Prepare(const Camera* camera, const Environment& look, int shadowMapSize);
    /// Draws solid things, the background and then transparent things into the bound target, as far as they touch that region.
    void Draw(const Environment& look, const Region& region);
    int DrawCalls() const { return _drawCalls; }

private:
    // As the shader reads it.
    struct Instance {
        vec4 rows[3];
        vec4 tint;
        vec4 look;
    };
    struct Item {
        const Mesh* mesh;
        float distance;
        bool isTransparent, castsShadow;
        bool isUpright;  // neither the eye nor the light sees its underside
        Instance instance;
        Region onScreen, withShadow, inShadowMap;
    };
    struct Batch {
        const Mesh* mesh;
        std::size_t first, count;
        bool isTransparent, isUpright, hasFace;
    };

    void ResizeShadows(int size);
    void Collect(const Camera& camera);
    void Add(const MeshRenderer& renderer, const glm::mat4& view, const glm::mat4& projection);
    void SetRegions(Item& item, const glm::mat4& world) const;
    void FitShadow(const Camera& camera, const Environment& look);
    void DrawShadows(int size);
    /// Where something appeared, vanished or moved since the last call; `items` are remembered for the next one.
    static Region FindChange(std::vector<Item>& last, std::vector<Item> items, Region Item::*part);
    void SetUp(const GlProgram& program, const Environment& look) const;
    void DrawBatches(const std::vector<Batch>& batches, const Environment& look, bool isTransparent);
    void DrawBatch(const Batch& batch, unsigned instances);
    static void Upload(const Mesh& mesh);
    static std::vector<Batch> Group(const std::vector<Item>& items);
    static std::vector<Instance> InstancesOf(const std::vector<Item>& items);

    GlProgram _plain, _faced, _shadow, _background;
    FaceAtlas _faces;
    std::vector<Item> _items, _lastItems, _lastCasters;
    glm::mat4 _toClip{1}, _lastToClip{0}, _toShadow{1}, _lastToShadow{0};
    vec3 _eye{0}, _toLight{0, 1, 0};
    unsigned _instanceBuffer = 0, _shadowBuffer = 0, _emptyArray = 0;
    unsigned _shadowMap = 0, _shadowTarget = 0;
    int _shadowSize = 0;
    int _drawCalls = 0;
};

}  // namespace engine
