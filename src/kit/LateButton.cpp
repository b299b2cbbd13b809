/*
 * Hides the button when enabled, grows it from 0.75 to full size after the delay, then pulses it
 * until disabled.
 */
#include "kit/LateButton.h"

namespace game {

void LateButton::OnEnabled() {
    constexpr float kSeconds = 0.5f;
    Pose& pose = _button->Transform();
    pose.SetLocalScale(0.75f);
    _button->SetActive(false);
    _growth = Tween::ScaleTo(pose, 1, kSeconds);
    _growth.Delay(_delay).OnStart([this] { _button->SetActive(true); }).OnComplete([this] {
        _growth = Tween::ScaleTo(_button->Transform(), _pulseScale, kSeconds);
        _growth.Loops(-1, true);
    });
}

void LateButton::OnDisabled() {
    // Stopping the tween also keeps a delayed start from showing the button after the panel has
    // closed.
    _growth.Kill();
    if (_button) _button->SetActive(false);
}

}  // namespace game
