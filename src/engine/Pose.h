#pragma once

#include <glm/glm.hpp>
#include <glm/gtc/quaternion.hpp>

namespace engine {

class GameObject;

using glm::vec2;
using glm::vec3;
using glm::vec4;

/// Where an object stands: position, rotation and scale within its parent. Angles are in degrees.
class Pose {
public:
    explicit Pose(GameObject& owner) : _owner(owner) {}
    virtual ~Pose() = default;
    Pose(const Pose&) = delete;

    GameObject& Owner() const { return _owner; }

    virtual vec3 LocalPosition() const { return _position; }
    virtual void SetLocalPosition(vec3 position);
    const glm::quat& LocalRotation() const { return _rotation; }
    void SetLocalRotation(const glm::quat& rotation);
    vec3 LocalEulerAngles() const;
    void SetLocalEulerAngles(vec3 degrees);
    vec3 LocalScale() const { return _scale; }
    void SetLocalScale(vec3 scale);
    void SetLocalScale(float scale) { SetLocalScale(vec3(scale)); }

    vec3 Position() const;
    void SetPosition(vec3 worldPosition);
    glm::quat Rotation() const;
    void SetRotation(const glm::quat& worldRotation);

    /// From this object's space to the world.
    const glm::mat4& WorldMatrix() const;
    /// Marks the world place of this object and all below it as changed.
    void Touch();

private:
    Pose* Parent() const;
    glm::mat4 LocalMatrix() const;

    GameObject& _owner;
    vec3 _position{0};
    glm::quat _rotation{1, 0, 0, 0};
    vec3 _scale{1};
    mutable glm::mat4 _world{1};
    mutable bool _isWorldStale = true;
};

/// Where a piece of the user interface stands: anchored to its parent's rectangle, in canvas units (y upward).
class UIRect final : public Pose {
public:
    using Pose::Pose;

    /// Corners of the parent's rectangle (0..1) that the edges follow. Equal anchors: `SizeDelta` is the size itself.
    void SetAnchors(vec2 min, vec2 max);
    void SetAnchor(vec2 point) { SetAnchors(point, point); }
    /// Fills the parent, less a margin.
    void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0);
    void SetPivot(vec2 pivot);
    void SetSizeDelta(vec2 size);
    void SetAnchoredPosition(vec2 position);

    vec2 AnchorMin() const { return _anchorMin; }
    vec2 AnchorMax() const { return _anchorMax; }
    vec2 Pivot() const { return _pivot; }
    vec2 SizeDelta() const { return _sizeDelta; }
    vec2 AnchoredPosition() const { return _anchoredPosition; }

    /// Width and height in canvas units.
    vec2 Size() const;
    /// Lower left corner relative to the pivot.
    vec2 Min() const { return -_pivot * Size(); }

    vec3 LocalPosition() const override;
    void SetLocalPosition(vec3 position) override;

private:
    const UIRect* ParentRect() const;
    vec2 AnchorPoint() const;

    vec2 _anchorMin{0.5f}, _anchorMax{0.5f}, _pivot{0.5f}, _sizeDelta{100}, _anchoredPosition{0};
    float _depth = 0;
};

}  // namespace engine
