#pragma once

#include <string>

#include "engine/Component.h"
#include "engine/Listed.h"
#include "engine/render/Mesh.h"

namespace engine {

struct Material {
    vec4 Color{1};        ///< times the mesh's own colours; an alpha below 1 makes it transparent
    float Gloss = 0.25f;  ///< strength of the highlight
    float Rim = 0.25f;    ///< light around the edges
    float Emission = 0;   ///< 1: shines in its own colour, whatever the light
};

/// Shows a mesh at its object's place.
class MeshRenderer : public Component, public Listed<MeshRenderer> {
public:
    MeshRenderer() = default;
    explicit MeshRenderer(MeshPtr mesh, engine::Material material = {}) : Material(material), _mesh(std::move(mesh)) {}

    const MeshPtr& GetMesh() const { return _mesh; }

    /// Letters a coin's face into the mesh's face area: a pale ring, a lighter middle and large white signs ("12").
    void SetFace(std::string text) { _face = std::move(text); }
    void SetNumber(int number) { _face = std::to_string(number); }
    const std::string& Face() const { return _face; }

    engine::Material Material;
    bool CastsShadow = true;

private:
    MeshPtr _mesh;
    std::string _face;
};

}  // namespace engine
