#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// What a booster's button shows: locked or open, how many there are, or how to get more.
struct BoosterLook {
    /// Where a press leads when none is left.
    enum class More : uint8_t { Elsewhere, Panel, Money };

    Ref<GameObject> Opened;  ///< the look with the badges
    Ref<GameObject> Locked;  ///< the look that names the stage which unlocks the booster
    Ref<GameObject> CountImage;
    Ref<GameObject> PlusImage;               ///< none left, the panel sells more
    Ref<GameObject> CoinResourceBackground;  ///< none left, a press buys more for this price
    Ref<Label> CounterText, PriceText, UnlockAtText;
    /// Tells what to tap, for boosters that wait for a slot.
    Ref<GameObject> Popup;

    void Show(bool isUnlocked, int count, More more);
    void HidePopup();
    void ShakePopup();

private:
    Tween _popupTween;
};

}  // namespace game
