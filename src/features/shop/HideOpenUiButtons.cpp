/*
 * Slides the large shop button between its resting place and one ShopMoveAnimationX away, and
 * swaps it with the small one.
 */
#include "features/shop/HideOpenUiButtons.h"

namespace game {

namespace {

constexpr float kSlide = 0.25f;

}  // namespace

// Must be read before either slide, as both targets are counted from it.
void HideOpenUiButtons::OnFirstFrame() { _restingX = ShopLargeButton->Transform().LocalPosition().x; }

void HideOpenUiButtons::HideShopButton() {
    if (ShopSmallButton->ActiveSelf()) return;
    _shopTween.Kill();
    // The small button comes only once the large one has arrived.
    _shopTween = Tween::LocalMoveAxisTo(ShopLargeButton->Transform(), 0, _restingX + ShopMoveAnimationX, kSlide)
                     .OnComplete([this] { ShowLarge(false); });
}

void HideOpenUiButtons::OpenShopButton() {
    if (ShopLargeButton->ActiveSelf()) return;
    _shopTween.Kill();
    ShowLarge(true);
    _shopTween = Tween::LocalMoveAxisTo(ShopLargeButton->Transform(), 0, _restingX, kSlide);
}

void HideOpenUiButtons::ShowLarge(bool isLarge) {
    ShopLargeButton->SetActive(isLarge);
    ShopSmallButton->SetActive(!isLarge);
}

}  // namespace game
