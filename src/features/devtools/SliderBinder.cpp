/*
 * Translates between a slider's share from 0 to 1 and a value in a given range. Init has to come
 * before UpdateGivenValue, which calls the function handed over there.
 */
#include "features/devtools/SliderBinder.h"

#include <cstdio>

#include "engine/ui/Label.h"
#include "engine/ui/Slider.h"

namespace game {

void SliderBinder::Init(float min, float max, std::function<void(float)> changeValue) {
    _min = min;
    _max = max;
    _changeValue = std::move(changeValue);
    // With a range from 0.05 to 1.5, a share of 0.5 gives 0.775.
    slider->OnChanged([this](float share) { UpdateGivenValue(_min + share * (_max - _min)); });
}

void SliderBinder::Show(float value) {
    // A range without width would divide by zero, so the slider then rests at 0.
    slider->SetValue(_max > _min ? (value - _min) / (_max - _min) : 0);
    valueText->SetText(Format(value));
}

void SliderBinder::UpdateGivenValue(float value) {
    Show(value);
    _changeValue(value);
}

std::string SliderBinder::Format(float value) {
    char text[32];
    // The width counts the sign and the point, so negative numbers need one more: 5 gives "05.00"
    // and -5 gives "-05.00".
    std::snprintf(text, sizeof text, value < 0 ? "%06.2f" : "%05.2f", value);
    return text;
}

}  // namespace game
