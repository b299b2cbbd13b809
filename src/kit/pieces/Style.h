#pragma once

#include "engine/render/Painter.h"

/// The pieces that all screens are composed of, so that they look of one hand.
namespace game::kit {

using engine::BoxStyle;
using engine::TextStyle;
using engine::vec2;
using engine::vec4;

enum class Tone { Yellow, Green, Red };

/// Big buttons and ribbons.
BoxStyle ButtonShape(Tone tone, float radius = 38);
/// Pills and square buttons: the quiet controls.
BoxStyle ControlShape(float radius = 1000);
/// The dark hollow of a bar or a picture's frame.
BoxStyle HollowShape(float radius = 1000);
/// The darker field that pieces lie on.
BoxStyle FieldShape(float radius);
BoxStyle BarFillShape();
BoxStyle PanelShape();
BoxStyle RoundShape(unsigned color, float border = 5);

/// White letters with a shade below them.
TextStyle Letters(float size);

}  // namespace game::kit
