#pragma once

#include "core/Engine.h"

namespace game {

/// Keeps its object at a fixed offset and angle from a target, and draws back from it to zoom out.
class CameraFollow : public Component {
public:
    Ref<GameObject> Target;
    vec3 PositionOffset{0};
    vec3 Angles{0};   ///< degrees
    float Speed = 1;  ///< share of the way that each step covers
    float ZoomOutCurrentValue = 0;
    bool IsAtTheZoomOutMapView = false;
    bool IsFirstPinch = true;

    void OnFrame() override;
    void SetOffsetAndAngle();

    float ZoomOutOffsetCurrent() const { return _zoomOutOffsetCurrent; }
    float ZoomMaxValue() const { return _zoomMaxValue; }
    /// How far the camera may draw back; a new least leaves it fully out.
    void SetCameraZoomMinValue(float value);
    void SetCameraZoomMaxValue(float value) { _zoomMaxValue = value; }

    // From 0 (near) to 1 (far).
    void Zoom(float value);
    void ZoomPinch(float value);
    /// One movement of a pinch that goes on.
    void ZoomOutPartial(float amount);
    void ZoomInFull() { SetZoom(0, _zoomMinValue); }
    void ZoomOutFull() { SetZoom(1, _zoomMaxValue); }
    void ZoomOutToMapView();

private:
    void SetZoom(float value, float offset);

    float _zoomMinValue = 0;
    float _zoomMaxValue = 20;
    float _zoomOutOffsetCurrent = 0;
    float _unusedSeconds = 0;
};

}  // namespace game
