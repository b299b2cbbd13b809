#pragma once

#include "core/Engine.h"
#include "core/Utility.h"

namespace game {

/// A way in which the target camera follows. `camera` is the rig that follows the target, `pivot` is below it and holds the
/// eye at an offset. Speeds are shares of the way a second.
class BaseCameraState {
public:
    virtual ~BaseCameraState() = default;
    virtual void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) = 0;

    float deafultFOV = 60;
    bool changeFOV = false;
    float targetFOV = 90;
    float fOVChangeSpeed = 0.25f;
    float defaultFOVChangeSpeed = 1;
    vec3 posOffset{0};
    vec3 lookOffset{0};
    float followSpeed = 4;
    float lookSpeed = 10;

protected:
    void Follow(vec3 place, Pose& camera, Pose& pivot, float deltaTime) const;
    void UpdateFOV(Pose& camera) const;
};

/// Looks in one direction.
class SimpleFollow : public BaseCameraState {
public:
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;
};

/// Looks at the target, level.
class FollowCamera : public BaseCameraState {
public:
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;
};

/// Stays one step away and turns with the target.
class FollowCameraPro : public BaseCameraState {
public:
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;
};

/// Follows along some axes only.
class FollowCameraProAxis : public BaseCameraState {
public:
    enum AxisMask { X = 1, Y = 2, Z = 4 };
    int _axis = X | Z;
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;
};

/// Turns with the target.
class FollowCameraRotation : public BaseCameraState {
public:
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;
};

/// Spins where it stands, by `rotateSpeed` degrees a second.
class RotatorCamera : public BaseCameraState {
public:
    float rotateSpeed = 1;
    float angleLerpSpeed = 10;
    vec3 rotateOffset{0};
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;

private:
    float xValue = 0;  // how far it leans by now
};

/// Spins around the target.
class FollowRotatorCamera : public RotatorCamera {
public:
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;
};

/// Swings round to the target's back.
class SmoothCameraRotate : public BaseCameraState {
public:
    float distance = 10;
    float height = 5;
    float heightDamping = 2;
    float rotationDamping = 3;
    void UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) override;
};

}  // namespace game
