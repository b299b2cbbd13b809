/*
 * Holds the small builders that the board's templates share. Those for meshes, signs and particles
 * each make a child through AddNode and put one component on it.
 */
#include "table/board/look/TemplateParts.h"

#include "engine/render/ParticleSystem.h"
#include "engine/render/WorldSign.h"
#include "table/board/look/BoardLayout.h"

namespace game {

GameObject& AddNode(GameObject& parent, const char* name, vec3 position, vec3 angles) {
    GameObject& node = GameObject::Create(name, &parent);
    node.Transform().SetLocalPosition(position);
    node.Transform().SetLocalEulerAngles(angles);
    return node;
}

// Undoes the coin's pose from the inside out: the outer node takes back its offset and half turn,
// the inner one the lean of -Lean that its place was given. Two nodes keep these turns in that
// order.
GameObject& AddUprightNode(GameObject& decoration, vec3 placedAt) {
    GameObject& turned = AddNode(decoration, "Turned", -placedAt, {0, 180, 0});
    return AddNode(turned, "Upright", vec3(0), {BoardLayout::Get().Places.Lean, 0, 0});
}

MeshRenderer& AddMesh(GameObject& parent, const char* name, MeshPtr mesh, vec3 position, const Material& material) {
    return AddNode(parent, name, position).Add<MeshRenderer>(std::move(mesh), material);
}

WorldText& AddSign(GameObject& parent, vec3 position, float size, const std::string& text) {
    auto& sign =
        AddNode(parent, "Sign", position, {BoardLayout::Get().ViewOf10Slots.Angle, 0, 0}).Add<WorldText>(text, size);
    sign.Style.weight = FontWeight::ExtraBold;
    // The outline grows with the letters: size 0.4 gets 0.04.
    sign.Style.outline = size * 0.1f;
    sign.Style.outlineColor = BoardColor("Ink");
    sign.IsCovered = false;
    return sign;
}

ParticleSystem& AddParticles(GameObject& parent, ParticleStyle style, vec4 color, vec3 position) {
    // This replaces whatever colours the style came with by the given one and white.
    style.Colors = {color, vec4(1)};
    return AddNode(parent, "Particles", position).Add<ParticleSystem>(std::move(style));
}

}  // namespace game
