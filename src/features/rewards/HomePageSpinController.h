#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

class HomeBubble;
class NotificationIndicator;

/// Keeps the home page's way to the spin wheel up to date.
class HomePageSpinController : public Component {
public:
    Ref<GameObject> buttonPlace;
    Ref<GameObject> spinImage;
    Ref<Label> barText;
    Ref<NotificationIndicator> notificationItem;
    Ref<HomeBubble> popupUI;

    void OnClickSpinButton();

    void OnEnabled() override;
    void OnFrame() override;

private:
    void Refresh();
    void SpinAnimate();

    float elapsedTime = 0;
    float spinElapsedTime = 0;
    Tween spinTween;
};

}  // namespace game
