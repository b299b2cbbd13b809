/*
 * Moves a hand and a mark to the pointer on every frame, and animates them when the pointer goes
 * down or up. Press shows both and shrinks them; Release scales them back and then hides only the
 * mark.
 */
#include "features/devtools/ClickWithHandController.h"

#include "engine/Input.h"
#include "engine/ui/Canvas.h"

namespace game {

void ClickWithHandController::OnFrame() {
    const vec3 pointer(Canvas::FromPixels(Input::Pointer()), 0);
    Hand->Transform().SetPosition(pointer);
    HandPoint->Transform().SetPosition(pointer);
    if (Input::WentDown()) Press();
    if (Input::WentUp()) Release();
}

void ClickWithHandController::Press() {
    constexpr float kSeconds = 0.075f;
    Hand->SetActive(true);
    HandPoint->SetActive(true);
    Tween::ScaleTo(Hand->Transform(), 0.9f, kSeconds);
    Tween::ScaleTo(HandPoint->Transform(), 0.65f, kSeconds);
}

void ClickWithHandController::Release() {
    constexpr float kSeconds = 0.0625f;
    Tween::ScaleTo(Hand->Transform(), 1, kSeconds);
    // The mark is hidden when its tween ends, not before, so that its growing back stays visible.
    Tween::ScaleTo(HandPoint->Transform(), 1, kSeconds).OnComplete([point = HandPoint] {
        if (point) point->SetActive(false);
    });
}

}  // namespace game
