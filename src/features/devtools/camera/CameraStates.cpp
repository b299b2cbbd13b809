/*
 * Works out where the camera rig stands and looks, with one class for each way of following. Most
 * states call Follow, which eases the pivot, the rig's place and the field of view, and then turn
 * the rig in their own manner. RotatorCamera and SmoothCameraRotate don't move the pivot and call
 * UpdateFOV themselves.
 */
#include "features/devtools/camera/CameraStates.h"

#include <cmath>

#include "engine/render/Camera.h"

namespace game {

namespace {

// At speed 4, a frame of 0.05 seconds covers 0.2 of the way that remains. The clamp keeps a long
// frame from shooting past the goal.
float Share(float speed, float seconds) { return Clamp(speed * seconds, 0.0f, 1.0f); }

glm::quat FromAngles(vec3 degrees) { return glm::quat(glm::radians(degrees)); }

/// Around the upright, in degrees.
float Heading(const Pose& pose) {
    const vec3 ahead = pose.Rotation() * vec3(0, 0, 1);
    // With x as the first argument, 0 degrees points along z and 90 along x.
    return glm::degrees(std::atan2(ahead.x, ahead.z));
}

}  // namespace

void BaseCameraState::Follow(vec3 place, Pose& camera, Pose& pivot, float deltaTime) const {
    const float share = Share(followSpeed, deltaTime);
    pivot.SetLocalPosition(glm::mix(pivot.LocalPosition(), posOffset, share));
    camera.SetPosition(glm::mix(camera.Position(), place, share));
    UpdateFOV(camera);
}

void BaseCameraState::UpdateFOV(Pose& camera) const {
    // The rig's object must have a Camera that this search finds, as the result is used unchecked.
    auto& eye = *camera.Owner().GetInChildren<Camera>();
    const float goal = changeFOV ? targetFOV : deafultFOV;
    const float speed = changeFOV ? fOVChangeSpeed : defaultFOVChangeSpeed;
    eye.FieldOfView = glm::mix(eye.FieldOfView, goal, Share(speed, Time::Delta()));
}

void SimpleFollow::UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) {
    Follow(target.Position(), camera, pivot, deltaTime);
    camera.SetRotation(glm::slerp(camera.Rotation(), FromAngles(lookOffset), Share(lookSpeed, deltaTime)));
}

void FollowCamera::UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) {
    Follow(target.Position(), camera, pivot, deltaTime);
    Utility::LookAt(camera, target.Position(), lookOffset, lookSpeed, Utility::Y);
}

void FollowCameraPro::UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) {
    const vec3 way = target.Position() - camera.Position();
    const float length = glm::length(way);
    // The goal is one unit short of the target: from 5 units away it lies 4 units ahead, and from
    // half a unit away the rig backs off. With no distance at all the division would give no valid
    // direction, so the rig stays.
    Follow(length > 0 ? target.Position() - way / length : camera.Position(), camera, pivot, deltaTime);
    Utility::FollowRotation(camera, target, lookOffset, lookSpeed);
}

void FollowCameraProAxis::UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) {
    // Axes outside the mask keep the rig's own value. The default X | Z is 5, which leaves out bit
    // 1, so the height stays.
    vec3 place = camera.Position();
    for (int axis = 0; axis < 3; ++axis)
        if (_axis & (1 << axis)) place[axis] = target.Position()[axis];
    Follow(place, camera, pivot, deltaTime);
    camera.SetRotation(glm::slerp(camera.Rotation(), FromAngles(lookOffset), Share(lookSpeed, deltaTime)));
}

void FollowCameraRotation::UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) {
    Follow(target.Position(), camera, pivot, deltaTime);
    Utility::LookAt(camera, target.Rotation(), lookSpeed);
}

void RotatorCamera::UpdateCamera(const Pose&, Pose& camera, Pose&, float deltaTime) {
    xValue = glm::mix(xValue, rotateOffset.x, Share(angleLerpSpeed, deltaTime));
    Utility::ObjectRotator(camera, rotateSpeed, Utility::Y, {xValue, 0, 0});
    UpdateFOV(camera);
}

void FollowRotatorCamera::UpdateCamera(const Pose& target, Pose& camera, Pose& pivot, float deltaTime) {
    Follow(target.Position(), camera, pivot, deltaTime);
    // The class name makes this call the base's spin; without it the method would call itself
    // without end.
    RotatorCamera::UpdateCamera(target, camera, pivot, deltaTime);
}

void SmoothCameraRotate::UpdateCamera(const Pose& target, Pose& camera, Pose&, float deltaTime) {
    // The remainder lies between -180 and 180, so the rig takes the shorter way round: from 170 to
    // -170 it turns by 20 degrees, not by -340.
    const float turn = std::remainder(Heading(target) - Heading(camera), 360.0f);
    const float heading = Heading(camera) + turn * Share(rotationDamping, deltaTime);
    const float level = glm::mix(camera.Position().y, target.Position().y + height, Share(heightDamping, deltaTime));
    // Only the heading and the height are eased; the level distance to the target is exact at
    // once. The eased height replaces y afterwards.
    vec3 place = target.Position() - FromAngles({0, heading, 0}) * vec3(0, 0, distance);
    place.y = level;
    camera.SetPosition(place);
    // A distance above zero keeps the view off the vertical, where the upright vector couldn't
    // settle the roll.
    camera.SetRotation(glm::quatLookAtLH(glm::normalize(target.Position() - place), vec3(0, 1, 0)));
    UpdateFOV(camera);
}

}  // namespace game
