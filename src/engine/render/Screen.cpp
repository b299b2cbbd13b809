/*
 * Holds the screen's size and safe insets for the whole program; the size is at least one pixel,
 * so divisions by it stay finite.
 */
#include "engine/render/Screen.h"

namespace engine {

namespace {
vec2 size{1080, 1920};
vec2 insetsMin{0}, insetsMax{0};
}  // namespace

vec2 Screen::Size() { return size; }
void Screen::SetSize(vec2 pixels) { size = glm::max(pixels, vec2(1)); }
vec2 Screen::SafeMin() { return insetsMin; }
vec2 Screen::SafeMax() { return size - insetsMax; }

void Screen::SetSafeInsets(float left, float bottom, float right, float top) {
    insetsMin = {left, bottom};
    insetsMax = {right, top};
}

}  // namespace engine
