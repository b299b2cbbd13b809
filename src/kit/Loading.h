#pragma once

#include "core/Engine.h"

namespace game {

/// Turns the image on its object and leads it through the colours of the rainbow.
class Loading : public Component {
public:
    bool Rotation = true;
    float RotationSpeed = 1;
    bool Rainbow = true;
    float RainbowSpeed = 0.5f;
    float RainbowSaturation = 1;
    bool RandomPeriod = true;

    void OnFirstFrame() override;
    void OnFrame() override;

private:
    float _period = 0;
};

}  // namespace game
