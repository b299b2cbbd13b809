#pragma once

#include <string>

#include "kit/QueuedPanel.h"

namespace engine {
class Button;
class Image;
class Label;
}  // namespace engine

namespace game {

struct IAPPurchaseEventParameters;

/// Shows what the piggy bank holds, and sells its breaking once it is full.
class PiggyBankPanelUIController : public Singleton<PiggyBankPanelUIController, QueuedPanel> {
public:
    PiggyBankPanelUIController() : Singleton("PiggyBankPanelUIController") {}

    Ref<GameObject> pig;
    Ref<Image> slider;
    Ref<Label> piggyBankText;
    Ref<Button> breakButton;
    Ref<GameObject> noThanksButton;

    /// "450/1200"
    static std::string AmountText();
    static float FilledShare();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void FetchAll();
    void StopPlayingFull();
    void OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase);

    Tween noThanksTween, pigFullTween, iapButtonPunchTween, timedClose;
};

}  // namespace game
