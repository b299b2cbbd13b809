/*
 * Turns a booster button's badges on and off from its lock state, count and refill route.
 */
#include "features/boosters/BoosterLook.h"

#include "engine/ui/Label.h"

namespace game {

void BoosterLook::Show(bool isUnlocked, int count, More more) {
    Opened->SetActive(isUnlocked);
    Locked->SetActive(!isUnlocked);
    CounterText->SetText(std::to_string(count));
    CountImage->SetActive(count > 0);
    PlusImage->SetActive(count <= 0 && more == More::Panel);
    CoinResourceBackground->SetActive(count <= 0 && more == More::Money);
}

void BoosterLook::HidePopup() {
    // The shake is finished first, so it doesn't run on after the popup is hidden.
    _popupTween.Complete();
    if (Popup) Popup->SetActive(false);
}

void BoosterLook::ShakePopup() {
    // Taps during a shake are ignored, so shakes don't pile up.
    if (!Popup || _popupTween.IsActive()) return;
    _popupTween = Tween::ShakePosition(Popup->Transform(), 20, 0.5f, 30);
}

}  // namespace game
