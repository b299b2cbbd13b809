/*
 * Lets the chosen state move rig and pivot every frame; State, Target and Pivot must be set.
 */
#include "features/devtools/camera/TargetCamera.h"

#include "features/devtools/camera/CameraStates.h"

namespace game {

void TargetCamera::OnFrame() {
    State->UpdateCamera(Target->Transform(), Transform(), Pivot->Transform(), Time::Delta());
}

}  // namespace game
