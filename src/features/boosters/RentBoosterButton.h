#pragma once

#include "features/boosters/BoosterButtonBase.h"

namespace engine {
class MeshRenderer;
}

namespace game {

/// The rent booster's button. It is the rentable slot itself: a tap on the slot presses it.
class RentBoosterButton : public BoosterButtonBase {
public:
    using BoosterButtonBase::BoosterButtonBase;

    /// A disc that shows how many the player has.
    Ref<MeshRenderer> CountImage;

    void OnClick() override;
    void UpdateButtonUI() override;

protected:
    bool IsSoldOnPanel() const override { return true; }
};

}  // namespace game
