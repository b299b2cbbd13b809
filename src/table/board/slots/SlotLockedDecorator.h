#pragma once

#include "core/Engine.h"

namespace game {

/// How a locked slot moves: a stretch when it turns up, a shrug when the money doesn't suffice.
class SlotLockedDecorator : public Component {
public:
    void OnDisabled() override;

    void OnPlayOpenSequence();
    void OnPlayNotEnoughMoneySequence();

private:
    Tween _openSequence;
    Tween _notEnoughMoneySequence;
};

}  // namespace game
