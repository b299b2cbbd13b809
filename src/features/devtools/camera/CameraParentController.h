#pragma once

#include "core/Engine.h"
#include "core/GameStateDependency.h"

namespace game {

class CameraFollow;

enum class TouchPhase { Began, Moved };

/// The free camera, with which developers look around: drag to move, pinch or double tap to zoom. Its follower is below it.
class CameraParentController : public Singleton<CameraParentController, GameStateDependency> {
public:
    float CameraMoveFactor = 0;
    float MoveFactor = 0.5f;
    int LayerMask = 0;  ///< what a tap from the map view can go to
    bool IsSettingsPanelEnable = false;

    CameraFollow* GetCameraFollow() const;
    void OnStateChangeCallback(GameStates state) override { IsSettingsPanelEnable = state == GameStates::SETTINGS; }

    // Places in pixels.
    void MoveWithTouch(TouchPhase phase, vec2 pointer);
    /// Two fingers.
    void InputInterpretor(vec2 first, vec2 second, TouchPhase phase);
    /// Fully in or out; from the map view towards what was tapped.
    void ZoomFull(vec2 pointer);

private:
    void SetCameraMoveFactor();
    void GoTo(vec2 pointer);

    vec2 _prevTouchPosition{0};
    float _prevTouchesDistance = 0;
};

}  // namespace game
