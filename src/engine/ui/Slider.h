#pragma once

#include "engine/Component.h"
#include "engine/SmallFunction.h"
#include "engine/ui/Touchable.h"

namespace engine {

class Image;

/// A value from 0 to 1 that a finger drags along its rectangle.
class Slider : public Component, public Touchable {
public:
    /// The part that fills up and the one that marks the place; both are optional.
    void Bind(Ref<Image> fill, Ref<GameObject> handle);
    /// Raises no `OnChanged`.
    void SetValue(float value);
    float Value() const { return _value; }
    void OnChanged(SmallFunction<void(float)> action) { _onChanged = std::move(action); }

    void OnPointerDown(vec2 point) override { Drag(point); }
    void OnPointerMove(vec2 point) override { Drag(point); }

private:
    void Drag(vec2 point);

    SmallFunction<void(float)> _onChanged;
    Ref<Image> _fill;
    Ref<GameObject> _handle;
    float _value = 0;
};

}  // namespace engine
