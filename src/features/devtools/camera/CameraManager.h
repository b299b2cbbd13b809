#pragma once

#include "core/Engine.h"
#include "core/GameStateDependency.h"
#include "features/devtools/camera/CameraParentController.h"

namespace game {

enum class CameraState { MainMenu, Running, FinalMomentum, Complete, Fail, PlayerZoomed, PlayerUnZoomed };

/// Chooses between the two cameras that developers can look through instead of the player's.
class CameraManager : public Singleton<CameraManager, GameStateDependency> {
public:
    enum CameraTypes : uint8_t { FREE_CAMERA, TARGET_CAMERA };

    Ref<GameObject> FreeCamera;
    Ref<GameObject> TargetCamera;
    CameraTypes CameraType = TARGET_CAMERA;
    CameraState State = CameraState::MainMenu;

    void ActivateDeactivateCamera(CameraTypes type);
    void ShowPlayersCamera();
    bool IsPlayersCameraShown() const;
    /// The middle of the screen in pixels, and as z where the camera is.
    vec3 GetCenterOfScreen() const;

    /// Moves the free camera by the finger at `pointer`, and by a second one if there is one.
    void CameraInput(TouchPhase touchPhase, vec2 pointer, bool zoomInput);

    void OnStateChangeMainMenuCallback() override { State = CameraState::MainMenu; }
    void OnStateChangePlayingCallback() override { State = CameraState::Running; }
    void OnStateChangeLevelCompleteCallback() override { State = CameraState::Complete; }
    void OnStateChangeLevelFailCallback() override { State = CameraState::Fail; }

private:
    int _previousTouchCount = 0;
};

}  // namespace game
