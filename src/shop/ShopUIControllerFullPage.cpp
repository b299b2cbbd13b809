/*
 * Fits the shop page to the screen and slides it in from the side whenever it is enabled.
 */
#include "shop/ShopUIControllerFullPage.h"

#include "core/GameStateManager.h"
#include "engine/ui/ScrollView.h"

namespace game {

void ShopUIControllerFullPage::OnEnabled() {
    const bool hasFooter = GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU);
    UIRect& rect = page->Rect();
    rect.Stretch(0, hasFooter ? footerHeight : 0);
    // Read after Stretch and before the shift, because the slide has to end here.
    const vec2 place = rect.AnchoredPosition();
    rect.SetAnchoredPosition(place - vec2(2000, 0));
    // An earlier slide would go on moving the same rect.
    _slide.Kill();
    _slide = Tween::AnchoredMoveTo(rect, place, 0.3f).Ease(Ease::OutCubic);
    ShopUIControllerBase::OnEnabled();
}

}  // namespace game
