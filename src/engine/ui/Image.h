#pragma once

#include <optional>
#include <string>

#include "engine/render/Painter.h"
#include "engine/ui/Graphic.h"

namespace engine {

/// An icon, a picture, a rounded shape, or the whole rectangle in one colour. Takes touches unless told otherwise.
class Image : public Graphic {
public:
    Image() : Graphic(true) {}
    explicit Image(std::string picture) : Graphic(true), _picture(std::move(picture)) {}
    explicit Image(const BoxStyle& shape) : Graphic(true), _shape(shape) {}

    /// A name of assets/icons.json, which keeps its proportions, or a picture file's path, which is stretched. With `slice`,
    /// that many of its pixels on each side keep their size.
    void SetPicture(std::string name, float slice = 0) { _picture = std::move(name), _slice = slice; }
    const std::string& Picture() const { return _picture; }
    void SetShape(const BoxStyle& shape) { _shape = shape; }
    const std::optional<BoxStyle>& Shape() const { return _shape; }

    enum class FillMethod { Horizontal, Vertical, Radial };
    /// How much of it shows, kept within 0..1: from the left, from the bottom, or clockwise from the top.
    void SetFillAmount(float amount) { _fill = amount > 0 ? amount < 1 ? amount : 1 : 0; }
    float FillAmount() const { return _fill; }
    void SetFillMethod(FillMethod method) { _fillMethod = method; }
    /// 1 shows it in greys.
    void SetGreyness(float greyness) { _greyness = greyness; }

    void Paint(Painter& painter) override;

private:
    void PaintWhole(Painter& painter, const Area& area) const;

    std::string _picture;
    std::optional<BoxStyle> _shape;
    float _slice = 0;
    float _fill = 1;
    float _greyness = 0;
    FillMethod _fillMethod = FillMethod::Horizontal;
};

}  // namespace engine
