#pragma once

#include "core/Engine.h"

namespace game {

/// Turns a tap on the screen into a tap on one slot.
class InputManager : public Singleton<InputManager> {
public:
    /// Whether a piece of the user interface lies under the pointer.
    bool IsPointerOverUIObject() const;

    void OnFrame() override;

private:
    void Tap();
    /// False when the slot is closed to the player now: the tap then counts as none.
    bool TapSlot();
};

}  // namespace game
