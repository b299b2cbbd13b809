/*
 * Tests a canvas point in the object's own space, so that turning and scaling the object count
 * too.
 */
#include "engine/ui/Graphic.h"

#include "engine/render/Painter.h"

namespace engine {

Area Graphic::Box() const { return {Rect().Min(), Rect().Min() + Rect().Size()}; }

bool Graphic::Contains(vec2 canvasPoint) const {
    const glm::mat4& world = Transform().WorldMatrix();
    // An object scaled to nothing has no inverse, so it can't be touched.
    if (std::abs(glm::determinant(glm::mat2(world))) < 1e-8f) return false;
    vec2 local = glm::inverse(glm::mat2(world)) * (canvasPoint - vec2(world[3]));
    Area touched = Box().Grown(_touchMargin);
    return glm::all(glm::lessThanEqual(touched.min, local)) && glm::all(glm::lessThanEqual(local, touched.max));
}

}  // namespace engine
