/*
 * Sets the checkpoint bar's place each frame, and leaves it alone while targets are active and the
 * reference piece is inside the safe area.
 */
#include "kit/SafeAreaChecker.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"

namespace game {

void SafeAreaChecker::OnFrame() {
    const bool hasTargets = Remote().IsTargetActive;
    if (hasTargets && !IsOutside()) return;
    const auto& place = hasTargets ? checkpointBarSafedPosition : checkpointBarTargetPassivePosition;
    checkpointBar->Transform().SetPosition(place->Transform().Position());
}

bool SafeAreaChecker::IsOutside() const {
    const UIRect& piece = safeAreaReferenceObject->Rect();
    const vec2 middle = Canvas::ToPixels(vec2(piece.Position()));
    const vec2 half = Canvas::ToPixels(piece.SizeDelta()) / 2.0f;
    // One axis is enough: middle 50 less half 60 is -10, below a minimum of 0.
    return glm::any(glm::lessThan(middle - half, Screen::SafeMin())) ||
           glm::any(glm::greaterThan(middle + half, Screen::SafeMax()));
}

}  // namespace game
