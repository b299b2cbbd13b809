#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace engine {
class CanvasGroup;
}

namespace game {

class BoosterButtonBase;

/// The bar of boosters below the table.
class BoosterMenuUI : public Singleton<BoosterMenuUI> {
public:
    Ref<CanvasGroup> canvasGroup;
    Ref<BoosterButtonBase> UndoBooster;
    Ref<BoosterButtonBase> ShuffleBooster;
    Ref<BoosterButtonBase> HammerBooster;
    Ref<BoosterButtonBase> FreeMoveBooster;
    Ref<BoosterButtonBase> ReverseBooster;

    void Activation(bool value) { Object().SetActive(value); }
    /// The buttons take no presses while a booster is at work.
    void ChangeClickable(bool value);
    /// Ends every button's call for attention.
    void OnBoosterClicked();
    /// Rent's one lies on the table. Null when there is none.
    BoosterButtonBase* FindButton(BoosterTypes type) const;
};

}  // namespace game
