/*
 * Turns a finger's canvas point into a share of the rectangle's width, and shows that share
 * through the fill and the handle, whichever are bound.
 */
#include "engine/ui/Slider.h"

#include "engine/Random.h"
#include "engine/ui/Image.h"

namespace engine {

void Slider::Bind(Ref<Image> fill, Ref<GameObject> handle) {
    _fill = fill;
    _handle = handle;
    SetValue(_value);
}

void Slider::SetValue(float value) {
    _value = Clamp(value, 0.0f, 1.0f);
    if (_fill) _fill->SetFillAmount(_value);
    if (_handle) _handle->Rect().SetAnchor({_value, 0.5f});
}

void Slider::Drag(vec2 point) {
    vec2 local = glm::inverse(Rect().WorldMatrix()) * vec4(point, 0, 1);
    float before = _value;
    SetValue((local - Rect().Min()).x / Rect().Size().x);
    // Dragging on beyond an end leaves the clamped value unchanged, so the action isn't called
    // again.
    if (_value != before && _onChanged) _onChanged(_value);
}

}  // namespace engine
