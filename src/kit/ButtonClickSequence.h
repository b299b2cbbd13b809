#pragma once

#include "core/Engine.h"

namespace game {

/// What one hears, feels and sees when a button is pressed. It belongs on the button's object and binds itself.
class ButtonClickSequence : public Component {
public:
    void OnCreated() override;
    void OnDestroyed() override { _sequence.Kill(); }

    void OnClick();
    /// The sound and the vibration alone.
    void OnClickWithoutSequence();

private:
    vec3 _initialScale{1};
    Tween _sequence;
};

}  // namespace game
