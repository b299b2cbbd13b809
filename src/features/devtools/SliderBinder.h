#pragma once

#include <functional>
#include <string>

#include "core/Engine.h"

namespace engine {
class Label;
class Slider;
}  // namespace engine

namespace game {

/// A developer's slider with its number. Changing it by code applies the value as a drag does.
class SliderBinder : public Component {
public:
    Ref<Slider> slider;
    Ref<Label> valueText;

    void Init(float min, float max, std::function<void(float)> changeValue);
    /// Shows a value without applying it.
    void Show(float value);
    void UpdateGivenValue(float value);

    /// Two digits at least before the point.
    static std::string Format(float value);

private:
    float _min = 0, _max = 1;
    std::function<void(float)> _changeValue;
};

}  // namespace game
