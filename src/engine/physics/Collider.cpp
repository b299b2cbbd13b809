/*
 * Finds the nearest box that a ray hits by testing the enabled colliders one after another.
 * Raycast moves the ray into a collider's own space, where the box is upright, and Enter measures
 * the way to it there.
 */
#include "engine/physics/Collider.h"

#include <utility>

namespace engine {

namespace {

// Distance at which the ray enters the box around the origin, or -1.
float Enter(vec3 origin, vec3 direction, vec3 halfSize) {
    // Starting at 0 makes a ray from inside hit at distance 0 and one pointing away miss. From z
    // -3 along +z, a half size of 0.5 is entered at 2.5 and left at 3.5.
    float enter = 0, leave = 1e30f;
    for (int axis = 0; axis < 3; ++axis) {
        if (glm::abs(direction[axis]) < 1e-12f) {
            if (glm::abs(origin[axis]) > halfSize[axis]) return -1;
            continue;
        }
        float first = (-halfSize[axis] - origin[axis]) / direction[axis];
        float second = (halfSize[axis] - origin[axis]) / direction[axis];
        if (first > second) std::swap(first, second);
        enter = glm::max(enter, first);
        leave = glm::min(leave, second);
    }
    return enter <= leave ? enter : -1;
}

}  // namespace

RayHit Raycast(vec3 origin, vec3 direction, float length, int layerMask) {
    // The direction must not be zero, as it couldn't be normalized.
    direction = glm::normalize(direction);
    RayHit nearest;
    nearest.distance = length;
    Collider::ForEach([&](Collider& collider) {
        GameObject& object = collider.Object();
        if (!(layerMask & LayerMask(object.Layer)) || !collider.IsEnabled()) return;
        const glm::mat4& world = object.Transform().WorldMatrix();
        // An object scaled flat has no inverse matrix, so it can't be hit.
        if (glm::abs(glm::determinant(glm::mat3(world))) < 1e-12f) return;
        const glm::mat4 toLocal = glm::inverse(world);
        // The direction keeps the scale, so distances stay those of the world.
        const float distance = Enter(vec3(toLocal * vec4(origin, 1)) - collider.Center,
                                     vec3(toLocal * vec4(direction, 0)), glm::abs(collider.Size) * 0.5f);
        // At equal distance the collider visited first stays. A box exactly at the full length
        // still counts.
        if (distance < 0 || distance > nearest.distance || (nearest && distance == nearest.distance)) return;
        nearest = {&object, origin + direction * distance, distance};
    });
    return nearest;
}

}  // namespace engine
