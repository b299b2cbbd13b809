#include "kit/camera/CameraFollow.h"

namespace game {

// Steps of one length, so that the way doesn't depend on the frame rate.
void CameraFollow::OnFrame() {
    constexpr float kStep = 0.02f;
    for (_unusedSeconds += Time::Delta(); _unusedSeconds >= kStep; _unusedSeconds -= kStep) SetOffsetAndAngle();
}

void CameraFollow::SetOffsetAndAngle() {
    vec3 goal = Target->Transform().Position() + PositionOffset;
    Transform().SetPosition(glm::mix(Transform().Position(), goal, Clamp(Speed, 0.0f, 1.0f)));
    Transform().SetLocalEulerAngles(Angles);
}

}  // namespace game
