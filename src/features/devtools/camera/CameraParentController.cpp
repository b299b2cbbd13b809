/*
 * Turns finger positions into moves of this object and zooms of the follower below it. The two are
 * linked: the follower's distance decides how far a drag reaches. Drag and pinch both measure
 * against a stored value, so Began has to come before the first Moved.
 */
#include "features/devtools/camera/CameraParentController.h"

#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "features/devtools/camera/CameraFollow.h"

namespace game {

CameraFollow* CameraParentController::GetCameraFollow() const { return Object().GetInChildren<CameraFollow>(); }

// The farther away, the longer the way of a finger.
void CameraParentController::SetCameraMoveFactor() {
    const SettingsData& settings = GlobalVariables::GameData->Settings;
    const CameraFollow& follow = *GetCameraFollow();
    // Drawn back by 10 of at most 20, the share is 0.5 and the factor lies halfway between the two
    // settings.
    const float distance = Clamp(follow.ZoomOutOffsetCurrent() / follow.ZoomMaxValue(), 0.0f, 1.0f);
    MoveFactor = glm::mix(settings.CameraMoveMin, settings.CameraMoveMax, distance);
}

void CameraParentController::MoveWithTouch(TouchPhase phase, vec2 pointer) {
    if (IsSettingsPanelEnable) return;
    if (phase == TouchPhase::Began) {
        _prevTouchPosition = pointer;
        SetCameraMoveFactor();
        return;
    }
    // Both axes are divided by the width, so that a drag has one scale in either direction; one
    // across the whole screen moves by MoveFactor.
    const vec2 step = (pointer - _prevTouchPosition) * MoveFactor / Screen::Size().x;
    _prevTouchPosition = pointer;
    const glm::quat look = GetCameraFollow()->Transform().Rotation();
    const vec3 right = look * vec3(1, 0, 0);
    // Without its y the direction no longer climbs or sinks. It isn't normalized again, so looking
    // 60 degrees down halves the way ahead.
    const vec3 ahead = look * vec3(0, 0, 1) * vec3(1, 0, 1);
    Transform().SetPosition(Transform().Position() - right * step.x - ahead * step.y);
}

void CameraParentController::InputInterpretor(vec2 first, vec2 second, TouchPhase phase) {
    constexpr float kPinchFactor = 4;
    const float distance = glm::distance(first, second);
    CameraFollow& follow = *GetCameraFollow();
    // The first call only records the distance. After that, fingers that close in give a positive
    // amount and zoom out: from 600 to 500 pixels on a height of 2000 gives 100 * 4 / 2000 = 0.2.
    if (phase == TouchPhase::Began)
        follow.IsFirstPinch = true;
    else
        follow.ZoomOutPartial((_prevTouchesDistance - distance) * kPinchFactor / Screen::Size().y);
    _prevTouchesDistance = distance;
}

void CameraParentController::ZoomFull(vec2 pointer) {
    CameraFollow& follow = *GetCameraFollow();
    if (follow.IsAtTheZoomOutMapView) {
        // This only sets the distance, and the follower moves in its next step, so GoTo still
        // casts its ray from the view that was tapped.
        follow.ZoomInFull();
        GoTo(pointer);
        follow.IsAtTheZoomOutMapView = false;
    } else if (follow.ZoomOutCurrentValue <= 0.5f) {
        follow.ZoomOutFull();
    } else {
        follow.ZoomInFull();
    }
}

void CameraParentController::GoTo(vec2 pointer) {
    const Ray ray = Camera::Main()->ScreenToRay(pointer);
    const RayHit hit = Raycast(ray.origin, ray.direction, 100, LayerMask);
    if (!hit) return;
    // The middle of the object that was hit counts, not the point on it, and this object keeps its
    // own height.
    const vec3 place = hit.object->Transform().Position() + GetCameraFollow()->PositionOffset;
    Transform().SetPosition({place.x, Transform().Position().y, place.z});
}

}  // namespace game
