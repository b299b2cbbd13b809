#pragma once

#include "engine/SmallFunction.h"

namespace game {

/// A popup that can stand in the popup queue.
class IUIShowItem {
public:
    virtual ~IUIShowItem() = default;

    int Priority() const { return _priority; }
    void SetPriority(int value) { _priority = value; }

    /// Puts the popup on the screen.
    virtual void ShowOffer() = 0;
    /// Takes it out of the queue. It happens by itself when a panel closes.
    virtual void RemoveOffer() = 0;

    /// Runs each time the popup is shown, until it is removed.
    engine::Action OnShowAction;
    /// Runs once, when the popup removes itself.
    engine::Action OnRemoveAction;

private:
    int _priority = 0;
};

}  // namespace game
