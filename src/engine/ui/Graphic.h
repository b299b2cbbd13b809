#pragma once

#include "engine/Component.h"

namespace engine {

struct Area;
class Painter;

/// Base of what is drawn in a canvas, in its object's rectangle. An object holds one.
class Graphic : public Component {
public:
    /// Multiplies what is drawn; the fourth part is the opacity.
    void SetColor(vec4 color) { _color = color; }
    vec4 Color() const { return _color; }
    void SetAlpha(float alpha) { _color.a = alpha; }

    /// Whether it takes touches. A button needs one at or below its object that does.
    void SetRaycastTarget(bool takesTouches) { _isRaycastTarget = takesTouches; }
    bool IsRaycastTarget() const { return _isRaycastTarget; }
    /// Widens the touched area beyond the rectangle.
    void SetTouchMargin(float margin) { _touchMargin = margin; }
    bool Contains(vec2 canvasPoint) const;

    /// The painter stands in the object's own space, with the alpha of the groups above.
    virtual void Paint(Painter& painter) = 0;

protected:
    explicit Graphic(bool isRaycastTarget) : _isRaycastTarget(isRaycastTarget) {}
    Area Box() const;
    /// How deep a finger presses the button that this is the body of.
    float Sinking() const { return _sinking; }

private:
    friend class Canvas;

    vec4 _color{1};
    float _touchMargin = 0;
    float _sinking = 0;
    bool _isRaycastTarget;
};

/// 0xRRGGBB as a colour.
inline vec4 Rgb(unsigned hex, float alpha = 1) {
    return {static_cast<float>(hex >> 16 & 255) / 255, static_cast<float>(hex >> 8 & 255) / 255,
            static_cast<float>(hex & 255) / 255, alpha};
}

}  // namespace engine
