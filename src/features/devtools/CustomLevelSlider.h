#pragma once

#include "core/Engine.h"

namespace game {

class SliderBinder;

/// Chooses the checkpoint at which the next press of the home page's play button begins.
class CustomLevelSlider : public Component {
public:
    Ref<SliderBinder> slider;
    void OnEnabled() override;
    void OnValueChanged(float value);
};

}  // namespace game
