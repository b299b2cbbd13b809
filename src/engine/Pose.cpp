/*
 * Works out where objects stand in the world from their local values and their parents'. Setters
 * store a value and call `Touch`, which marks the cached matrices from there downward as stale;
 * `WorldMatrix` rebuilds them only when asked. `UIRect` derives its local position from anchors,
 * pivot and the parent's size, and the shared matrix code picks that up through the virtual
 * `LocalPosition`.
 */
#include "engine/Pose.h"

#include <glm/gtc/matrix_transform.hpp>

#include "engine/GameObject.h"

namespace engine {

Pose* Pose::Parent() const { return _owner.Parent() ? &_owner.Parent()->Transform() : nullptr; }

void Pose::Touch() {
    // A stale pose has only stale ones below it, since rebuilding a child's matrix rebuilds its
    // ancestors' first. That is why the walk may stop here.
    if (_isWorldStale) return;
    _isWorldStale = true;
    for (GameObject* child : _owner.Children()) child->Transform().Touch();
}

void Pose::SetLocalPosition(vec3 position) {
    _position = position;
    Touch();
}

void Pose::SetLocalRotation(const glm::quat& rotation) {
    _rotation = rotation;
    Touch();
}

vec3 Pose::LocalEulerAngles() const { return glm::degrees(glm::eulerAngles(_rotation)); }

void Pose::SetLocalEulerAngles(vec3 degrees) { SetLocalRotation(glm::quat(glm::radians(degrees))); }

void Pose::SetLocalScale(vec3 scale) {
    _scale = scale;
    Touch();
}

glm::mat4 Pose::LocalMatrix() const {
    glm::mat4 matrix = glm::mat4_cast(_rotation);
    // Scaling the columns applies the scale before the rotation, along the object's own axes.
    for (int axis = 0; axis < 3; ++axis) matrix[axis] *= _scale[axis];
    matrix[3] = vec4(LocalPosition(), 1);
    return matrix;
}

const glm::mat4& Pose::WorldMatrix() const {
    if (_isWorldStale) {
        const Pose* parent = Parent();
        _world = parent ? parent->WorldMatrix() * LocalMatrix() : LocalMatrix();
        _isWorldStale = false;
    }
    return _world;
}

vec3 Pose::Position() const { return vec3(WorldMatrix()[3]); }

void Pose::SetPosition(vec3 worldPosition) {
    const Pose* parent = Parent();
    SetLocalPosition(parent ? vec3(glm::inverse(parent->WorldMatrix()) * vec4(worldPosition, 1)) : worldPosition);
}

glm::quat Pose::Rotation() const {
    const Pose* parent = Parent();
    return parent ? parent->Rotation() * _rotation : _rotation;
}

void Pose::SetRotation(const glm::quat& worldRotation) {
    const Pose* parent = Parent();
    SetLocalRotation(parent ? glm::inverse(parent->Rotation()) * worldRotation : worldRotation);
}

void UIRect::SetAnchors(vec2 min, vec2 max) {
    _anchorMin = min;
    _anchorMax = max;
    Touch();
}

void UIRect::Stretch(float left, float bottom, float right, float top) {
    SetAnchors(vec2(0), vec2(1));
    SetSizeDelta(vec2(-left - right, -bottom - top));
    // With pivots of 0.5, a parent 100 wide, left 10 and right 30, the size is 60 and the position
    // -10: the edges lie at -40 and 20 within -50 to 50. The pivot is read now, so set it before
    // stretching.
    SetAnchoredPosition(vec2(left, bottom) * (1.0f - _pivot) - vec2(right, top) * _pivot);
}

void UIRect::SetPivot(vec2 pivot) {
    _pivot = pivot;
    Touch();
}

void UIRect::SetSizeDelta(vec2 size) {
    _sizeDelta = size;
    Touch();
}

void UIRect::SetAnchoredPosition(vec2 position) {
    _anchoredPosition = position;
    Touch();
}

const UIRect* UIRect::ParentRect() const {
    return Owner().Parent() ? dynamic_cast<const UIRect*>(&Owner().Parent()->Transform()) : nullptr;
}

vec2 UIRect::Size() const {
    const UIRect* parent = ParentRect();
    return parent ? _sizeDelta + (_anchorMax - _anchorMin) * parent->Size() : _sizeDelta;
}

// Where the anchored position counts from, in the parent's space.
vec2 UIRect::AnchorPoint() const {
    const UIRect* parent = ParentRect();
    if (!parent) return vec2(0);
    return parent->Min() + (_anchorMin + (_anchorMax - _anchorMin) * _pivot) * parent->Size();
}

vec3 UIRect::LocalPosition() const { return vec3(AnchorPoint() + _anchoredPosition, _depth); }

void UIRect::SetLocalPosition(vec3 position) {
    _depth = position.z;
    // The reverse of `LocalPosition`: what the anchors already contribute is taken off.
    SetAnchoredPosition(vec2(position) - AnchorPoint());
}

}  // namespace engine
