#pragma once

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

class NotificationIndicator;

/// Keeps the home page's way to the piggy bank up to date: how much is in it, and whether it is full.
class HomePagePiggyBankController : public Component {
public:
    Ref<GameObject> buttonPlace;
    Ref<GameObject> pig;
    Ref<Label> piggyBankAmountText;
    Ref<Image> slider;
    Ref<NotificationIndicator> notificationIndicator;

    void OnClickPiggyBankButton();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void FetchPiggyMoneyText();
    /// Pulses once.
    void IndicatePiggyBank();

    Tween blinkPiggyBankTween, pigTween, sliderTween;
};

}  // namespace game
