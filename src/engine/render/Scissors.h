#pragma once

#include <GLES3/gl3.h>

#include "engine/render/Region.h"

namespace engine {

/// While it lives, drawing changes nothing outside of a region of the bound picture.
class Scissors {
public:
    Scissors(const Region& region, glm::ivec2 size) {
        // Whole pixels within the region, so that all that lies on them touches it.
        const vec2 scale = vec2(size) * 0.5f;
        const glm::ivec2 start = glm::ceil((glm::clamp(region.min, -1.0f, 1.0f) + 1.0f) * scale);
        const glm::ivec2 end =
            glm::max(start, glm::ivec2(glm::floor((glm::clamp(region.max, -1.0f, 1.0f) + 1.0f) * scale)));
        glEnable(GL_SCISSOR_TEST);
        glScissor(start.x, start.y, end.x - start.x, end.y - start.y);
    }
    ~Scissors() { glDisable(GL_SCISSOR_TEST); }
    Scissors(const Scissors&) = delete;
};

}  // namespace engine
