/*
 * Eases an object towards a point behind its target, and turns zoom requests into the distance by
 * which it draws back. Zooming ends in SetZoom, which only stores numbers; the object itself moves
 * in the next step that OnFrame takes.
 */
#include "features/devtools/camera/CameraFollow.h"

namespace game {

// Steps of one length, so that the way doesn't depend on the frame rate.
void CameraFollow::OnFrame() {
    // A frame of 0.05 seconds takes two steps and leaves 0.01 seconds for the next frame.
    constexpr float kStep = 0.02f;
    for (_unusedSeconds += Time::Delta(); _unusedSeconds >= kStep; _unusedSeconds -= kStep) SetOffsetAndAngle();
}

void CameraFollow::SetOffsetAndAngle() {
    const vec3 forward = Transform().Rotation() * vec3(0, 0, 1);
    const vec3 goal = Target->Transform().Position() + PositionOffset - forward * _zoomOutOffsetCurrent;
    Transform().SetPosition(glm::mix(Transform().Position(), goal, Clamp(Speed, 0.0f, 1.0f)));
    Transform().SetLocalEulerAngles(Angles);
}

void CameraFollow::SetZoom(float value, float offset) {
    ZoomOutCurrentValue = Clamp(value, 0.0f, 1.0f);
    _zoomOutOffsetCurrent = offset;
}

void CameraFollow::SetCameraZoomMinValue(float value) {
    _zoomMinValue = value;
    ZoomOutFull();
}

void CameraFollow::Zoom(float value) {
    value = Clamp(value, 0.0f, 1.0f);
    SetZoom(value, glm::mix(_zoomMinValue, _zoomMaxValue, value));
}

void CameraFollow::ZoomPinch(float value) {
    IsAtTheZoomOutMapView = value >= 1;
    // The share is taken of the maximum alone and then raised to the minimum: with limits 5 and
    // 20, 0.1 gives 2 and so 5, where Zoom would give 6.5.
    SetZoom(value, Clamp(Clamp(value, 0.0f, 1.0f) * _zoomMaxValue, _zoomMinValue, _zoomMaxValue));
}

void CameraFollow::ZoomOutPartial(float amount) {
    // The pinch goes on from the present distance: 10 of 20 is 0.5, and an amount of 0.1 makes it
    // 0.6. The maximum must not be zero.
    float ratio = _zoomOutOffsetCurrent / _zoomMaxValue;
    if (IsFirstPinch) ratio = Clamp(ratio, 0.0f, 1.0f);
    IsFirstPinch = false;
    ZoomPinch(ratio + amount);
}

void CameraFollow::ZoomOutToMapView() {
    IsAtTheZoomOutMapView = true;
    ZoomOutFull();
}

}  // namespace game
