#pragma once

#include <optional>
#include <string>

#include "engine/ui/Graphic.h"

namespace engine {

/// A rounded shape as the controls are made of: gradient, border, and a solid edge or soft shadow below.
struct Shape {
    float radius = 0;   ///< more than half the height makes a pill
    vec4 top{1};
    vec4 bottom{1};
    float border = 0;
    vec4 borderColor{0};
    vec4 edgeColor{0};   ///< the solid lower edge, as of a thick button
    float edge = 0;      ///< its height
    float shadow = 0;    ///< width of the soft shadow's blur
    vec4 shadowColor{0, 0, 0, 0.35f};
};

/// A picture, a rounded shape, or the whole rectangle in one colour. Takes touches unless told otherwise.
class Image : public Graphic {
public:
    Image() : Graphic(true) {}

    /// An icon's name (`heart`), or a picture's path below the generated assets. Keeps its proportions.
    void SetPicture(const std::string& name);
    const std::string& Picture() const { return _picture; }
    /// Keeps that many pixels at each side of the picture unstretched.
    void SetNineSlice(float border) { _nineSlice = border; }
    void SetShape(const Shape& shape) { _shape = shape; }
    const std::optional<Shape>& GetShape() const { return _shape; }

    enum class FillMethod { Horizontal, Vertical, Radial };
    /// How much of it shows, kept within 0..1: from the left, from the bottom, or clockwise from the top.
    void SetFillAmount(float amount);
    float FillAmount() const { return _fill; }
    void SetFillMethod(FillMethod method) { _fillMethod = method; }

    void Paint(Painter& painter, float alpha) override;

private:
    std::string _picture;
    std::optional<Shape> _shape;
    float _nineSlice = 0;
    float _fill = 1;
    FillMethod _fillMethod = FillMethod::Horizontal;
};

}   // namespace engine
