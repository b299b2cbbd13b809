/*
 * Declares tweens for alpha, color and fill; forward declarations are enough, as the targets are
 * passed by reference.
 */
#pragma once

#include "engine/Tween.h"

namespace engine {

class CanvasGroup;
class Graphic;
class Image;

Tween FadeTo(CanvasGroup& group, float alpha, float seconds);
Tween FadeTo(Graphic& graphic, float alpha, float seconds);
Tween ColorTo(Graphic& graphic, vec4 color, float seconds);
Tween FillTo(Image& image, float amount, float seconds);

}  // namespace engine
