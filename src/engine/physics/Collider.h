#pragma once

#include "engine/Component.h"
#include "engine/Listed.h"

namespace engine {

/// A box that rays hit, turned with its object. It lies on its object's `Layer`.
class Collider : public Component, public Listed<Collider> {
public:
    Collider() = default;
    explicit Collider(vec3 size, vec3 center = vec3(0)) : Size(size), Center(center) {}

    vec3 Size{1};
    vec3 Center{0};
};

struct RayHit {
    GameObject* object = nullptr;  ///< null: nothing was hit
    vec3 point{0};
    float distance = 0;
    explicit operator bool() const { return object != nullptr; }
};

inline int LayerMask(int layer) { return 1 << layer; }

/// The nearest box of the layers in the mask (one bit a layer). Hidden objects aren't hit.
RayHit Raycast(vec3 origin, vec3 direction, float length, int layerMask);

}  // namespace engine
