/*
 * Makes the shop a page that slides in from the left and leaves room for the footer on the main
 * menu.
 */
#include "features/shop/ShopUIControllerFullPage.h"

#include "core/GameStateManager.h"
#include "engine/ui/Canvas.h"

namespace game {

void ShopUIControllerFullPage::OnEnabled() {
    constexpr int kBelowFooter = 1;
    const bool hasFooter = GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU);
    frame->Rect().Stretch(0, hasFooter ? footerHeight : 0);
    // Set before the base class runs; a later lift through OverrideCanvas replaces it.
    if (hasFooter) canvas->SetSortingOrder(kBelowFooter);
    UIRect& rect = page->Rect();
    rect.SetAnchoredPosition({-2000, 0});
    _slide.Kill();
    _slide = Tween::AnchoredMoveTo(rect, {0, 0}, 0.3f).Ease(Ease::OutCubic);
    ShopUIControllerBase::OnEnabled();
}

void ShopUIControllerFullPage::OverrideCanvas(bool value) {
    ShopUIControllerBase::OverrideCanvas(value);
    // A lifted shop covers the footer's strip too, until OnEnabled sets the frame again.
    if (value) frame->Rect().Stretch();
}

}  // namespace game
