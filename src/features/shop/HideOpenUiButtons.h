#pragma once

#include "core/Engine.h"

namespace game {

/// Slides the large shop button out of the screen and leaves a small one, or brings it back.
class HideOpenUiButtons : public Component {
public:
    Ref<GameObject> ShopLargeButton;
    Ref<GameObject> ShopSmallButton;
    /// From where the large button rests to where it's out of sight.
    float ShopMoveAnimationX = 0;

    void OnFirstFrame() override;

    void HideShopButton();
    void OpenShopButton();

private:
    void ShowLarge(bool isLarge);

    float _restingX = 0;
    Tween _shopTween;
};

}  // namespace game
