#pragma once

#include "engine/Component.h"

namespace engine {

class Painter;

/// Base of what is drawn in a canvas, in its object's rectangle. An object holds one.
class Graphic : public Component {
public:
    /// Multiplies what is drawn; the fourth part is the opacity.
    void SetColor(vec4 color) { _color = color; }
    vec4 Color() const { return _color; }
    void SetAlpha(float alpha) { _color.a = alpha; }

    /// Whether it takes touches (a button needs one at or below its object that does).
    void SetRaycastTarget(bool takesTouches) { _isRaycastTarget = takesTouches; }
    bool IsRaycastTarget() const { return _isRaycastTarget; }
    /// Widens the touched area beyond the rectangle, in canvas units.
    void SetTouchMargin(float margin) { _touchMargin = margin; }
    bool Contains(vec2 canvasPoint) const;

    /// `alpha` is what the groups above make of it. The painter's matrix is the object's already.
    virtual void Paint(Painter& painter, float alpha) = 0;

protected:
    explicit Graphic(bool isRaycastTarget) : _isRaycastTarget(isRaycastTarget) {}

private:
    vec4 _color{1};
    float _touchMargin = 0;
    bool _isRaycastTarget;
};

/// 0xRRGGBB as a colour.
vec4 Rgb(unsigned hex, float alpha = 1);

}   // namespace engine
