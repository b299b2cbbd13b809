/*
 * Puts the content at x = -200 on enabling and slides it to an anchored x of 0, ending any
 * unfinished slide first.
 */
#include "features/home/MainMenuTabInside.h"

namespace game {

void MainMenuTabInside::OnEnabled() {
    constexpr float kStart = -200;
    mainMenuTabInsideTween.Kill();
    UIRect& inside = mainMenuInsideRect->Rect();
    vec3 position = inside.Position();
    inside.SetPosition({kStart, position.y, position.z});
    mainMenuTabInsideTween = Tween::AnchoredMoveTo(inside, {0, inside.AnchoredPosition().y}, easeSpeed).Ease(openEase);
}

}  // namespace game
