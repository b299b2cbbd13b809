#pragma once

#include "features/tutorial/TutorialSectionBase.h"

namespace game {

/// Base of the steps in which the player taps a certain slot.
class TutorialSectionWithSlot : public TutorialSectionBase {
public:
    int slotIndex = 0;
    bool discountSlot = false;  ///< a locked slot costs no more than the player has

protected:
    using PointerSwitch = void (TableController::*)(bool);
    /// After a while the hand shows on the slot, and the table's pointer beside it.
    void PointAtSlotLater(float seconds, Ref<GameObject> TableController::*pointer, PointerSwitch show, vec3 offset,
                          Action alongside = {});
    void StopPointing(PointerSwitch show);

private:
    Tween _pointing;
};

}  // namespace game
