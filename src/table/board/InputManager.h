#pragma once

#include "core/Engine.h"

namespace game {

class IClickSlot;

/// Turns a tap on the screen into a tap on one slot.
class InputManager : public Singleton<InputManager> {
public:
    /// Whether a piece of the user interface lies under the pointer.
    bool IsPointerOverUIObject() const;

    void OnFrame() override;

private:
    void Tap();
    /// False when the tutorial forces the player to open a slot: the tap then counts as none.
    bool TapSlot();
    void TapOpenedSlot(IClickSlot& slot);
};

}  // namespace game
