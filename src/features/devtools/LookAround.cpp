/*
 * Turns wheel and pointer into input for the camera, once per frame. The wheel zooms wherever the
 * pointer is, while presses over the interface are left out.
 */
#include "features/devtools/LookAround.h"

#include "engine/Input.h"
#include "engine/ui/Canvas.h"
#include "features/devtools/camera/CameraFollow.h"
#include "features/devtools/camera/CameraManager.h"

namespace game {

void LookAround::OnFrame() {
    constexpr double kDoubleTap = 0.3;
    constexpr float kWheelStep = 0.1f;
    if (Input::Scroll() != 0)
        CameraParentController::Instance()->GetCameraFollow()->ZoomOutPartial(-Input::Scroll() * kWheelStep);
    if (!Input::IsDown() || Canvas::PointerIsOverUI(Input::Pointer())) return;
    bool isDoubleTap = false;
    if (Input::WentDown()) {
        // The previous tap is read before it is overwritten. Taps at 5.0 and 5.2 make a double
        // tap; the start value of -1 keeps the very first from being one.
        isDoubleTap = Time::RealSinceStart() - _lastTap < kDoubleTap;
        _lastTap = Time::RealSinceStart();
    }
    // A held pointer counts as moved in each frame after the first, even when it rests.
    CameraManager::Instance()->CameraInput(Input::WentDown() ? TouchPhase::Began : TouchPhase::Moved, Input::Pointer(),
                                           isDoubleTap);
}

}  // namespace game
