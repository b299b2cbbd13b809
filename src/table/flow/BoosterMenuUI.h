#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class PulsingButton;

/// The bar of boosters below the table.
class BoosterMenuUI : public Singleton<BoosterMenuUI> {
public:
    Ref<CanvasGroup> canvasGroup;
    Ref<PulsingButton> UndoBooster;
    Ref<PulsingButton> ShuffleBooster;
    Ref<PulsingButton> HammerBooster;
    Ref<PulsingButton> FreeMoveBooster;
    Ref<PulsingButton> ReverseBooster;

    /// It doesn't pop up under the player's finger, but comes softly.
    void Activation(bool value);
    /// The buttons take no presses while a booster is at work.
    void ChangeClickable(bool value);
    /// Rent's one lies on the table. Null when there is none.
    PulsingButton* FindButton(BoosterTypes type) const;
};

}  // namespace game
