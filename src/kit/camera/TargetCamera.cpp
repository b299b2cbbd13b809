/*
 * Leaves each frame's camera movement to State, which must be set.
 */
#include "kit/camera/TargetCamera.h"

#include "kit/camera/CameraStates.h"

namespace game {

void TargetCamera::OnFrame() {
    State->UpdateCamera(Target->Transform(), Transform(), Pivot->Transform(), Time::Delta());
}

}  // namespace game
