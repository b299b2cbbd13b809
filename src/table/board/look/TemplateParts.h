#pragma once

#include <string>

#include "core/Engine.h"
#include "engine/render/MeshRenderer.h"

namespace engine {
struct ParticleStyle;
class ParticleSystem;
class WorldText;
}  // namespace engine

namespace game {

// The parts that the templates of the board are put together from.

/// Objects of this name are parts of the table itself, in a shade of its colour.
inline constexpr const char* kTablePart = "TablePart";

GameObject& AddNode(GameObject& parent, const char* name, vec3 position = vec3(0), vec3 angles = vec3(0));
/// A coin lies turned round and leans with its place. What decorates it is drawn upright: x right, y up, z away from the player.
GameObject& AddUprightNode(GameObject& decoration, vec3 placedAt);
MeshRenderer& AddMesh(GameObject& parent, const char* name, MeshPtr mesh, vec3 position = vec3(0),
                      const Material& material = {});
/// Letters that face the player and that nothing hides.
WorldText& AddSign(GameObject& parent, vec3 position, float size, const std::string& text = "");
ParticleSystem& AddParticles(GameObject& parent, ParticleStyle style, vec4 color, vec3 position = vec3(0));

}  // namespace game
