/*
 * Switches between the two developer cameras and passes touches on to the free one. The player's
 * camera counts as shown when both objects are off; CameraType then still holds the last choice.
 */
#include "features/devtools/camera/CameraManager.h"

#include "engine/Input.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"

namespace game {

void CameraManager::ActivateDeactivateCamera(CameraTypes type) {
    CameraType = type;
    FreeCamera->SetActive(type == FREE_CAMERA);
    TargetCamera->SetActive(type == TARGET_CAMERA);
}

void CameraManager::ShowPlayersCamera() {
    FreeCamera->SetActive(false);
    TargetCamera->SetActive(false);
}

bool CameraManager::IsPlayersCameraShown() const { return !FreeCamera->ActiveSelf() && !TargetCamera->ActiveSelf(); }

vec3 CameraManager::GetCenterOfScreen() const {
    return {Screen::Size() / 2.0f, Camera::Main()->Transform().Position().z};
}

void CameraManager::CameraInput(TouchPhase touchPhase, vec2 pointer, bool zoomInput) {
    auto* free = CameraParentController::Instance();
    if (CameraType != FREE_CAMERA || !free) return;
    const auto second = Input::SecondPointer();
    const int touches = second ? 2 : 1;
    // When a second finger joins or leaves, the gesture begins anew, so that the controller stores
    // a fresh starting point. Otherwise the first move would be measured from a position or
    // distance left by an earlier gesture.
    const TouchPhase phase = touches == _previousTouchCount ? touchPhase : TouchPhase::Began;
    _previousTouchCount = touches;
    if (second)
        free->InputInterpretor(pointer, *second, phase);
    else if (zoomInput)
        free->ZoomFull(pointer);
    else
        free->MoveWithTouch(phase, pointer);
}

}  // namespace game
