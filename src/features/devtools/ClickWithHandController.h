#pragma once

#include "core/Engine.h"

namespace game {

/// A hand that follows the finger and presses with it, for films of the game.
class ClickWithHandController : public Component {
public:
    Ref<GameObject> HandPoint;  ///< the mark under the fingertip
    Ref<GameObject> Hand;

    void OnFrame() override;

private:
    void Press();
    void Release();
};

}  // namespace game
